/*
 * Holds the unit campaign badge part of the home answer, with its end time as text.
 */
namespace Korvane.Network.Apis;

public sealed partial class HomeResponseUnitCampaignBadgeInfo
{
    public int[] achieved_schedule_ids = [];
    public bool is_open_unit_campaign;
    public string opened_unit_campaign_max_end_at = "";
}
