/*
 * Carries the raw values of a campaign's badge; campaign_type is read as MissionPassCampaignType.
 */
namespace Korvane.Network.Apis;

public sealed partial class MissionPassCampaignBadge
{
    public int campaign_id;
    public int campaign_type;
    public string end_at = "";
    public bool has_unreceived_reward;
}
