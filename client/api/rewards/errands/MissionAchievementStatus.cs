/*
 * Joins the server's status texts with a title and target taken from game data, and decides
 * whether a reward is waiting. An Update method must fill in the target first;
 * GetAchievedTotalBattlePoint then compares it with the player's power. Achieved and Received
 * stamp the server time locally, which changes the flags derived from those texts.
 */
namespace Korvane.Network.Apis;

/// <summary>A mission on the power of the best deck, which the client judges by itself.</summary>
public partial class MissionAchievementStatus
{
    public MissionCategory Category => (MissionCategory)mission_category;
    public int Id => mission_id;
    public string MissionTitle { get; private set; } = "";
    public long TargetTotalBattlePointCount { get; private set; }
    public int CampaignMissionScheduleId { get; private set; }
    /// <summary>
    /// Parsed anew on each read, so a changed open_at takes effect at once.
    /// </summary>
    public DateTimeOffset OpenAt => ServerDateTime.ParseOrDefault(open_at);
    public DateTimeOffset AchievedAt => ServerDateTime.ParseOrDefault(achieved_at);
    public DateTimeOffset ReceivedAt => ServerDateTime.ParseOrDefault(received_at);
    public bool IsOpen => ServerDateTime.IsValidStartAt(OpenAt);
    public bool IsAchieved => AchievedAt != default;
    public bool IsReceived => ReceivedAt != default;

    /// <summary>The server sends no target; it is filled in from the game data.</summary>
    public bool IsCachedMasterData => TargetTotalBattlePointCount != 0;

    public void UpdateMainMission(int id, string title, long targetTotalBattlePointCount, DateTimeOffset startAt)
    {
        Fill(MissionCategory.main, id, title, targetTotalBattlePointCount);
        // Skips formatting a default start, which would otherwise be written out like a real date.
        open_at = startAt.IsDefault() ? "" : startAt.ToISOString();
    }

    /// <summary>
    /// Leaves open_at as it is, unlike the main mission, and keeps the schedule id that the power
    /// check requires.
    /// </summary>
    public void UpdateCampaignMission(int id, string title, long targetTotalBattlePointCount, int scheduleId)
    {
        Fill(MissionCategory.campaign, id, title, targetTotalBattlePointCount);
        CampaignMissionScheduleId = scheduleId;
    }

    /// <summary>Whether its reward waits for a player with this power.</summary>
    public bool GetAchievedTotalBattlePoint(long currentTotalBattlePoint)
    {
        // A received mission has no reward waiting, whatever the power.
        if (!IsOpen || IsReceived)
            return false;
        // An achievement already recorded counts even if the power has since dropped.
        if (IsAchieved)
            return true;
        // Power 0 never passes, nor does a campaign mission whose schedule id has not been filled
        // in.
        if (currentTotalBattlePoint == 0 || (Category == MissionCategory.campaign && CampaignMissionScheduleId == 0))
            return false;
        // Reaching the target exactly is enough: with a target of 50000, 50000 passes and 49999
        // does not.
        return currentTotalBattlePoint >= TargetTotalBattlePointCount;
    }

    public void Achieved() => achieved_at = ServerDateTime.Now.ToISOString();

    /// <summary>
    /// From here on IsReceived holds, so the power check returns false.
    /// </summary>
    public void Received() => received_at = ServerDateTime.Now.ToISOString();

    void Fill(MissionCategory category, int id, string title, long target) =>
        (mission_category, mission_id, MissionTitle, TargetTotalBattlePointCount) = ((int)category, id, title, target);
}
