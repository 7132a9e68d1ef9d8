/*
 * Lists a tower's won stages, fights a stage, or skips one that was won before. Each handler opens
 * the tower's engagement first, and the two that take a stage find the tower through it. The
 * checks on stages read the same Cleared progress that Stages reports.
 */
namespace Korvane.Services;

/// <summary>The Lighthouse Climb: each landing opens the next.</summary>
static class TowerHandlers
{
    public static GameEventTowerResponse Stages(GameEventTowerRequest request, Call call)
    {
        var tower = Engagement.Of(call, RaidType.tower, request.tower_id).Open();
        return new()
        {
            challenge_count = tower.Tries.ToRecord(),
            cleared_stage_ids = [.. tower.Progress.Cleared.Keys],
            prohibited_period = Engagement.Interval,
        };
    }

    public static GameEventTowerQuickStartResponse Start(GameEventTowerQuickStartRequest request, Call call)
    {
        var stage = Tables.TowerStage.Row(request.stage_id);
        var tower = Engagement.Of(call, RaidType.tower, stage.TowerId).Open();
        // 0 marks a stage that needs no other. Otherwise the named stage must have been won.
        if (stage.ChallengeConditionClearedStageId is not 0 and var below && !tower.Progress.Cleared.ContainsKey(below))
            throw Refusal.Impossible($"Landing {below} comes first.");
        return new EventFight(tower, EventQuest.Of(stage)).Play().Answer(new GameEventTowerQuickStartResponse());
    }

    public static GameEventTowerSkipStartResponse Skip(GameEventTowerSkipStartRequest request, Call call)
    {
        var stage = Tables.TowerStage.Row(request.stage_id);
        var tower = Engagement.Of(call, RaidType.tower, stage.TowerId).Open();
        // The tower must allow skipping, and this very stage must have been won; winning the one
        // below is not enough.
        if (!tower.Row.CanSkip || !tower.Progress.Cleared.ContainsKey(stage.Id))
            throw Refusal.Impossible("Only a landing that was won can be skipped.");
        // The limit holds for a single request and is checked before any fight is skipped.
        if (PriceBands.Positive(request.challenge_count) > CommonSettingType.max_tower_skip_count.ToValue())
            throw Refusal.Impossible("So many fights cannot be skipped at once.");
        // The skip runs before the tries are read, so the count sent back is the one after it.
        return new()
        {
            skip_result = new EventFight(tower, EventQuest.Of(stage)).Skip(request.challenge_count),
            challenge_count = tower.Tries.ToRecord(),
            raid_id = tower.Id,
            raid_type = (int)tower.Type,
            raid_mode = (int)tower.Mode,
        };
    }
}
