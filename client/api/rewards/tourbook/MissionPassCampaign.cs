/*
 * Gives typed views of a mission pass campaign, its rewards and its badge, worked out from the raw
 * fields on each read.
 */
namespace Korvane.Network.Apis;

public partial class MissionPassCampaign : BaseRealMoneyProduct
{
    public override IProduct Product => product;
    public BankProduct BankProduct => product;
    public DateTimeOffset StartAt => ServerDateTime.ParseOrDefault(start_at);
    public DateTimeOffset EndAt => ServerDateTime.ParseOrDefault(end_at);
    public MissionPassPointType PointType => (MissionPassPointType)point_type;
    public int CurrentPoint => total_point;
    /// <summary>
    /// Step totals are counted from the start of the campaign: with 120 points and steps at 100,
    /// 200 and 300, the next is 200 and NextPoint is 80. A step equal to the current total counts
    /// as reached. After the last step this is null and NextPoint is 0.
    /// </summary>
    public MissionPassStep? NextStep => steps.Where(step => step.total_point > total_point).MinBy(step => step.total_point);

    /// <summary>The points still missing for the next step.</summary>
    public int NextPoint => NextStep?.total_point - total_point ?? 0;
}

public partial class MissionPassReward
{
    public int RewardId => reward_id;
    public int StepId => step_id;
    public ItemType ItemType => (ItemType)item_type;
    public int ItemId => item_id;
    public int ItemQuantity => item_quantity;
    public bool IsPremiumReward => is_premium_reward;
}

public partial class MissionPassCampaignBadge
{
    public MissionPassCampaignType CampaignType => (MissionPassCampaignType)campaign_type;
    public DateTimeOffset EndAt => ServerDateTime.ParseOrDefault(end_at);
}
