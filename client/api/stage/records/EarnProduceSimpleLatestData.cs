/*
 * Pairs the latest token power with the total earn seconds.
 */
namespace Korvane.Network.Apis;

public sealed partial class EarnProduceSimpleLatestData
{
    public long token_power;
    public int total_seconds;
}
