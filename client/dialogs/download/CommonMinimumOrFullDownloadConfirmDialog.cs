namespace Pellox.Common;

/// <summary>Offers the least that must be downloaded. Its other answers are the screen's to hear, from the window itself.</summary>
public sealed class CommonMinimumOrFullDownloadConfirmDialog : DownloadQuestion
{
    public Text message = null!;
    public ButtonType minimumDownloadButtonType = ButtonType.Normal1;

    public LayoutEvent OnSelectDownload => Confirmed;
    public LayoutEvent OnClosed => dialog.OnClosed;

    protected override ButtonType ConfirmingButton => minimumDownloadButtonType;

    public void Open(long minimumDownloadBytes, bool isDisableBgButton) => Ask(message, minimumDownloadBytes, isDisableBgButton);
}
