/*
 * Shows the player's ID and registers a password for it in two requests. Opening also asks the
 * server for the existing connections, which can clear an outdated local flag. Request either
 * reports that a password exists, names the flaw in the typed one, or starts Register, then
 * Connect, then Conclude. Conclude pushes a notice, and returning from that notice closes this
 * dialog. PlayerPasswordRegistered is the shared state that Refresh turns into the look of the
 * screen.
 */
namespace Pellox.Common;

/// <summary>Sets the password with which another device can join this account. With one set, it is in the state "registered".</summary>
public sealed class CommonIdPasswordRegisterDialogLayer : ViewLayer
{
    const string NoticeName = "CommonIdPasswordRegisterDialog";

    public CommonUniqueDialog dialog = null!;
    public Text idValue = null!;
    public CommonPushButton idCopyButton = null!;
    public TextField passwordField = null!;
    public CommonPushButton unveiledPassButton = null!;
    public CommonPushButton requestButton = null!;

    static bool IsRegisteredPassword => PlayerEntity.PlayerPasswordRegistered > 0;

    /// <summary>
    /// The toast key for the current text, or null if it will do: "abc123" is too short, "abcdefgh"
    /// has only letters, "12345678" only digits, and "abcd1234" passes. It is worked out anew on
    /// each read.
    /// </summary>
    string? Complaint => TransferPassword.FlawOf(passwordField.Value) switch
    {
        PasswordFlaw.TooShort => "CommonIdPasswordRegisterDialogLayer-InScripts02",
        PasswordFlaw.LettersOnly => "CommonIdPasswordRegisterDialogLayer-InScripts03",
        PasswordFlaw.DigitsOnly => "CommonIdPasswordRegisterDialogLayer-InScripts04",
        _ => null,
    };

    protected override void InitializeOnce()
    {
        idValue.Value = PlayerEntity.PlayerShortId;
        idCopyButton.OnClickUp.AddListener(CopyId);
        passwordField.ValueChanged.AddListener(Refresh);
        passwordField.ValueChanged.AddListener(this.HideToast);
        passwordField.EditEnded.AddListener(Complain);
        unveiledPassButton.OnClickUp.AddListener(ToggleVeil);
        dialog.OnClickButton.Where(type => type == ButtonType.Normal1).Subscribe(_ => Request()).AddTo(this);
        dialog.OnClosed.AddListener(() => CloseView());
        Refresh();
    }

    protected override void OnLayerAppearOnce()
    {
        dialog.Open();
        this.Send(IdpwConnectListRequest.ForThisDevice(), OnConnectList);
    }

    protected override void OnLayerResumeFrom(string viewName, Properties? properties)
    {
        // The tag singles out the notice from Conclude; coming back from another dialog leaves
        // this one open.
        if (properties is PopCommonDialogProperties { ViewName: NoticeName })
            dialog.Close();
    }

    void OnConnectList(IdpwConnectListResponse response)
    {
        // This only clears the flag when no platform name contains "idpw", in that exact case. A
        // match leaves the flag as it was.
        if (!response.connects.Any(connect => connect.platform.Contains("idpw", StringComparison.Ordinal)))
            PlayerEntity.PlayerPasswordRegistered = 0;
        Refresh();
    }

    void Refresh()
    {
        Node.SetState("registered", IsRegisteredPassword);
        // With a password registered, the field no longer matters, as a press then only brings up
        // the notice. The colour does not replace the checks in Request.
        requestButton.SetColor(IsRegisteredPassword || Complaint is null);
    }

    void Complain()
    {
        // An empty field draws no toast when editing ends, although it counts as too short and
        // Request does complain about it.
        if (passwordField.Value is not "" && Complaint is { } key)
            this.ShowLocalizedToast(key);
    }

    void ToggleVeil()
    {
        passwordField.IsUnveiled = !passwordField.IsUnveiled;
        unveiledPassButton.SetStateOn(passwordField.IsUnveiled);
    }

    void CopyId()
    {
        Device.Current.Clipboard = PlayerEntity.PlayerShortId;
        this.ShowLocalizedToast("CommonIdPasswordRegisterDialogLayer-InScripts01");
    }

    /// <summary>
    /// The order matters: a registered account gets its notice whatever the field contains, and no
    /// new password is sent.
    /// </summary>
    void Request()
    {
        if (IsRegisteredPassword)
            Conclude("CommonIdPasswordRegisterDialogLayer-InScripts07", "CommonIdPasswordRegisterDialogLayer-InScripts08");
        else if (Complaint is { } key)
            this.ShowLocalizedToast(key);
        else
            Register(passwordField.Value);
    }

    /// <summary>
    /// Connect waits for the response to the registration, and is given the same password.
    /// </summary>
    static void Register(string password) =>
        new IdpwRegisterRequest(password).ToTask().OnResponse(_ => Connect(password)).AddToTaskQueue();

    static void Connect(string password) => new IdpwConnectRequest(password).ToTask().OnResponse(_ =>
    {
        // Set only after the second response, so a failure in either request leaves the account
        // shown as unregistered.
        PlayerEntity.PlayerPasswordRegistered = 1;
        Settings.Save();
        Conclude("CommonIdPasswordRegisterDialogLayer-InScripts05", "CommonIdPasswordRegisterDialogLayer-InScripts06");
    }).AddToTaskQueue();

    // Each world has the errand, so it is also reported for a password that was set in another.
    static void Conclude(string titleKey, string messageKey)
    {
        ViewDirector.Push("CommonDialog", new CommonDialogProperties
        {
            ViewName = NoticeName,
            Title = LocalizationText.Get(titleKey),
            Message = LocalizationText.Get(messageKey),
            Icon = "suitcase",
            BackButton = LocalizationText.Get("dialog_button_close"),
        });
        new MissionAchieveSetPasIdpwRequest().ToTask().AddToTaskQueue();
    }
}
