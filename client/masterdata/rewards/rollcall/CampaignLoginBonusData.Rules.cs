/*
 * Adds rewards and period checks to a campaign bonus.
 */
namespace MasterData;

public sealed partial class CampaignLoginBonusData : ICampaignLoginBonus
{
    public ICampaignLoginBonusReward[] Rewards => field ??= Tables.CampaignLoginBonusReward.AllWith(row => row.CampaignLoginBonusId, Id);

    /// <summary>
    /// An empty reward list also counts as one day.
    /// </summary>
    public bool IsOneDay => Rewards.All(reward => reward.Day <= 1);

    public bool IsWithInPeriod => ServerDateTime.IsValidWith(StartAt, EndAt);
}
