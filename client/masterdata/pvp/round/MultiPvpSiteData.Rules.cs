/*
 * Adds map position, neighbouring links and element checks to a site row.
 */
namespace MasterData;

public sealed partial class MultiPvpSiteData
{
    public Vector3 Location => new(LocationX, LocationY, 0);

    /// <summary>
    /// A site can stand at either end of a link, so both ids are compared; the result is cached.
    /// </summary>
    public MultiPvpSiteLinkData[] SiteLinks =>
        field ??= [.. Tables.MultiPvpSiteLink.Where(link => link.Site1Id == Id || link.Site2Id == Id)];

    public bool IsElementBonus(UnitElementType elementType) =>
        elementType == ElementType1 || elementType == ElementType2 || elementType == ElementType3;
}
