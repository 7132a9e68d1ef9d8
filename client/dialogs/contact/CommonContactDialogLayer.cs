/*
 * Opens the support page and walks the player through two ways of ending an account. Both start
 * with a question whose confirmed answer comes back through OnFinishResumeAnimationFrom and leads
 * to a second one with a tick box. Resetting then goes straight to Forget, while deletion asks a
 * third time and goes through Delete first. Both paths end in Forget, which clears the device and
 * shows a notice that leads back to the start of the application.
 */
namespace Korvane.Common;

/// <summary>The way to support, and to the end of an account: deleted on the server, or only forgotten on this device.</summary>
public sealed class CommonContactDialogLayer : ViewLayer
{
    public const string DeletionAccountDialog1 = nameof(DeletionAccountDialog1);
    public const string DeletionAccountDialog2 = nameof(DeletionAccountDialog2);
    public const string ResetAccountDialog1 = nameof(ResetAccountDialog1);
    public const string ResetAccountDialog2 = nameof(ResetAccountDialog2);

    const string DeletionTitle = "DeletionAccount-TermsDialogTitle";
    const string ResetTitle = "ResetPlayer-Confirm-Title";

    public CommonUniqueDialog dialog = null!;
    public CommonPushButton contactButton = null!;
    public CommonPushButton deletePlayerButton = null!;
    public CommonPushButton resetPlayerButton = null!;

    protected override void InitializeOnce()
    {
        contactButton.OnClickUp.AddListener(() => Browser.OpenUrl(PlayerEntity.GetPlayerContactInfo(isDeletePlayerTo: false)));
        deletePlayerButton.OnClickUp.AddListener(() => Ask(DeletionAccountDialog1, DeletionTitle, "DeletionAccount-FirstConfirmMessage"));
        resetPlayerButton.OnClickUp.AddListener(() => Ask(ResetAccountDialog1, ResetTitle, "ResetPlayer-FirstConfirm-Message"));
        this.OpenUntilClosed(dialog);
    }

    /// <summary>
    /// Only the two first questions are handled here, told apart by the ViewName that Ask gave
    /// them. The second questions match no case, because their consequence runs through
    /// DoubleCheckButtonAction instead; cancelling matches nothing either and leaves the player on
    /// this dialog.
    /// </summary>
    protected override void OnFinishResumeAnimationFrom(string? viewName, Properties? properties)
    {
        switch (properties as PopTermsDialogProperties)
        {
            case { ViewName: DeletionAccountDialog1, ClickButtonType: ViewButtonType.Primary }:
                Ask(DeletionAccountDialog2, DeletionTitle, "DeletionAccount-SecondConfirmMessage", AskALastTime);
                break;
            case { ViewName: ResetAccountDialog1, ClickButtonType: ViewButtonType.Primary }:
                Ask(ResetAccountDialog2, ResetTitle, "ResetPlayer-SecondConfirm-Message",
                    () => Forget("ResetPlayer-Completed-Title", "ResetPlayer-Completed-Message"));
                break;
        }
    }

    /// <param name="onTicked">With it, the text must be read to its end and a box ticked.</param>
    static void Ask(string tag, string titleKey, string bodyKey, Action? onTicked = null) =>
        ViewDirector.Push("CommonTerms", new TermsProperties
        {
            ViewName = tag,
            DialogTitleLocalization = titleKey,
            Body = LocalizationText.Get(bodyKey),
            Buttons = [ButtonType.Back.Labelled("dialog_button_cancel"), ButtonType.Normal1.Labelled("dialog_button_ok")],
            EnableMessageAlignmentCenter = tag == ResetAccountDialog2,
            IsEnabledCheckBoxButton = onTicked is not null,
            CheckBoxText = LocalizationText.Get("TermsDialog-CheckBoxText"),
            DoubleCheckButtonAction = onTicked,
        });

    /// <summary>
    /// Reached from the tick-box question of the deletion path only. Delete hangs on the primary
    /// button, so leaving by the other one changes nothing.
    /// </summary>
    void AskALastTime() => ViewDirector.Push("CommonDialog", new CommonDialogProperties
    {
        Title = LocalizationText.Get(DeletionTitle),
        Message = LocalizationText.Get("DeletionAccount-LastConfirmMessage"),
        Icon = "lampout",
        IsLockOpened = true,
        PrimaryButton = LocalizationText.Get("dialog_button_ok"),
        ReverseBackButton = LocalizationText.Get("dialog_button_cancel"),
        PrimaryButtonAction = Delete,
    });

    /// <summary>
    /// When a request is sent, Forget waits for its answer, because the wipe removes the keys from
    /// the device.
    /// </summary>
    void Delete()
    {
        if (PlayerEntity.PlayerId is "")
            Done();
        else
            this.Send(new PlayerUnsignedDeleteRequestRequest(), _ => Done());

        static void Done() => Forget("DeletionAccount-DoneDialogTitle", "DeletionAccount-Done");
    }

    static void Forget(string titleKey, string messageKey)
    {
        // Without credentials no answer could be read, so nothing may ask in the background any more.
        Broker.Default.Publish(new ToggleRegularlyApiRequest(IsPause: true));
        // Wiping comes before the notice is shown, so the data is gone even if the player quits
        // the application without pressing the button.
        Wipe();
        ViewDirector.Push("CommonDialog", new CommonDialogProperties
        {
            Title = LocalizationText.Get(titleKey),
            Message = LocalizationText.Get(messageKey),
            BackButton = LocalizationText.Get("BackToTitle-Title"),
            BackButtonAction = () =>
            {
                // The Town is still open behind the notice, and may have stored something since.
                Wipe();
                BootstrapDirector.ResetApplication();
            },
            OnOpened = () => ComponentLocator.Get<TapBlocker>().Clear(),
            IsLockOpened = true,
            IsDisableBgButton = true,
        });
    }

    /// <summary>
    /// Runs twice on the way out, once before the notice and once on leaving it, so it has to stay
    /// harmless when repeated.
    /// </summary>
    static void Wipe()
    {
        // Read before the deletion and put back after it, so that language and region outlive the
        // wipe. Forget looks up the words of its notice after this, and they should come in the
        // language the player was using.
        var (language, region) = Locale.Current;
        AppService.DeleteKeys();
        PlayerPrefsDelete.DeleteAll();
        Locale.ChangeRegion(region);
        Locale.ChangeLanguage(language);
    }
}
