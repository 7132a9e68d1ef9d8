namespace MasterData;

public sealed partial class MultiPvpSiteLinkData
{
    public MultiPvpSiteData? Site1 => field ??= Tables.MultiPvpSite.FirstOrDefaultWithErrorLog(Site1Id);

    public MultiPvpSiteData? Site2 => field ??= Tables.MultiPvpSite.FirstOrDefaultWithErrorLog(Site2Id);

    /// <summary>Whether the link joins the two sites, in either direction.</summary>
    public bool IsMatch(int formSiteId, int toSiteId) =>
        (formSiteId, toSiteId) == (Site1Id, Site2Id) || (toSiteId, formSiteId) == (Site1Id, Site2Id);
}
