namespace Pellox.Town.Live.Gvg;

/// <summary>A site's picture, name and size, wherever it is named.</summary>
public sealed class LandmarkSign : Component
{
    public UITextureLoader? siteIconTexture;
    public Text siteName = null!;
    public Text siteTypeName = null!;
    public Surface siteTypeImage = null!;

    public void Setup(GvgSiteData site)
    {
        siteIconTexture?.Show(site.ToIconPath());
        (siteName.Value, siteTypeName.Value, siteTypeImage.Fill) = (site.Name, site.SiteTypeName, site.ToFrameColor());
    }
}
