/*
 * Ends a stage with a request that names no stage, so the caller can't choose which one. The
 * response brings the reward, the statistics, the earned seconds and the lists of missions, offers
 * and rank conditions.
 */
namespace Korvane.Network.Apis;

public sealed partial class ProduceStageEndRequest : ApiRequest<ProduceStageEndRequest, ProduceStageEndResponse>
{
    public override string GetPath => "/api/produce/stage/end";
}

public sealed partial class ProduceStageEndResponse : ApiResponse<ProduceStageEndRequest, ProduceStageEndResponse>
{
    public MissionAchievedEntity[] achieved_missions = [];
    public CharacterCharacterRankUnitCondition[] character_rank_unit_conditions = [];
    public int earn_total_seconds;
    public int genesis_count;
    public HotdealHotdealProduct[] hotdeals = [];
    public ProduceReward reward = new();
    public ProduceStageStatistics stage_statistics = new();
}
