/*
 * Carries a serial code from the stored claim to the server and reports the outcome. CreateCache
 * writes campaign, code and world to the settings, and CheckSerialCode loads them again once the
 * stored world is the current one. Both requests go through Send, which tells errors of the code
 * itself from other failures: the first discard the claim and the link, the others leave them for
 * another try. The dialog helpers carry view names by which the link receiver recognises some of
 * them.
 */
namespace Pellox.Common;

// The code's way to the server, and what the player is told when it is no good.
public sealed partial class DynamicLinkManager
{
    /// <summary>Keeps the code for that world, across restarts.</summary>
    public void CreateCache(int worldId)
    {
        Settings.SetInt(PlayerPrefsKeys.UrlSchemeCampaignId, CampaignId);
        Settings.SetSecret(PlayerPrefsKeys.UrlSchemeSerialCode, SerialCode);
        Settings.SetInt(PlayerPrefsKeys.UrlSchemeUseWorld, worldId);
        Settings.Save();
    }

    /// <summary>
    /// AcceptCode turns new links down while a campaign id is stored, so a claim blocks them until
    /// this has run.
    /// </summary>
    public void DeleteCache()
    {
        Settings.DeleteKey(PlayerPrefsKeys.UrlSchemeCampaignId);
        Settings.DeleteKey(PlayerPrefsKeys.UrlSchemeSerialCode);
        Settings.DeleteKey(PlayerPrefsKeys.UrlSchemeUseWorld);
        Settings.Save();
    }

    /// <param name="onClosedErrorDialog">Follows every failure, not only those that the code is to blame for.</param>
    public void RequestSerialList(Action<PlayerUnsignedSerialListResponse> onResponse, Action onClosedErrorDialog) =>
        Send(new PlayerUnsignedSerialListRequest { campaign_id = CampaignId, serial_code = SerialCode }, onResponse, onClosedErrorDialog);

    /// <summary>Redeems the code that is kept for the current world, if there is one. It calls back however that ends.</summary>
    public void CheckSerialCode(Action onFinish)
    {
        var worldId = Settings.GetInt(PlayerPrefsKeys.UrlSchemeUseWorld);
        Log.Info($"CurrentWorldId: {WorldSettings.CurrentWorldId}, PlayerPrefs worldId: {worldId}");
        // Zero counts as no claim. A code kept for world 3 stays stored while world 2 is current,
        // and the caller goes on at once.
        if (worldId == 0 || worldId != WorldSettings.CurrentWorldId)
        {
            onFinish();
            return;
        }
        // The request, the toast and any error message read the campaign from these properties, so
        // they are filled before sending.
        CampaignId = Settings.GetInt(PlayerPrefsKeys.UrlSchemeCampaignId);
        SerialCode = Settings.GetSecret(PlayerPrefsKeys.UrlSchemeSerialCode);
        Send(new PlayerUnsignedSerialReceiveRequest { campaign_id = CampaignId, serial_code = SerialCode, world_id = worldId }, _ =>
        {
            // The toast comes before Clear, which sets CampaignId to 0 and would leave no campaign
            // to take the title from.
            this.ShowLocalizationFormatToast("SerialPresentReceived-Toast", CampaignTitle);
            Clear();
            onFinish();
        }, onFinish);
    }

    void Send<TRequest, TResponse>(IRequest<TRequest, TResponse> request, Action<TResponse> onResponse, Action onFailed)
        where TRequest : IRequest<TRequest, TResponse>
        where TResponse : class, IResponse<TRequest, TResponse>, new()
    {
        // The task is kept in a local because the error handler below has to change it.
        var task = request.ToTask();
        task.OnResponse(onResponse, OnErrorHandle, onFailed).AddToTaskQueue();

        void OnErrorHandle(ErrorData error)
        {
            // Only these five errors condemn the code. After another error the stored claim
            // remains, and CheckSerialCode can send it again.
            if (error.NameType is not (ErrorNameType.KorvaneSerialNotExistsCodeError or ErrorNameType.KorvaneSerialUnusableError
                or ErrorNameType.KorvaneSerialOutOfTermError or ErrorNameType.KorvaneSerialAlreadyReceivedError
                or ErrorNameType.KorvaneSerialUnreceivableWorldError))
                return;
            // The dialog takes over onFailed and runs it on closing, so the task's own callback is
            // removed to keep it from running as well.
            task.OnGivenUp = null;
            ShowError(LocalizationText.TryFormat(error.Message, CampaignTitle), title: error.Title, onClosed: onFailed);
            Clear();
        }
    }

    /// <summary>
    /// A campaign that the master data does not hold gives an empty title.
    /// </summary>
    static string TitleOf(int campaignId) => MasterDataManager.Current.UrlSchemeCampaign.FirstOrDefault(campaignId)?.Title ?? "";

    static void TellOfUnreceived(int campaignId) =>
        ShowError(LocalizationText.Format("SerialPresentDialog-Unreceived-Message", TitleOf(campaignId)), TryingReceiveCodeErrorViewName);

    static void TellOfRegion(ApplicationRegion region) => ShowError(
        LocalizationText.Format("SerialPresentDialog-InvalidRegion-Message", region.ToRegionTypeText()),
        TryingReceiveCodeErrorViewName, LocalizationText.Get("SerialPresentDialog-InvalidRegion-Title"));

    /// <summary>
    /// With the default empty view name IsOwnDialog does not recognise the dialog, so new links are
    /// still looked at while it is open. TryingReceiveCodeErrorViewName makes OnReceivedUrl ignore
    /// them.
    /// </summary>
    static void ShowError(string message, string viewName = "", string? title = null, Action? onClosed = null) =>
        ViewDirector.Current.Push("CommonDialog", new CommonDialogProperties
        {
            ViewName = viewName,
            Title = title ?? LocalizationText.Get("ClaimGifts"),
            Message = message,
            Icon = "letter",
            BackButton = LocalizationText.Get("dialog_button_close"),
            OnClosed = onClosed,
            IsFrontTop = true,
        });

    /// <summary>
    /// The waiting link stays in deeplinkUrl while this is open, and Initialize takes it up when
    /// the title is ready again.
    /// </summary>
    static void PushBackToTitleConfirmDialog() => ViewDirector.Current.Push("CommonDialog", new CommonDialogProperties
    {
        ViewName = BackToTitleViewName,
        Title = LocalizationText.Get("dialog_title_confirm"),
        Message = LocalizationText.Get("SerialPresentDialog-ToTitle-Message"),
        Icon = "letter",
        BackButton = LocalizationText.Get("dialog_button_title"),
        BackButtonAction = BootstrapDirector.ResetApplication,
        IsDisableBgButton = true,
        IsFrontTop = true,
    });
}
