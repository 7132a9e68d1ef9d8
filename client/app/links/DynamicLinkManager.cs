using System.Collections.Specialized;
using System.Web;
using Pellox.Development;
using Pellox.Outside;

namespace Pellox.Common;

/// <summary>
/// Receives links with serial codes. One waits until the title shows, becomes a stored claim when the player has chosen a world for it,
/// and is redeemed on that world's home screen.
/// </summary>
public sealed partial class DynamicLinkManager : Component
{
    public const string TryingReceiveCodeErrorViewName = nameof(TryingReceiveCodeErrorViewName);
    public const string BackToTitleViewName = nameof(BackToTitleViewName);
    public const string QueryKeyForLink = "link";
    public const string QueryKeyForId = "id";
    public const string QueryKeyForSerial = "serial";
    public const string QueryKeyForLog = "pelloxlog";

    const string SerialDialogViewName = "TitleSerialPresentDialog";
    const float ReceivedTaskDelaySeconds = 0.3f;

    readonly RoutineSlot runReceivedTask = new();
    string deeplinkUrl = "";

    /// <summary>The last link whose gift is only to be had in another region. It is offered once the player is there.</summary>
    (string Url, ApplicationRegion Region)? turnedAway;

    bool isInitialized;
    bool hasOpenedLaunchUrl;

    public bool IsExist => deeplinkUrl is not "";
    public int CampaignId { get; private set; }
    public string SerialCode { get; private set; } = "";
    public string CampaignTitle => TitleOf(CampaignId);

    /// <summary>While the shop sets this, a link waits for the <see cref="ClosedPurchaseFinishDialogMessage"/>.</summary>
    public bool IsPurchaseProcessing { get; set; }

    static string LaunchUrl => OutsideServices.Links.LaunchUrl;

    /// <summary>The title is ready for links.</summary>
    public void Initialize()
    {
        Log.Info($"DynamicLinkManager Initialized AbsoluteURL: {LaunchUrl}");
        // Coming back to the title is no second start by that link.
        if (!IsExist && LaunchUrl is not "" && !hasOpenedLaunchUrl)
        {
            hasOpenedLaunchUrl = true;
            OnReceivedUrl(LaunchUrl);
        }
        if (!IsExist && turnedAway is { } link && link.Region.IsEnabledRegion())
            (deeplinkUrl, turnedAway) = (link.Url, null);
        isInitialized = true;
        if (IsExist)
            runReceivedTask.Start(this, ReceivedTask(isAtTitle: true));
    }

    public void ResetInitialize()
    {
        isInitialized = false;
        runReceivedTask.Stop();
        ComponentLocator.Get<TapBlocker>().Unblock(this);
    }

    public void Clear()
    {
        DeleteCache();
        ClearUrl();
    }

    public void ClearUrl() => (CampaignId, SerialCode, deeplinkUrl) = (0, "", "");

    protected override void OnCreated()
    {
        Node.SurviveSceneLoads();
        Broker.Default.Subscribe<ClosedPurchaseFinishDialogMessage>(_ =>
        {
            if (IsExist)
                PushBackToTitleConfirmDialog();
        }).AddTo(this);
        if (!PlatformUtility.IsStandalone)
            OutsideServices.Links.Received += OnReceivedUrl;
    }

    static NameValueCollection QueryOf(string url) =>
        HttpUtility.ParseQueryString(Uri.TryCreate(url, UriKind.Absolute, out var address) ? address.Query : "");

    static bool HasCode(NameValueCollection query) =>
        !string.IsNullOrEmpty(query[QueryKeyForId]) && !string.IsNullOrEmpty(query[QueryKeyForSerial]);

    // The link service wraps the real link in one of its own.
    static string Unwrap(string url)
    {
        var query = QueryOf(url);
        return query[QueryKeyForLink] is { Length: > 0 } inner ? Uri.UnescapeDataString(inner)
            : LaunchUrl is not "" && !HasCode(query) ? LaunchUrl
            : url;
    }

    static bool IsOwnDialog(IView view) =>
        view.Properties is CommonDialogProperties { ViewName: TryingReceiveCodeErrorViewName or BackToTitleViewName };

    // A link that is turned away leaves the one that waits alone.
    void OnReceivedUrl(string url)
    {
        if (url.StartsWith($"{Environment.CreditCardScheme}:", StringComparison.Ordinal))
            return;
        Log.Info($"OnReceivedUrl: {url}");
        if (!Uri.TryCreate(url, UriKind.Absolute, out var address) || ViewDirector.Current.Views.Any(IsOwnDialog))
            return;
        if (address.Scheme != Uri.UriSchemeHttps)
            Log.Warning($"受け取ったURLがHTTPSスキームではないため無視します。\n{url}");
        else if (ViewDirector.Current.Views.Any(view => view.Name == SerialDialogViewName))
        {
            if (CampaignId != 0)
                TellOfUnreceived(CampaignId);
        }
        else if (isInitialized && Downloader.IsRunning)
            this.ShowLocalizedToast("SerialPresentDialog-DuringDownload-Message");
        else
        {
            deeplinkUrl = Unwrap(url);
            if (isInitialized && !IsPurchaseProcessing)
                runReceivedTask.Start(this, ReceivedTask());
        }
    }

    IEnumerator ReceivedTask(bool isAtTitle = false)
    {
        ComponentLocator.Get<TapBlocker>().Block(this);
        yield return Wait.Seconds(ReceivedTaskDelaySeconds);
        // Where the player is can be told only at rest: a sign-in under way is about to leave the title.
        yield return Wait.While(() =>
            ComponentLocator.Get<SceneTransition>().IsLoading || TaskQueue.Current.HasTasks() || !ViewDirector.Current.IsIdle);
        ComponentLocator.Get<TapBlocker>().Unblock(this);
        if (isAtTitle || ViewDirector.Current.TopView?.Name == "TitleTop")
            Setup();
        else
            PushBackToTitleConfirmDialog();
    }

    void Setup()
    {
        if (AcceptCode(QueryOf(deeplinkUrl)))
            ViewDirector.Current.Push(SerialDialogViewName);
        else
            ClearUrl();
    }

    bool AcceptCode(NameValueCollection query)
    {
        if (Settings.GetInt(PlayerPrefsKeys.UrlSchemeCampaignId) is not 0 and var claimedId)
        {
            TellOfUnreceived(claimedId);
            return false;
        }
        if (!HasCode(query))
            return false;

        var isNumber = int.TryParse(query[QueryKeyForId], out var id);
        if (isNumber && LaunchInformation.IsEnabledLogConsole && int.TryParse(query[QueryKeyForLog], out var log) && log == 1)
            DebugBook.Create().ShowPage(ViewStackPage.Name);
        else if (!isNumber || MasterDataManager.Current.UrlSchemeCampaign.FirstOrDefault(id) is not { } campaign)
            ShowError(LocalizationText.Get("SerialPresentDialog-InvalidCode-Message"));
        else if (!campaign.IsValidWith)
            ShowError(LocalizationText.Get("SerialPresentDialog-OutOfTerm-Message"));
        else if (!campaign.LimitedRegion.IsEnabledRegion())
        {
            turnedAway = (deeplinkUrl, campaign.LimitedRegion);
            TellOfRegion(campaign.LimitedRegion);
        }
        else
        {
            (CampaignId, SerialCode) = (id, query[QueryKeyForSerial]!);
            return true;
        }
        return false;
    }
}
