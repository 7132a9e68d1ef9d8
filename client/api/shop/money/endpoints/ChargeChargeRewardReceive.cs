/*
 * Claims the charge rewards of the given groups. The answer brings item changes, achieved missions
 * and group ids; the finishing step applies the items and missions before it reports the groups to
 * the PlayerEntity.
 */
namespace Korvane.Network.Apis;

public sealed partial class ChargeChargeRewardReceiveRequest
    : ApiRequest<ChargeChargeRewardReceiveRequest, ChargeChargeRewardReceiveResponse>
{
    public int[] charge_reward_group_ids = [];

    public override string GetPath => "/api/charge/charge_reward/receive";
}

public sealed partial class ChargeChargeRewardReceiveResponse
    : ApiResponse<ChargeChargeRewardReceiveRequest, ChargeChargeRewardReceiveResponse>
{
    public MissionAchievedEntity[] achieved_missions = [];
    public int[] charge_reward_group_ids = [];
    public ItemConvertedItem[] converted_items = [];
    public ItemUpdatedItem[] updated_items = [];
}
