/*
 * Presents a beginner bonus as an ICampaignLoginBonus.
 */
namespace MasterData;

public sealed partial class BeginnerLoginBonusData : ICampaignLoginBonus
{
    public ICampaignLoginBonusReward[] Rewards => field ??= Tables.BeginnerLoginBonusReward.AllWith(row => row.BeginnerLoginBonusId, Id);

    /// <summary>
    /// Also true when there are no rewards.
    /// </summary>
    public bool IsOneDay => Rewards.All(reward => reward.Day <= 1);

    /// <summary>
    /// The sheet has no period, so both dates are default.
    /// </summary>
    DateTimeOffset ICampaignLoginBonus.StartAt => default;
    DateTimeOffset ICampaignLoginBonus.EndAt => default;
}
