/*
 * Gives battles, experience and money as hourly rates, beside average seconds and win rate.
 */
namespace Korvane.Network.Apis;

public sealed partial class ProduceStageStatistics
{
    public int average_battle_seconds;
    public int battle_count_per_hour;
    public int gained_exp_per_hour;
    public int gained_money_per_hour;
    public float win_rate;
}
