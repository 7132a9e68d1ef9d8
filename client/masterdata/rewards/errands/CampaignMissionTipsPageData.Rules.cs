/*
 * Lets a tips page row serve as an ITipsPage.
 */
namespace MasterData;

public sealed partial class CampaignMissionTipsPageData : ITipsPage
{
    /// <summary>
    /// The path varies by language.
    /// </summary>
    public string ResourcePath => ResourcePaths.Format(PathType.EventTipsImage, ResourceId, Page, ResourcePaths.LanguageSuffix);

    public bool IsRawAssets => true;
}
