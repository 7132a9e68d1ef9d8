/*
 * Starts a boss battle on one stage. The response already holds the battle's result along with its
 * resource and reward, and OnFinishResponse moves these gains into the entities.
 */
namespace Korvane.Network.Apis;

public sealed partial class ProduceBossStartRequest : ApiRequest<ProduceBossStartRequest, ProduceBossStartResponse>
{
    public int stage_id;

    public override string GetPath => "/api/produce/boss/start";
}

public sealed partial class ProduceBossStartResponse : ApiResponse<ProduceBossStartRequest, ProduceBossStartResponse>
{
    public MissionAchievedEntity[] achieved_missions = [];
    public HotdealHotdealProduct[] hotdeals = [];
    public BattleBattleResource realtime_battle_resource = new();
    public BattleBattleResult realtime_battle_result = new();
    public ProduceReward reward = new();
    public string started_at = "";
    /// <summary>
    /// Serves both as the key of the Stage lookup and as the id stored when a win raises the
    /// cleared maximum.
    /// </summary>
    public int started_boss_battle_stage_id;
    public int today_clear_count;
}
