namespace Korvane.Town.Gacha;

static class GachaPictures
{
    /// <summary>Shows the picture of that name in the player's language, or hides its object if there is no name.</summary>
    public static void ShowOrHide(this UITextureLoader loader, PathType type, string? name)
    {
        loader.Node.SetActive(!string.IsNullOrEmpty(name));
        if (loader.Node.ActiveSelf)
            loader.ShowFile(ResourcePaths.Format(type, name, ResourcePaths.LanguageSuffix));
    }

    /// <summary>Hides its object for nobody, and for somebody who has no figure.</summary>
    public static void ShowOrHide(this CommonUnitSkeleton skeleton, int subUnitId)
    {
        var unit = MasterDataManager.Current.SubUnit.FirstOrDefault(subUnitId);
        skeleton.Node.SetActive(unit is { HasSkeleton: true });
        if (unit is { HasSkeleton: true })
            skeleton.Setup(unit, isAutoAppeal: true);
        else
            skeleton.Clear();
    }
}
