/*
 * Tests the campaign's period against server time on each read.
 */
namespace MasterData;

public sealed partial class UrlSchemeCampaignData
{
    public bool IsValidWith => ServerDateTime.IsValidWith(StartAt, EndAt);
}
