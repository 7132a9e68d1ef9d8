/*
 * Setting the topic stores it, then fills the inherited title and pages from the game data, sorted
 * by page number; if the topic has no row, both keep their former values.
 */
namespace Korvane;

/// <summary>The tips that the game data has on one topic.</summary>
public sealed class TutorialTipsDialogProperties : TipsPropertiesBase
{
    public TutorialTipsType TipsType
    {
        get => Get<TutorialTipsType>("TipsTypeKey");
        set
        {
            Set("TipsTypeKey", value);
            if (MasterDataManager.Current.TutorialTips.RequiredWith(row => row.TipsType, value) is not { } tips)
                return;

            Title = tips.Title;
            Pages = [.. MasterDataManager.Current.TutorialTipsPage.Where(page => page.TipsId == tips.Id).OrderBy(page => page.Page)];
        }
    }
}
