/*
 * Turns the server's base figures for a stage into the totals to show. ProduceEntity calls Setup
 * with its current bonuses whenever new statistics arrive, and later reads the win rate and battle
 * time back for its rating and inventory estimate.
 */
namespace Pellox.Network.Models;

/// <summary>What an hour on the current stage brings, with every bonus.</summary>
public sealed class Statistics
{
    /// <summary>In percent.</summary>
    public int WinRate { get; private set; }

    public int Exp { get; private set; }
    public int Money { get; private set; }
    public int BattleCount { get; private set; }
    /// <summary>
    /// The average length of one battle, unlike the neighbouring figures, which are per hour.
    /// </summary>
    public int BattleSeconds { get; private set; }
    public bool IsExpCampaignBonus { get; private set; }
    public bool IsMoneyCampaignBonus { get; private set; }

    /// <summary>Bonuses and campaigns are percentages, and multiply.</summary>
    public void Setup(ProduceStageStatistics statistics, float expBonus, float expCampaign, float moneyBonus, float moneyCampaign)
    {
        (BattleCount, BattleSeconds) = (statistics.battle_count_per_hour, statistics.average_battle_seconds);
        (IsExpCampaignBonus, IsMoneyCampaignBonus) = (expCampaign > 0, moneyCampaign > 0);
        // The server sends a fraction: 0.856 becomes 85. The cast cuts off the rest, so a rate
        // below one percent becomes 0, which ProduceEntity rates as bad.
        WinRate = (int)(statistics.win_rate * 100);
        Exp = GetTotalValue(statistics.gained_exp_per_hour, expBonus, expCampaign);
        Money = GetTotalValue(statistics.gained_money_per_hour, moneyBonus, moneyCampaign);
    }

    /// <summary>
    /// A base of 1000 with a bonus of 50 and a campaign of 100 gives 1.5 * 1000 * 2 = 3000. The
    /// fraction is dropped once, at the end.
    /// </summary>
    static int GetTotalValue(int value, float bonus, float campaignBonus) => (int)((bonus / 100 + 1) * value * (campaignBonus / 100 + 1));
}
