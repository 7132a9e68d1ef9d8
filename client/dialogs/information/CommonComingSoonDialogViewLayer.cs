/*
 * Fills the title and label from the localization keys in its properties, then opens the dialog
 * until it is closed.
 */
namespace Korvane.Common;

/// <summary>Announces something that is not open yet.</summary>
public sealed class CommonComingSoonDialogViewLayer : ViewLayer<CommonComingSoonDialogProperties>
{
    public CommonUniqueDialog dialog = null!;
    public Text labelText = null!;
    public CommonPushButton officialSiteButton = null!;

    protected override void InitializeOnce()
    {
        dialog.SetTitle(LocalizationText.Get(Properties.TitleTextLocalizationKey));
        labelText.Set(LocalizationText.Get(Properties.LabelTextLocalizationKey));
        // The pattern fails for null as well as for an empty address, so the button shows only
        // with something to open.
        officialSiteButton.Node.SetActive(Properties.OfficialSiteUrl is [_, ..]);
        officialSiteButton.OnClickUp.AddListener(() => Browser.OpenUrl(Properties.OfficialSiteUrl));
        this.OpenUntilClosed(dialog);
    }
}
