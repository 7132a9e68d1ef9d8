/*
 * Claims reward groups by id, as gathered by CanReceiveRewardGroupIds. The reply brings the whole
 * campaign back, from which OnFinishResponse works out whether the home badge is still needed.
 */
namespace Korvane.Network.Apis;

public sealed partial class DailyChargeBonusExReceiveRequest
    : ApiRequest<DailyChargeBonusExReceiveRequest, DailyChargeBonusExReceiveResponse>
{
    public int[] reward_group_ids = [];

    public override string GetPath => "/api/daily_charge_bonus_ex/receive";
}

public sealed partial class DailyChargeBonusExReceiveResponse
    : ApiResponse<DailyChargeBonusExReceiveRequest, DailyChargeBonusExReceiveResponse>
{
    public MissionAchievedEntity[] achieved_missions = [];
    public DailyChargeBonusExCampaign campaign = new();
    public ItemConvertedItem[] converted_items = [];
    public ItemUpdatedItem[] updated_items = [];
}
