/*
 * Presents pages of widgets as one view that a key opens and closes. `InitializeOnce` remembers
 * the player's language, connects the buttons and selects the page named by the `page` property;
 * `ShowPage` instantiates the template held by the selected button's `GalleryEntry`. Switching the
 * language rebuilds the page, and leaving the layer brings the remembered language back.
 */
namespace Pellox.Development;

/// <summary>Shows every widget alive. Its pages are layouts, listed in <c>content/layouts/devtools/gallery.lay</c>.</summary>
public sealed class DevGalleryLayer : ViewLayer
{
    public const string ViewName = "DevGallery";

    public CommonPushButtonGroup contents = null!;
    public Node pageArea = null!;
    public CommonPushButton languageButton = null!;
    public CommonPushButton backButton = null!;

    /// <summary>Toast and tooltip, for where no resident layer has brought them.</summary>
    [Prototype] public Node notices = null!;

    LanguageType playersLanguage;

    /// <summary>Opens it over whatever is on screen, or closes it.</summary>
    public static void Toggle()
    {
        // Without an idle director the request is dropped, not queued.
        if (ComponentLocator.GetOrNull<ViewDirector>() is not { IsIdle: true } director)
            return;
        // Only a gallery on top is closed; if another view covers it, a further one is pushed.
        if (director.TopView is { Name: ViewName } gallery)
            director.Close(gallery);
        else
            director.Push(ViewName);
    }

    protected override void InitializeOnce()
    {
        // Has to be noted before `SwitchLanguage` can change it, because `OnLayerExit` restores
        // this value.
        playersLanguage = Locale.Current.Language;
        if (ComponentLocator.GetOrNull<CommonToast>() is null)
            notices.Copy(Node);
        contents.OnUpdateSelectButton.AddListener(_ => ShowPage());
        languageButton.OnClickUp.AddListener(SwitchLanguage);
        backButton.OnClickUp.AddListener(() => CloseView());
        contents.SelectedIndex(Properties.Get<int>("page"));
    }

    protected override void OnLayerExit()
    {
        if (Locale.Current.Language != playersLanguage)
            Locale.ChangeLanguage(playersLanguage);
    }

    void SwitchLanguage()
    {
        Locale.ChangeLanguage(Locale.Current.Language == LanguageType.japanese ? LanguageType.english : LanguageType.japanese);
        ShowPage();
    }

    void ShowPage()
    {
        // Cleared first, so a selection without an entry leaves the area empty.
        pageArea.DestroyChildren();
        contents.SelectButton?.Node.Get<GalleryEntry>()?.page.Instantiate(pageArea);
    }
}
