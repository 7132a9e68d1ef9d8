/*
 * Keeps in the player prefs which pass groups have been seen and when the passes were last viewed,
 * and answers from that whether a badge is due or a pass is new. Load gives the stored state or an
 * empty one; AddPassGroupId and SetLastViewAt change the instance and store it through Save.
 */
namespace Korvane.Town.StageUpPass;

/// <summary>Which kinds of ticket the player has looked at, and when the counter was last visited.</summary>
public sealed class StageUpPassBadgeManager
{
    [Stored] List<int> passGroupIds = [];
    [Stored] string dateTimeString = "";

    public static StageUpPassBadgeManager Load() =>
        PlayerPrefsJson.GetPrefs<StageUpPassBadgeManager>(PlayerPrefsKeys.StageUpPassBadgeInfo) ?? new();

    /// <summary>
    /// One reason is enough: the group has not been seen, its daily bonus flag is set, or the
    /// loaded pass data lists the group in HasStageUpPassPeriodPassGroupId.
    /// </summary>
    public bool IsBadgeOn(StageUpPassPassGroup group) => !passGroupIds.Contains(group.pass_group_id) || group.is_daily_bonus_receive
        || (EntityRepository.GetOrNull<StageUpPassEntity>() is { IsExist: true } passes
            && passes.HasStageUpPassPeriodPassGroupId(group.pass_group_id));

    /// <summary>
    /// Strictly later: after a last view at 10:00, a pass that started at 12:00 is new and one that
    /// started at 10:00 is not.
    /// </summary>
    public bool IsNewStageUpPass(DateTimeOffset latestPassStartAt) => ServerDateTime.ParseOrDefault(dateTimeString) < latestPassStartAt;

    /// <summary>
    /// Clears the fields as well as the keys; otherwise the next Save on this instance would write
    /// the old ids back.
    /// </summary>
    public void DeleteBadgeInfos()
    {
        Settings.DeleteKey(PlayerPrefsKeys.StageUpPassBadgeInfo);
        Settings.DeleteKey(PlayerPrefsKeys.StageUpPassDialogOpenToday);
        Settings.DeleteKey(PlayerPrefsKeys.StageUpPassDialogOpen);
        (passGroupIds, dateTimeString) = ([], "");
    }

    public void AddPassGroupId(int passGroupId)
    {
        if (passGroupIds.Contains(passGroupId))
            return;
        passGroupIds.Add(passGroupId);
        Save();
    }

    public void SetLastViewAt(DateTimeOffset lastViewAt)
    {
        // One string goes to three places: this object's own entry and two separate keys.
        // DeleteBadgeInfos removes the same three, so a new key has to be added in both methods.
        dateTimeString = lastViewAt.ToISOString();
        Settings.SetString(PlayerPrefsKeys.StageUpPassDialogOpenToday, dateTimeString);
        Settings.SetString(PlayerPrefsKeys.StageUpPassDialogOpen, dateTimeString);
        Save();
    }

    void Save()
    {
        PlayerPrefsJson.SetPrefs(PlayerPrefsKeys.StageUpPassBadgeInfo, this);
        Settings.Save();
    }
}
