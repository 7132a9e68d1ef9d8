/*
 * Runs a quest of the area event and turns the medals it drops into points. Start checks the
 * area's date and conditions and the quest before it, plays the fight, then scores the gain
 * against the event's point rewards. Describe reports the same progress for the event list.
 */
namespace Korvane.Services;

/// <summary>The area event. Its areas open by date and by what was won, and each of its own medals that drops is a point.</summary>
sealed class OnTour : EventKind
{
    public static GameEventAreaEventQuickStartResponse Start(GameEventAreaEventQuickStartRequest request, Call call)
    {
        var quest = Tables.AreaEventQuest.Row(request.quest_id);
        var area = quest.Area!;
        var tour = Engagement.Of(call, RaidType.area_event, area.AreaEventId).Open();
        // The keys are a live view of Cleared, so a quest that the fight adds there also appears
        // in the answer.
        var (row, cleared) = ((AreaEventData)tour.Row, tour.Progress.Cleared.Keys);
        if (call.Now < area.OpenableAt || !area.IsMatchOpenCondition(cleared)
            || (quest.ChallengeConditionClearedQuestId is not 0 and var before && !cleared.Contains(before)))
            throw Refusal.Impossible($"The tour has not come to quest {quest.Id}.");

        var fight = new EventFight(tour, EventQuest.Of(quest)).Play();
        // Counts what was gained, not what is held: a medal stack that goes from 5 to 8 gives 3
        // points.
        var points = fight.Result.drop_items
            .Where(drop => (ItemType)drop.type == row.PointTargetItemType && drop.id == row.PointTargetItemId)
            .Sum(drop => drop.after_quantity - drop.before_quantity);
        var track =
            from step in Tables.AreaEventPointRewardGroup
            where step.AreaEventId == row.Id
            select (step.Point, Tables.AreaEventPointReward.Where(prize => prize.PointRewardGroupId == step.Id).Cast<IReward>());
        // The members are set in order, so Score has already raised the points when total_point
        // reads them.
        return fight.Answer(new GameEventAreaEventQuickStartResponse
        {
            total_point_rewards = tour.Progress.Score(points, call.Ledger, track),
            total_point = (int)tour.Progress.Points,
            cleared_quest_ids = [.. cleared],
        });
    }

    public override void Describe(Engagement engagement, GameEventRaidInfo info) =>
        info.area_event =
            new() { cleared_quest_ids = [.. engagement.Progress.Cleared.Keys], total_point = (int)engagement.Progress.Points };
}
