/*
 * Opens the confirm dialog with the byte count and the back button flag from its properties, and
 * closes the view with the answer in PopTutorialDownloadConfirmProperties.
 */
namespace Korvane.Tutorial;

public sealed class TutorialDownloadConfirmProperties : Properties
{
    public long DownloadBytes { get => Get<long>("DownloadBytesKey"); set => Set("DownloadBytesKey", value); }
    public bool IsHideBackButton { get => Get<bool>("IsHideBackButtonKey"); set => Set("IsHideBackButtonKey", value); }
}

public sealed class PopTutorialDownloadConfirmProperties : Properties
{
    public bool IsClickOk { get; init; }
}

/// <summary>Asks before the first day's own content is fetched.</summary>
public sealed class TutorialDownloadConfirmDialogLayer : ViewLayer<TutorialDownloadConfirmProperties>
{
    public CommonDownloadConfirmDialog dialog = null!;

    protected override void OnLayerAppearOnce()
    {
        // IsConfirmed is read inside the listener, so it is the answer as it stands at closing,
        // not at opening.
        dialog.OnClosedDialog.AddListener(() => CloseView(new PopTutorialDownloadConfirmProperties { IsClickOk = dialog.IsConfirmed }));
        dialog.Open(Properties.DownloadBytes, Properties.IsHideBackButton);
    }
}
