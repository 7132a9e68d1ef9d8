/*
 * Parses the campaign's end; the campaign is valid strictly before it.
 */
namespace Korvane.Network.Apis;

public partial class LotteryCampaignCampaign
{
    public DateTimeOffset EndAt => ServerDateTime.ParseOrDefault(end_at);
    public bool IsValid => ServerDateTime.Now < EndAt;
}
