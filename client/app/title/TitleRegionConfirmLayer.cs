namespace Pellox.Title;

/// <summary>The first question of all. It is asked in both languages, and cannot be put off.</summary>
public sealed class TitleRegionConfirmLayer : ViewLayer
{
    public CommonUniqueDialog dialog = null!;
    public CommonPushButton jpButton = null!;
    public CommonPushButton wwButton = null!;

    protected override void InitializeOnce()
    {
        dialog.IsDisableBgButton = true;
        dialog.OnClosed.AddListener(() => CloseView());
        jpButton.OnClickUp.AddListener(() => Confirm(ApplicationRegion.japan, LanguageType.japanese));
        wwButton.OnClickUp.AddListener(() => Confirm(ApplicationRegion.world_wide, LanguageType.english));
    }

    protected override void OnLayerAppearOnce() => dialog.Open();

    protected override void OnLayerResume()
    {
        if (Locale.IsSetup)
            dialog.Close();
    }

    // Whoever picks a region must be able to read the question that follows.
    static void Confirm(ApplicationRegion region, LanguageType language)
    {
        Locale.ChangeLanguage(language);
        region.SelectRegionDialog(null);
    }
}
