/*
 * Collects the set's pages by Page number, building a new array on each read.
 */
namespace MasterData;

public sealed partial class RaidEncoreEventTipsData
{
    public RaidEncoreEventTipsPageData[] TipsPages =>
        [.. Tables.RaidEncoreEventTipsPage.Where(row => row.EncoreEventTipsId == Id).OrderBy(row => row.Page)];
}
