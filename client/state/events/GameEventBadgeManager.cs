/*
 * Loads the badge records from the device settings on first use and holds them in memory, where
 * the other methods change them. Refresh takes each index answer, Reset relights a single event,
 * and both write back only when something changed. DeleteBadgeInfos drops both the stored text and
 * the loaded object, so the next use of Badge reads the settings again.
 */
namespace Korvane.Town.Live.GameEvent;

/// <summary>Remembers on the device when the player last looked at each event.</summary>
public sealed class GameEventBadgeManager : Component
{
    GameEventBadge? badge;

    public GameEventBadge Badge =>
        badge ??= RecordJson.Stored.ReadOrDefault<GameEventBadge>(Settings.GetString(PlayerPrefsKeys.GameEventBadge)) ?? new();

    public void Refresh(GameEventIndexResponse response)
    {
        var isChanged = Badge.Merge(response);
        foreach (var raid in response.raid_info_list)
        {
            // Merge has just given new events a record. One without a look time is skipped and
            // keeps its badge as it is, which is lit for a new record.
            if (Badge.GetOpenTime(raid.raid_id, raid.RaidMode, raid.RaidType) is not { HasLastUpdateAt: true } look)
                continue;
            var hadBadge = look.IsShowBadge;
            look.Refresh(response.prohibited_period, raid.raid_id, raid.RaidMode, raid.RaidType);
            isChanged |= hadBadge != look.IsShowBadge;
        }
        if (isChanged)
            Save();
    }

    /// <summary>Lights the event's badge again when one of these hours has passed since the last look.</summary>
    public bool Reset(int raidId, RaidMode raidMode, RaidType raidType, int[] resetHours)
    {
        if (Badge.GetOpenTime(raidId, raidMode, raidType) is not { } look)
            return DataFault.Report<bool>($"[GameEventBadge]Reset raidId:{raidId} mode:{raidMode} type:{raidType}のデータが初期化されていません。");
        // A badge that is already lit makes look.Reset return false, so nothing is saved.
        if (!look.IsResetForResetDates(GameEventConstants.ToResetDates(resetHours)) || !look.Reset())
            return false;
        Save();
        return true;
    }

    public void SetLiveBadgeResetDate(DateTimeOffset resetDate)
    {
        Badge.LiveBadge.SetLastUpdateAt(resetDate);
        Save();
    }

    public void DeleteBadgeInfos()
    {
        Settings.DeleteKey(PlayerPrefsKeys.GameEventBadge);
        badge = null;
    }

    public void Save()
    {
        Settings.SetString(PlayerPrefsKeys.GameEventBadge, RecordJson.Stored.Write(Badge));
        Settings.Save();
    }
}
