/*
 * Adds map position, size properties, links and drawing resources to a site. Size properties come
 * from the GvgSiteScaleData row of the same SiteType, and the icon also needs the site's group.
 */
using SkiaSharp;

namespace MasterData;

public sealed partial class GvgSiteData
{
    public Vector3 Location => new(LocationX, LocationY, 0);

    public GvgSiteScaleData? SiteScale => field ??= Tables.GvgSiteScale.RequiredWith(row => row.SiteType, SiteType);

    public string SiteTypeName => SiteScale?.Name ?? "";

    /// <summary>
    /// Links have no direction, so the site may stand at either end.
    /// </summary>
    public GvgSiteLinkData[] SiteLinks => field ??= [.. Tables.GvgSiteLink.Where(link => link.Site1Id == Id || link.Site2Id == Id)];

    public string ToIconPath()
    {
        PathType? path = SiteType switch
        {
            GvgSiteType.Small => PathType.GvgLandmarkSmall,
            GvgSiteType.Medium => PathType.GvgLandmarkMedium,
            GvgSiteType.Large => PathType.GvgLandmarkLarge,
            _ => null,
        };
        // Yields an empty path when the group row is missing or the size has no icon type.
        return Tables.GvgSiteGroup.FirstOrDefaultWithErrorLog(SiteGroupId) is { } group && path is not null
            ? ResourcePaths.Format(path.Value, group.ResourceId, ResourceId)
            : "";
    }

    public SKColor ToFrameColor()
    {
        var text = SiteScale?.FrameColor ?? "";
        if (HtmlColor.TryParse(text, out var color))
            return color;
        // An unreadable colour is logged and drawn white instead of failing.
        Log.ErrorOnce($"[{SiteType}]は不正なカラーコード：{text}");
        return SKColors.White;
    }
}
