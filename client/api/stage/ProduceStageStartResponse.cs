/*
 * Exposes a started stage as a time slot and as a battle result, both read from start_result. When
 * the response finishes, the produce entity takes the whole response first, then the batch result,
 * offers, missions, rank conditions and earned seconds go to their own entities.
 */
namespace Korvane.Network.Apis;

/// <summary>The slot of time in which one battle of the stage loop plays.</summary>
public interface IProduceStageStart
{
    DateTimeOffset StartTime { get; }
    DateTimeOffset EndTime { get; }
    int EndMilliseconds { get; }
    int StageId { get; }
}

public partial class ProduceStageStartResponse : IProduceStageStart, IBattleResult
{
    public DateTimeOffset StartTime => ServerDateTime.ParseOrDefault(start_result.started_at);
    public DateTimeOffset EndTime => ServerDateTime.ParseOrDefault(start_result.scheduled_end_time);
    /// <summary>
    /// Length of the slot: a start at 12:00:00 and an end at 12:00:10 give 10000. Both texts are
    /// parsed again on each read.
    /// </summary>
    public int EndMilliseconds => (int)(EndTime - StartTime).TotalMilliseconds;
    public int StageId => start_result.started_stage_id;
    public BattleBattleResult RealtimeBattleResult => start_result.realtime_battle_result;
    public BattleBattleResource BattleResource => start_result.realtime_battle_resource;
    public GameMode GameMode => GameMode.stage;

    public override void OnFinishResponse()
    {
        // A missing entity skips just this step; the later ones still run.
        EntityRepository.Get<ProduceEntity>()?.Set(this);
        start_result.batch_battle_result.UpdateEntity();
        hotdeals.ToHotdealEntity(isSuppress: false);
        achieved_missions.ToInstantMissionEntity();
        character_rank_unit_conditions.ToUpdateEntity();
        EntityRepository.Get<PlayerProduceEarnEntity>()?.Update(earn_total_seconds);
    }
}
