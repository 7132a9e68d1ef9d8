/*
 * Lets the player enter an account's id and password and, once the server accepts them, drops what
 * this device had saved and restarts the game. Complaint judges both fields and names the first
 * flaw, the id's before the password's. It drives the button's colour, the toast after an edit and
 * the last check in Request. A refused request is left to the supervisor of failures, since no
 * error callback is given.
 */
using Korvane.Tutorial;

namespace Pellox.Title;

/// <summary>Joins this device to an account by its id and password, and starts again as that account.</summary>
public sealed class TitleAddDeviceDialogLayer : ViewLayer
{
    public CommonUniqueDialog dialog = null!;
    public TextField idField = null!;
    public TextField passwordField = null!;
    public CommonPushButton requestButton = null!;

    /// <summary>The key of what is wrong with the entries, if anything is.</summary>
    string? Complaint => TransferPassword.FlawOf(passwordField.Value) switch
    {
        _ when !HasNonLetter(idField.Value) => "TitleAddDeviceDialogLayer-InScripts01",
        PasswordFlaw.TooShort => "TitleAddDeviceDialogLayer-InScripts02",
        PasswordFlaw.LettersOnly => "TitleAddDeviceDialogLayer-InScripts03",
        PasswordFlaw.DigitsOnly => "TitleAddDeviceDialogLayer-InScripts04",
        _ => null,
    };

    protected override void InitializeOnce()
    {
        foreach (var field in new[] { idField, passwordField })
        {
            field.ValueChanged.AddListener(() => requestButton.SetColor(Complaint is null));
            field.ValueChanged.AddListener(this.HideToast);
            field.EditEnded.AddListener(() => Complain(field));
        }
        // Both fields start empty and no change has been reported yet, so the first colour is set
        // by hand.
        requestButton.SetColor(false);
        requestButton.OnClickUp.AddListener(Request);
        dialog.OnClosed.AddListener(() => CloseView());
    }

    protected override void OnLayerAppearOnce() => dialog.Open();

    /// <summary>
    /// All is true of an empty text, so "" fails like "abc", while "abc1" passes.
    /// </summary>
    static bool HasNonLetter(string text) => !text.All(char.IsAsciiLetter);

    // A password that has not been begun is no mistake yet.
    void Complain(TextField edited)
    {
        // With the id "abc1" and no password, leaving the id field shows nothing; with "abc" the
        // id's own flaw is shown.
        var isPasswordStillToCome = passwordField.Value is "" && HasNonLetter(idField.Value);
        if (edited.Value is not "" && !isPasswordStillToCome && Complaint is { } key)
            this.ShowLocalizedToast(key);
    }

    /// <summary>
    /// The button's colour is no barrier here, so the entries are checked again, this time without
    /// the leniency that Complain has for an empty password.
    /// </summary>
    void Request()
    {
        if (Complaint is { } key)
            this.ShowLocalizedToast(key);
        else
            this.Send(new IdpwAddDeviceRequest(idField.Value, passwordField.Value), _ => OnAdded());
    }

    static void OnAdded()
    {
        PlayerEntity.PlayerPasswordRegistered = 1;
        TutorialManager.Current.ClearProgressInformation();
        PlayerPrefsDelete.ClearSaveAccountData();
        WorldSettings.ClearSavedWorldId();
        // Saved before the dialog opens, because the restart waits until the player closes it.
        Settings.Save();
        ViewDirector.Push("CommonDialog", new CommonDialogProperties
        {
            Title = LocalizationText.Get("TitleAddDeviceDialogLayer-InScripts05"),
            Message = LocalizationText.Get("TitleAddDeviceDialogLayer-InScripts06"),
            Icon = "suitcase",
            BackButton = LocalizationText.Get("dialog_button_close"),
            OnClosed = BootstrapDirector.ResetApplication,
        });
    }
}
