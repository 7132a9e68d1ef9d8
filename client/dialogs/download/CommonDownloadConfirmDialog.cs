namespace Pellox.Common;

/// <summary>Says how large a download is, and goes on only if the device has room for it.</summary>
public sealed class CommonDownloadConfirmDialog : Component
{
    public CommonUniqueDialog dialog = null!;
    public Text dialogMessage = null!;
    public CommonPushButton skipConfirmButton = null!;

    long downloadBytes;

    public LayoutEvent OnClickDialogOk { get; } = new();
    public LayoutEvent OnClosedDialog => dialog.OnClosed;

    /// <summary>The last answer was OK.</summary>
    public bool IsConfirmed { get; private set; }

    /// <summary>The key of a text whose one argument is the size.</summary>
    public void SetMessageLocalization(string localizationKey) => dialogMessage.SetLocalizationKey(localizationKey);

    public void Open(long downloadBytes, bool isHideBackButton, string? title = null)
    {
        (this.downloadBytes, IsConfirmed, dialog.IsDisableBgButton) = (downloadBytes, false, isHideBackButton);
        skipConfirmButton.SetStateOn(DlcUtility.IsSkipConfirmed);
        dialogMessage.Set(FileEntry.ReadableFormatSize(downloadBytes, 2));
        ButtonParameters ok = new(ButtonType.Normal1);
        dialog.Open(new Parameters(title is "" ? null : title, isHideBackButton ? [ok] : [new(ButtonType.Back), ok]));
    }

    protected override void OnCreated() => dialog.OnClickButton.AddListener(type =>
    {
        if (type == ButtonType.Normal1)
            OnClickOk();
    });

    void OnClickOk()
    {
        if (!DlcUtility.CheckAvailableSpace(downloadBytes))
            return;
        (DlcUtility.IsSkipConfirmed, IsConfirmed) = (skipConfirmButton.IsOn, true);
        dialog.Close();
        OnClickDialogOk.Invoke();
    }
}
