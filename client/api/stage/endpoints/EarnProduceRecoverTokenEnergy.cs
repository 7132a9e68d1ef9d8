/*
 * Recovers token energy with two sub units in different roles, base and consumed, so the two ids
 * must not be swapped. The response returns one sub unit and the ids of removed equipment.
 */
namespace Korvane.Network.Apis;

public sealed partial class EarnProduceRecoverTokenEnergyRequest
    : ApiRequest<EarnProduceRecoverTokenEnergyRequest, EarnProduceRecoverTokenEnergyResponse>
{
    public int base_player_sub_unit_id;
    public int consumed_player_sub_unit_id;
    /// <summary>
    /// Starts false, so a caller has to set it on purpose.
    /// </summary>
    public bool is_confirmed;

    public override string GetPath => "/api/earn/produce/recover_token_energy";
}

public sealed partial class EarnProduceRecoverTokenEnergyResponse
    : ApiResponse<EarnProduceRecoverTokenEnergyRequest, EarnProduceRecoverTokenEnergyResponse>
{
    public UnitPlayerEarnProduceSubUnit player_earn_produce_sub_unit = new();
    public int[] removed_player_equipment_ids = [];
}
