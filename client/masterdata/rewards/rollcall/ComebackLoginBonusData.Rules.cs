/*
 * Joins a comeback bonus to its rewards, cached on first read.
 */
namespace MasterData;

public sealed partial class ComebackLoginBonusData : ICampaignLoginBonus
{
    public ICampaignLoginBonusReward[] Rewards => field ??= Tables.ComebackLoginBonusReward.AllWith(row => row.ComebackLoginBonusId, Id);

    /// <summary>
    /// True for an empty list too.
    /// </summary>
    public bool IsOneDay => Rewards.All(reward => reward.Day <= 1);
}
