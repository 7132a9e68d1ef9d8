/*
 * Runs a batch of stage battles in one call, with the payment type and ticket id chosen by the
 * request. The response sums the battles up in one batch result and adds the bulk battle status,
 * earn data, rank conditions, offers, missions and changed items.
 */
namespace Korvane.Network.Apis;

public sealed partial class ProduceStageBulkBattleRequest : ApiRequest<ProduceStageBulkBattleRequest, ProduceStageBulkBattleResponse>
{
    public int bulk_battle_ticket_id;
    /// <summary>
    /// Goes out as a bare number, and as 0 when the caller leaves it unset.
    /// </summary>
    public int payment_type;

    public override string GetPath => "/api/produce/stage/bulk_battle";
}

public sealed partial class ProduceStageBulkBattleResponse : ApiResponse<ProduceStageBulkBattleRequest, ProduceStageBulkBattleResponse>
{
    public MissionAchievedEntity[] achieved_missions = [];
    public ProduceBatchBattleResult batch_battle_result = new();
    public ProduceBulkBattlePlayerStatus bulk_battle_status = new();
    public CharacterCharacterRankUnitCondition[] character_rank_unit_conditions = [];
    public EarnProduceSimpleLatestData earn_produce_simple_latest_data = new();
    public HotdealHotdealProduct[] hotdeals = [];
    public ItemUpdatedItem[] updated_items = [];
}
