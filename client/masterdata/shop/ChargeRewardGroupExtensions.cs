/*
 * Joins milestones to their schedule and items and works out how far the player is with each.
 */
namespace MasterData;

public static class ChargeRewardGroupExtensions
{
    /// <summary>The milestones whose schedule is running.</summary>
    public static ChargeRewardInfo[] ToChargeRewardInfo(
        this ChargeRewardGroupData[] groupData, int currentPoint, IEnumerable<int> receivedIds)
    {
        var tables = MasterDataManager.Current;
        List<ChargeRewardInfo> milestones = [];
        foreach (var group in groupData)
        {
            var schedule = tables.ChargeRewardSchedule.FirstOrDefaultWithErrorLog(group.ScheduleId);
            // A milestone without a schedule row is skipped like one out of its period, so one bad
            // row does not stop the others.
            if (schedule is null || !ServerDateTime.IsValidWith(schedule.StartAt, schedule.EndAt))
                continue;
            // Received is tested first, so a claimed milestone never shows as claimable again.
            // With 500 points needed, 499 is InProgress and 500 is Cleared. The ids are searched
            // anew for each running milestone, so pass a collection and not a costly query.
            var state = receivedIds.Contains(group.Id) ? RewardStateType.Received
                : currentPoint >= group.Point ? RewardStateType.Cleared
                : RewardStateType.InProgress;
            // Lazy until the spread below copies it into an array.
            var rewards = tables.ChargeReward.Where(row => row.GroupId == group.Id)
                .Select(row => new Reward(row.ItemType, row.ItemId, row.Quantity));
            milestones.Add(new ChargeRewardInfo(group.Id, group.Name, group.Point, schedule.IsIncreased, state, [.. rewards]));
        }
        return [.. milestones];
    }
}
