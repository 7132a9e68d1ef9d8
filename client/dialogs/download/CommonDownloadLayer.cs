/*
 * Takes the player from the question through the progress display to the closing of the view. A
 * batch that needs no question begins at once; otherwise the closing of the dialog decides between
 * Begin and leaving. Progress from the base class moves bar, text and lamp together, and a timer
 * brings in the characters if the fetch takes long enough. Success and giving up both end in
 * Leave, where IsCompleted tells them apart.
 */
using Pellox.SceneLoaders;

namespace Pellox.Common;

/// <summary>Asks before a large download, then shows its progress while somebody from the town keeps the player company.</summary>
public class CommonDownloadLayer : CommonDownloadBaseLayer
{
    const float Megabyte = 1024 * 1024;

    public CommonDownloadConfirmDialog dialog = null!;
    public Node waitingRoom = null!;
    public DownloadBar downloadBar = null!;
    public Text amountText = null!;
    public Node lamp = null!;
    public WhosWho whosWho = null!;
    public float afterFinishWaitTime = 0.5f;

    /// <summary>What is fetched sooner than this needs no company, which would only flash by.</summary>
    public float companyAfterSeconds = 0.4f;

    protected override void OnLayerAppearOnce()
    {
        if (DlcUtility.IsSkipDownloadConfirm(Batch.TotalBytes))
        {
            Begin();
            return;
        }
        var question = Properties.As<CommonDownloadProperties>();
        if (question.ConfirmDialogMessageLocalization is { Length: > 0 } messageKey)
            dialog.SetMessageLocalization(messageKey);
        // The dialog sets IsConfirmed before it closes, so any other way of closing reads as a no.
        dialog.OnClosedDialog.AddListener(() =>
        {
            if (dialog.IsConfirmed)
                Begin();
            else
                CloseView(Properties);
        });
        dialog.Open(Batch.TotalBytes, question.IsHideBackButton, LocalizationText.Get(question.ConfirmDialogTitleLocalization));
    }

    protected override void OnRenderUpdate() => Show(Batch.Progress);

    protected override void OnFinishDownload()
    {
        // KeepCompany and Leave both read this, so it is set before either can run again.
        Properties.IsCompleted = true;
        // The last callback may have come before the last bytes, and an empty batch reports 0, so
        // the full bar is set here.
        Show(1);
        downloadBar.SetDownloadState(isComplete: true);
        RoutineRunner.Run(Leave(), this);
    }

    protected override void OnGiveUpDownload() => RoutineRunner.Run(Leave(), this);

    protected virtual void Begin()
    {
        StartDownload();
        // A retry goes through StartDownload and not through here, so it sets no second timer.
        Timers.After(companyAfterSeconds, KeepCompany, Clock.Unscaled).AddTo(this);
    }

    void KeepCompany()
    {
        if (Properties.IsCompleted)
            return;
        waitingRoom.SetActive(true);
        whosWho.Begin(TitleLoader.StartCharacterId);
    }

    void Show(float progress)
    {
        downloadBar.UpdateProgress(progress);
        // A quarter of 40 MB gives 10 and 40; the lamp moves a quarter of the bar's width.
        amountText.Format(progress * Batch.TotalBytes / Megabyte, Batch.TotalBytes / Megabyte);
        lamp.Rect.Offset = new(progress * downloadBar.progressBar.Node.Rect.Size.X, 0);
    }

    IEnumerator Leave()
    {
        yield return Wait.Seconds(afterFinishWaitTime, Clock.Unscaled);
        yield return Wait.Until(() => View!.IsTopView && ViewDirector.IsIdle);
        if (Properties.IsCompleted)
            Broker.Default.Publish(new DownloadFinishMessage());
        CloseView(Properties);
    }
}
