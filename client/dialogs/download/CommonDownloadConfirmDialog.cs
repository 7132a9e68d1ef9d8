namespace Pellox.Common;

/// <summary>The usual question before a download.</summary>
public sealed class CommonDownloadConfirmDialog : DownloadQuestion
{
    public Text dialogMessage = null!;

    public LayoutEvent OnClickDialogOk => Confirmed;
    public LayoutEvent OnClosedDialog => dialog.OnClosed;

    /// <summary>The key of a text whose one argument is the size.</summary>
    public void SetMessageLocalization(string localizationKey) => dialogMessage.SetLocalizationKey(localizationKey);

    public void Open(long downloadBytes, bool isHideBackButton, string? title = null)
    {
        ButtonParameters ok = new(ButtonType.Normal1);
        var parameters = new Parameters(title is "" ? null : title, isHideBackButton ? [ok] : [new(ButtonType.Back), ok]);
        Ask(dialogMessage, downloadBytes, isHideBackButton, parameters);
    }
}
