/*
 * Joins the two outcomes of a stage start: a summarised batch of battles, and one realtime battle
 * whose slot runs from started_at to scheduled_end_time.
 */
namespace Korvane.Network.Apis;

public sealed partial class ProduceStageStartResponseStartResult
{
    public ProduceBatchBattleResult batch_battle_result = new();
    public bool is_new_battle_started;
    public BattleBattleResource realtime_battle_resource = new();
    public BattleBattleResult realtime_battle_result = new();
    public string scheduled_end_time = "";
    public ProduceStageStatistics stage_statistics = new();
    public string started_at = "";
    public int started_stage_id;
}
