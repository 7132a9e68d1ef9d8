/*
 * Keeps the map of the battle group and remembers how far the player has read its log. A top
 * response creates the map; differences, history and defence deck responses then patch it, mostly
 * through ChangeMap, which publishes after the change. Several of these also refresh the
 * usable-unit flag in Overview, on which the contents badge depends. The log position is saved in
 * the settings together with its battle group, so that it survives a restart but is not carried
 * into another group.
 */
using Korvane.Town.MultiPvp;

namespace Korvane.Network.Entities;

public sealed partial class MultiPvpEntity
{
    LastLogDisplay lastLogDisplay;
    DateTimeOffset lastRecoveredAt;

    /// <summary>Null until the whole map has been fetched once; what would patch it is dropped until then.</summary>
    public MultiPvpMapInformation? MapInformation { get; private set; }

    public bool IsRequestedOnceLogHistory { get; private set; }
    public DateTimeOffset LastLogDisplayAt => ServerDateTime.ParseOrDefault(lastLogDisplay.lastLogDisplayAt);
    public long LastLogId => lastLogDisplay.lastLogId;

    public string GetLastDisplayAtString() => LastLogDisplayAt.IsDefault() ? "" : LastLogDisplayAt.ToISOString();

    public void Update(MultiPvpTopResponse response)
    {
        // An existing map object is updated in place, so references to it stay valid after another
        // fetch.
        MapInformation ??= new();
        MapInformation.Update(response.result);
        SetLastLogDisplay(response.result.LastLogDisplayAt, response.result.last_log_id);
        SetExistsUsableUnit(MapInformation.GetUseableUnitCount() > 0);
    }

    public void Update(MultiPvpMapDifference difference, MultiPvpMultiPvpTopLog[] logs, DateTimeOffset lastLogDisplayAt, long lastLogId) =>
        ChangeMap(map =>
    {
        map.Update(difference);
        // Must come before SetLastLogDisplay: notices are raised just for logs later than the old
        // position. Were the position moved first, the new logs would count as shown and raise
        // none.
        map.UpdateLog(logs, isNotify: true, LastLogDisplayAt);
        SetLastLogDisplay(lastLogDisplayAt, lastLogId);
        SetExistsUsableUnit(map.GetUseableUnitCount() > 0);
    });

    public void Update(MultiPvpHistoryResponse response)
    {
        // History is old news, so it fills the log without raising notices.
        MapInformation?.UpdateLog(response.multi_pvp_logs, isNotify: false, LastLogDisplayAt);
        // Once true it stays true. A history that arrives before the map is dropped and does not
        // count as requested.
        IsRequestedOnceLogHistory |= MapInformation is not null;
    }

    public void Update(MultiPvpSiteDefenseDeckSetResponse response) => ChangeMap(map =>
    {
        map.UpdateUnits(response.player_multi_pvp_sub_units);
        // The response tells no new total, so the count is moved by one for the site named in the
        // request; releasing a deck takes it back by one.
        map.AddDefenseCount(response.Request.multi_pvp_site_id, 1);
        SetExistsUsableUnit(map.GetUseableUnitCount() > 0);
    });

    public void Update(MultiPvpSiteDefenseDeckReleaseResponse response) => ChangeMap(map =>
    {
        map.ReleaseDefenseStackUnits(response.released_player_sub_unit_ids);
        map.AddDefenseCount(response.Request.multi_pvp_site_id, -1);
    });

    /// <summary>Gives every unit a use back, once at the middle point and once at the end of the day.</summary>
    public void RecoverUnitUsableCount()
    {
        var now = ServerDateTime.Now;
        // Before the end of battle the point in question is the middle one, from the end on it is
        // the end itself.
        var point = now < EndBattlePhaseAt ? StartMiddlePointPhaseAt : EndBattlePhaseAt;
        if (!IsMatched || now < lastRecoveredAt || point <= lastRecoveredAt)
            return;
        // Remembers the point rather than the current time. A second call for the same point then
        // finds point equal to lastRecoveredAt and returns, so units are not refilled twice.
        lastRecoveredAt = point;
        MapInformation?.RecoverUnitUsableCount();
        // Set even when no map has been fetched, as the badge reads Overview and not the map.
        SetExistsUsableUnit(true);
        Broker.Default.Publish(new UpdateMultiPvpMapInformationMessage());
    }

    void ChangeMap(Action<MultiPvpMapInformation> change)
    {
        if (MapInformation is null)
            return;
        change(MapInformation);
        Broker.Default.Publish(new UpdateMultiPvpMapInformationMessage());
    }

    void SetExistsUsableUnit(bool exists)
    {
        Overview.exists_usable_unit = exists;
        Broker.Default.Publish(new UpdateMultiPvpBadgeMessage());
    }

    void SetLastLogDisplay(DateTimeOffset displayAt, long logId)
    {
        // The position only moves forward, so a late or repeated response cannot make logs already
        // shown count as new. An equal time is ignored too, even with another log id.
        if (displayAt <= LastLogDisplayAt)
            return;
        lastLogDisplay = new() { battleGroupId = BattleGroupId, lastLogDisplayAt = displayAt.ToISOString(), lastLogId = logId };
        Settings.SetString(PlayerPrefsKeys.MultiPvpLastLogDisplay, RecordJson.Stored.Write(lastLogDisplay));
    }

    // The newest line of the log that the player has been shown.
    sealed class LastLogDisplay
    {
        public long battleGroupId;
        public string lastLogDisplayAt = "";
        public long lastLogId;

        public static LastLogDisplay Load(long battleGroupId)
        {
            // Nothing readable in the settings, or a position from another battle group, gives a
            // fresh one.
            var stored = RecordJson.Stored.ReadOrDefault<LastLogDisplay>(Settings.GetString(PlayerPrefsKeys.MultiPvpLastLogDisplay));
            return stored?.battleGroupId == battleGroupId ? stored : new();
        }
    }
}
