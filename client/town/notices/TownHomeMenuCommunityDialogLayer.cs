/*
 * Ties three buttons to web addresses, which are read once when the view is initialised, so a
 * language change while it exists does not reach them.
 */
namespace Pellox.Town.Home;

/// <summary>The ways to the game's places on the web.</summary>
public sealed class TownHomeMenuCommunityDialogLayer : ViewLayer
{
    public CommonUniqueDialog dialog = null!;
    public CommonPushButton officialWebButton = null!;
    public CommonPushButton twitterWebButton = null!;
    public CommonPushButton discordWebButton = null!;

    protected override void InitializeOnce()
    {
        // English has a feed of its own; every other language gets the Japanese one.
        var feed = Locale.Current.Language == LanguageType.english ? Deployment.EnglishFeedUrl : Deployment.JapaneseFeedUrl;
        Link(officialWebButton, Environment.OfficialSiteLocaleUrl);
        Link(twitterWebButton, feed);
        Link(discordWebButton, Deployment.CommunityUrl);
        dialog.OnClosed.Subscribe(_ => CloseView()).AddTo(this);
    }

    protected override void OnLayerAppearOnce() => dialog.Open();

    void Link(CommonPushButton button, string url) => button.OnClickUp.Subscribe(_ => Browser.OpenUrl(url)).AddTo(this);
}
