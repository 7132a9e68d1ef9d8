/*
 * Asks for the state of the charge rewards: the answer holds the consumption points and the ids of
 * the reward groups already received, which the finishing step passes to the PlayerEntity.
 */
namespace Korvane.Network.Apis;

public sealed partial class ChargeChargeRewardInfoRequest : ApiRequest<ChargeChargeRewardInfoRequest, ChargeChargeRewardInfoResponse>
{
    public override string GetPath => "/api/charge/charge_reward/info";
}

public sealed partial class ChargeChargeRewardInfoResponse : ApiResponse<ChargeChargeRewardInfoRequest, ChargeChargeRewardInfoResponse>
{
    public ConsumptionPointEntity consumption_point_info = new();
    public int[] received_charge_reward_group_ids = [];
}
