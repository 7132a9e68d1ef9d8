/*
 * Turns the raw values into an enum and a stage number, which is 0 when no such stage is found.
 */
namespace Korvane.Network.Apis;

public partial class PlayerProfileDisplayItem
{
    public PvpRankingType PvpRankingType => (PvpRankingType)pvp_ranking_type;
    public int CleardMaxProduceStageNumber => MasterDataManager.Current.ProduceStage.FirstOrDefault(cleared_max_stage_id)?.Number ?? 0;
}
