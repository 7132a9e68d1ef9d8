namespace Korvane.Common.Shop;

/// <summary>What a pack is called, what is said of it, and until when it is sold.</summary>
public sealed class PackInformation : Component
{
    public CommonItemThumbnail? packThumbnail;
    public Text packNameText = null!;
    public Text packDescription = null!;
    public SaleTags tags = null!;
    public CommonSalesPeriod period = null!;

    public void Setup(IConfirmItemPackInfo pack)
    {
        packThumbnail?.Node.SetActive(pack.IsDisplayPackThumbnail);
        if (pack.IsDisplayPackThumbnail)
            packThumbnail?.Set(pack.PackThumbnailId, 0);
        packNameText.Set(pack.PackName);
        packDescription.SetOrHide(pack.PackDescription);
        tags.Setup(pack);
        period.Setup(pack.EndAt);
    }
}
