/*
 * Builds the dialogs through which a failure reaches the player and keeps the current one in front
 * until it is answered. The openers fill in the properties and hand them to Open, those without a
 * way back into the game going through OpenDeadEnd first; maintenance has its own view and goes
 * straight to Insist. Insist runs KeepOnTop in the handling slot, which pushes the view again
 * whenever another takes its place. HasErrorHandling is raised on the way and holds off further
 * failures in OnUpdate until a button's action reaches Clear or Retry.
 */
namespace Pellox.Common;

// All of these lie above the curtain and the tap blocker, and take input while it is switched off for everything else.
public sealed partial class AppTasksSupervisor
{
    /// <summary>For when not even the title can be reached.</summary>
    public void OpenQuitAppDialog() => OpenDeadEnd(new CommonDialogProperties
    {
        Title = TextOf("quit.title"),
        Message = TextOf("quit.message"),
        Icon = "lampout",
        AlertButton = TextOf("quit.button"),
        AlertButtonAction = BootstrapDirector.QuitApp,
    }.NameFullDisk());

    /// <summary>
    /// The store and inquiry buttons only open a page and do not call Clear, so the failure stays
    /// in hand and KeepOnTop brings the dialog back if it has left the top.
    /// </summary>
    public void OpenForceUpdateAppDialog() => OpenDeadEnd(new()
    {
        Title = TextOf("update.title"),
        Message = TextOf("update.message"),
        Icon = "crate",
        BackButton = TextOf("quit.button"),
        BackButtonAction = Reboot,
        SecondaryButton = TextOf("account.inquiries"),
        SecondaryButtonAction = OpenContactForm,
        AlertButton = TextOf("update.store"),
        AlertButtonAction = () => Browser.OpenUrl(Environment.StoreUrl),
    });

    /// <param name="message">If empty, it says that something unknown went wrong.</param>
    /// <param name="errorCode">Shown in small letters, for whoever is asked for help.</param>
    public void OpenBackTitleDialog(string message, string? errorCode = null, string title = "")
    {
        // The shield is looked up at the moment of failure and passed over where there is none.
        ComponentLocator.GetOrNull<PurchasingShield>()?.SetActive(false);
        Open(new()
        {
            Title = title is "" ? TextOf("dialog_title_error") : title,
            Message = message is "" ? LocalizationText.Format("dialog_message_unknown_error", errorCode) : message,
            SubTitle = ForSupport(errorCode),
            Icon = "lampout",
            AlertButton = TextOf("dialog_button_title"),
            AlertButtonAction = Reboot,
            IsLockOpened = true,
        });
        // The one button here is Reboot, so the regular requests are paused instead of running on
        // behind a dialog that leads only to the title.
        Broker.Default.Publish(new ToggleRegularlyApiRequest(IsPause: true));
    }

    public void OpenMaintenanceDialog(ErrorData? errorData = null)
    {
        ComponentLocator.GetOrNull<PurchasingShield>()?.SetActive(false);
        // Without a row NameType is null, which equals no member, so WorldId becomes 0; only this
        // one error passes on the current world's id.
        var isOneWorld = errorData?.NameType == ErrorNameType.KorvaneMaintenanceWorldMaintenanceError;
        // This path does not go through Open, so it has to raise the flag itself, or OnUpdate
        // would take up the next failure while the dialog is showing.
        HasErrorHandling = true;
        Broker.Default.Publish(new ToggleRegularlyApiRequest(IsPause: true));
        UncoverBackdrop();
        Insist("CommonMaintenanceDialog", new MaintenanceProperties
        {
            WorldId = isOneWorld ? WorldSettings.CurrentWorldId : 0,
            FinishCallback = Reboot,
        });
    }

    /// <summary>
    /// The cause is shown as given, without the player's number that ForSupport would add.
    /// </summary>
    internal void OpenRebootDialog(string message, string? cause = null) => Open(new()
    {
        Title = TextOf("dialog_title_error"),
        Message = message,
        SubTitle = cause,
        Icon = "lampout",
        AlertButton = TextOf("dialog_button_reboot"),
        AlertButtonAction = Reboot,
        IsLockOpened = true,
    });

