/*
 * Adds clock checks to the present chance and the daily closed hours, and looks up a quest's
 * master row.
 */
namespace Korvane.Network.Apis;

public partial class GameEventOverview
{
    public DateTimeOffset ExpireAt => ServerDateTime.ParseOrDefault(present_chance_expire_at);
    /// <summary>
    /// Looks at the text and not the clock, so it does not change when the expiry passes.
    /// </summary>
    public bool IsPresentChanceActiveOrAppeared => present_chance_expire_at != "";
    public bool IsExpirePresentChance => ExpireAt <= ServerDateTime.Now;

    /// <summary>
    /// Writes the text that ExpireAt parses back; a default date clears it.
    /// </summary>
    public void UpdatePresentChanceExpireAt(DateTimeOffset expireAt) =>
        present_chance_expire_at = expireAt.IsDefault() ? "" : expireAt.ToISOString();
}

/// <summary>The hours of each day in which events are closed.</summary>
public partial class GameEventProhibitedPeriod
{
    /// <summary>
    /// The end hour is excluded: 4 to 6 covers 4:00 up to 5:59.
    /// </summary>
    public bool IsWithinPeriod => start_hour <= ServerDateTime.Now.Hour && ServerDateTime.Now.Hour < end_hour;
    public DateTimeOffset EndHourDate => ServerDateTime.MoveToServerTimeZone(ServerDateTime.Now.Date.AddHours(end_hour));
}

public partial class GameEventQuest
{
    public RaidQuestData? QuestData => field ??= MasterDataManager.Current.RaidQuest.FirstOrDefaultWithErrorLog(quest_id);
}
