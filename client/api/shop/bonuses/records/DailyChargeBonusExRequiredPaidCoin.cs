/*
 * Pairs a reward_index with its coins; ThresholdOf looks it up.
 */
namespace Korvane.Network.Apis;

public sealed partial class DailyChargeBonusExRequiredPaidCoin
{
    public int required_paid_coin;
    public int reward_index;
}