    internal void OpenBannedDialog() => OpenDeadEnd(new()
    {
        Title = TextOf("account.banned.title"),
        Message = TextOf("account.banned"),
        Icon = "lock",
        BackButton = TextOf("quit.button"),
        BackButtonAction = BootstrapDirector.QuitApp,
        PrimaryButton = TextOf("account.inquiries"),
        PrimaryButtonAction = OpenContactForm,
    });

    /// <summary>Offers to forget the account, so that the next start is a first one.</summary>
    internal void OpenLostAccountDialog(string titleKey, string messageKey) => OpenDeadEnd(new()
    {
        Title = TextOf(titleKey),
        Message = $"{TextOf(messageKey)}\n{TextOf("account.anew")}",
        Icon = "key",
        BackButton = TextOf("quit.button"),
        BackButtonAction = BootstrapDirector.QuitApp,
        SecondaryButton = TextOf("DeletePlayerAbortTask-Initialize"),
        SecondaryButtonAction = () =>
        {
            // Quitting comes last, since nothing after it can be relied on to run, and keys left
            // behind would bring the old account back at the next start.
            AppService.DeleteKeys();
            PlayerPrefsDelete.DeleteAll();
            BootstrapDirector.QuitApp();
        },
    });

    /// <summary>
    /// The wording stands here as literals, so it does not depend on the text tables. The reason is
    /// escaped so that markup in it appears as plain characters. The button says Exit but runs
    /// Reboot.
    /// </summary>
    internal void OpenBrokenGameDataDialog(string reason) => OpenDeadEnd(new CommonDialogProperties
    {
        Title = "ERROR MasterData",
        Message = $"Failed to read MasterData.\n\n{RichText.Escape(reason)}",
        AlertButton = "Exit",
        AlertButtonAction = Reboot,
    }.NameFullDisk());

    /// <summary>
    /// HandleServerError comes here while retryCount is below RetryMaxCount, so after 0 or 1
    /// retries but not after 2, unless the disk is full. A ServerError counts as answered, a
    /// ParseError does not, and the texts differ accordingly.
    /// </summary>
    void OpenRetryDialog(string errorInfo, bool hasAnswered) => Open(WithRetry(new CommonDialogProperties
    {
        Title = TextOf(hasAnswered ? "server.trouble.title" : "dialog_title_api_error"),
        Message = TextOf(hasAnswered ? "server.trouble" : "dialog_message_connection_error"),
        SubTitle = ForSupport(errorInfo),
        Icon = "lampout",
        BackButton = TextOf("dialog_button_title"),
        BackButtonAction = Reboot,
    }.NameFullDisk()));

    void OpenLogicTypeDialog(ErrorData error)
    {
        var dialog = new CommonDialogProperties
        {
            Title = error.Title is "" ? TextOf("dialog_title_error") : error.Title,
            // Where the player finds a file that a text speaks of.
            Message = error.Message.Replace("{folder}", RichText.Escape(DataFolder.Root), StringComparison.Ordinal),
            IsRefresh = error.Logic == ErrorLogicType.BackAndRefresh,
        };
        switch (error.Logic)
        {
            // Open compares the action with DoBack, so in this method only this case leaves the
            // background button enabled.
            case ErrorLogicType.Back or ErrorLogicType.BackAndRefresh:
                (dialog.BackButton, dialog.BackButtonAction) = (TextOf("dialog_button_back"), DoBack);
                break;
            case ErrorLogicType.Retry:
                // WithRetry changes the object it is given, so its result can be dropped here.
                WithRetry(dialog);
                break;
            case ErrorLogicType.Home or ErrorLogicType.HomeAndLeaveGuild:
                Action goHome = error.Logic == ErrorLogicType.Home ? GoHomeFast : GoHomeAndLeaveGuild;
                // The move closes the dialog together with all below it; were it to close itself too, the home would go as well.
                (dialog.PrimaryButton, dialog.PrimaryButtonAction) = (TextOf("dialog_button_home"), goHome);
                // This is the test by which GoHomeFast decides whether it may pop the views. Where
                // there is no home nothing is popped, so the dialog is left to close itself.
                dialog.IsLockOpened = ViewDirector.Current.HomeViewName is not null;
                break;
            // Any other logic leads to the title. That method opens a dialog of its own, and the
            // return keeps the half-filled one from being opened over it.
            default:
                OpenBackTitleDialog(error.Message, title: dialog.Title);
                return;
        }
        Open(dialog);
    }

