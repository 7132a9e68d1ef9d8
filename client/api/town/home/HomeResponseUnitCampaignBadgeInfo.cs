/*
 * Parses the campaign's end time on each read.
 */
namespace Korvane.Network.Apis;

public partial class HomeResponseUnitCampaignBadgeInfo
{
    public DateTimeOffset EndAt => ServerDateTime.ParseOrDefault(opened_unit_campaign_max_end_at);
}
