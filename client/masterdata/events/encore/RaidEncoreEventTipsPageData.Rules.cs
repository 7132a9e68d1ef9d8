/*
 * Lets a page be shown as an ITipsPage, with an image path that varies by language.
 */
namespace MasterData;

public sealed partial class RaidEncoreEventTipsPageData : ITipsPage
{
    public string ResourcePath => ResourcePaths.Format(PathType.TutorialTipsImage, ResourceId, ResourcePaths.LanguageSuffix);

    public bool IsRawAssets => false;
}