    CommonDialogProperties WithRetry(CommonDialogProperties dialog)
    {
        // KeepOnTop recognises a retry dialog by this name and marks its view as an interruption.
        dialog.ViewName = RetryDialogViewName;
        dialog.PrimaryButton = TextOf("dialog_button_retry");
        // The top view is read at the press, when it is the dialog itself, whose leaving Retry
        // waits for; read earlier, it would be the screen below. Retry uses the slot that
        // KeepOnTop ran in, for a KeepOnTop still running would push the dialog again as soon as
        // it left.
        dialog.PrimaryButtonAction = () => handling.Start(this, Retry(ViewDirector.Current.TopView));
        return dialog;
    }

    /// <summary>
    /// The backdrop is uncovered before the dialog is pushed, as these dialogs may be needed while
    /// the screen is still covered.
    /// </summary>
    void OpenDeadEnd(CommonDialogProperties dialog)
    {
        (dialog.IsLockOpened, dialog.UseBuiltinTitleText) = (true, true);
        UncoverBackdrop();
        Open(dialog);
    }

    void Open(CommonDialogProperties dialog)
    {
        // The back key must not lead out of the game by mistake.
        (dialog.IsDisableBgButton, dialog.SortingLayerName) = (dialog.BackButtonAction != DoBack, nameof(SortingLayer.ErrorAndMaintenance));
        // Raised before the view is pushed, so OnUpdate starts on no other failure in the
        // meantime.
        HasErrorHandling = true;
        Insist("CommonDialog", dialog);
    }

    void Insist(string viewName, Properties properties)
    {
        CommonPushButton.CancelPress();
        handling.Start(this, KeepOnTop(viewName, properties));
    }

    // Nothing goes on until the dialog is answered, so it comes again if a view that was already on its way covers or replaces it.
    static IEnumerator KeepOnTop(string viewName, Properties properties)
    {
        // The loop has no end of its own: Clear, the reboot message or a retry stops it from
        // outside. Each pass makes a new view from the same properties.
        while (true)
        {
            var view = ViewDirector.Current.CreateView(viewName);
            view.Properties = properties;
            (view as BaseView)?.IsInterruption = properties is CommonDialogProperties { ViewName: RetryDialogViewName };
            ViewDirector.Current.Push(view);
            // The push gets a frame to begin; otherwise the wait below could still find the old
            // view on top of an idle director and push a second dialog.
            yield return null;
            yield return Wait.Until(() =>
                ViewDirector.Current is { IsIdle: true, IsBlockTransition: false } && ViewDirector.Current.TopView != view);
            (view as BaseView)?.GetLayerComponentOrNull<ViewLayer>()?.CloseViewWhenOnTop();
        }
    }

    static void UncoverBackdrop()
    {
        Broker.Default.Publish(new BootDarkBgActive(true));
        var overlay = ComponentLocator.GetOrNull<CommonOverlayObjects>();
        overlay?.ManualRising();
        overlay?.HideIndicatorOnly(isForce: true);
    }

    // A picture of the dialog then tells whoever is asked for help both what went wrong and for whom.
    static string? ForSupport(string? code) => string.IsNullOrEmpty(code) || string.IsNullOrEmpty(PlayerEntity.PlayerShortId)
        ? code
        : $"{code} · {TextOf("title.number")} {PlayerEntity.PlayerShortId}";

    static void OpenContactForm() => Browser.OpenUrl(PlayerEntity.GetPlayerContactInfo(isDeletePlayerTo: false));

    static string TextOf(string key) => LocalizationText.Get(key);
}
