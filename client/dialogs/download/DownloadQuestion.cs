namespace Pellox.Common;

/// <summary>A window that says how large a download is, and takes yes for an answer only if the device has room for it.</summary>
public abstract class DownloadQuestion : Component
{
    public CommonUniqueDialog dialog = null!;
    public CommonPushButton skipConfirmButton = null!;

    long downloadBytes;

    /// <summary>The last answer was yes.</summary>
    public bool IsConfirmed { get; private set; }

    protected LayoutEvent Confirmed { get; } = new();
    protected virtual ButtonType ConfirmingButton => ButtonType.Normal1;

    protected void Ask(Text message, long bytes, bool mustBeAnswered, Parameters? parameters = null)
    {
        (downloadBytes, IsConfirmed, dialog.IsDisableBgButton) = (bytes, false, mustBeAnswered);
        skipConfirmButton.SetStateOn(DlcUtility.IsSkipConfirmed);
        message.Set(FileEntry.ReadableFormatSize(bytes, 2));
        dialog.Open(parameters);
    }

    protected override void OnCreated() => dialog.OnClickButton.AddListener(OnAnswer);

    void OnAnswer(ButtonType type)
    {
        if (type != ConfirmingButton || !DlcUtility.CheckAvailableSpace(downloadBytes))
            return;
        (DlcUtility.IsSkipConfirmed, IsConfirmed) = (skipConfirmButton.IsOn, true);
        dialog.Close();
        Confirmed.Invoke();
    }
}
