/*
 * Claims steps by id. The reply holds step ids but no campaign, so a campaign already loaded is
 * brought up to date through ReceivedReward.
 */
namespace Korvane.Network.Apis;

public sealed partial class DailyChargeBonusReceiveRequest : ApiRequest<DailyChargeBonusReceiveRequest, DailyChargeBonusReceiveResponse>
{
    public int[] step_ids = [];

    public override string GetPath => "/api/daily_charge_bonus/receive";
}

public sealed partial class DailyChargeBonusReceiveResponse : ApiResponse<DailyChargeBonusReceiveRequest, DailyChargeBonusReceiveResponse>
{
    public ItemConvertedItem[] converted_items = [];
    public int[] step_ids = [];
    public ItemUpdatedItem[] updated_items = [];
}
