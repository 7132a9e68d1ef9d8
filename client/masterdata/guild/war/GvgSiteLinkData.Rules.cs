/*
 * Resolves both ends of a link to their site rows, keeping each once found.
 */
namespace MasterData;

public sealed partial class GvgSiteLinkData
{
    public GvgSiteData? Site1 => field ??= Tables.GvgSite.FirstOrDefaultWithErrorLog(Site1Id);

    public GvgSiteData? Site2 => field ??= Tables.GvgSite.FirstOrDefaultWithErrorLog(Site2Id);
}
