/*
 * Holds a lottery campaign's raw fields and rewards; IsValid is derived from end_at.
 */
namespace Korvane.Network.Apis;

public sealed partial class LotteryCampaignCampaign
{
    public string end_at = "";
    public string name = "";
    public LotteryCampaignReward[] rewards = [];
    public string unique_id = "";
    public string url_param = "";
}
