/*
 * Gathers a tip's pages.
 */
namespace MasterData;

public sealed partial class CampaignMissionTipsData
{
    /// <summary>
    /// Sorted by Page, and rebuilt on each read.
    /// </summary>
    public ITipsPage[] Pages => [.. Tables.CampaignMissionTipsPage.Where(row => row.TipsId == Id).OrderBy(row => row.Page)];
}
