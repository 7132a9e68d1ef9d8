/*
 * Pairs a label with the reward texts listed under it.
 */
namespace Korvane.Network.Apis;

public sealed partial class LotteryCampaignReward
{
    public string label = "";
    public string[] rewards = [];
}
