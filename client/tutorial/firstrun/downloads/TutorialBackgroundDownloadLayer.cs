namespace Korvane.Tutorial;

/// <summary>Fetches ahead while the first day begins. What it cannot get, the screens ask for again when they need it.</summary>
public sealed class TutorialBackgroundDownloadLayer : ViewLayer
{
    public BackgroundDownloadAnimation downloadAnimation = null!;

    /// <summary>Something to look at for whoever has been quicker than the download.</summary>
    public Node waitingRoom = null!;

    protected override void InitializeOnce()
    {
        Broker.Default.Subscribe<ActiveDownloadBackgroundImage>(message => waitingRoom.SetActive(message.IsActive)).AddTo(this);
        Broker.Default.Subscribe<StartBackgroundDownloadMessage>(message => RoutineRunner.Run(Download(message.RequiredTimingType), this))
            .AddTo(this);
    }

    IEnumerator Download(DlcRequiredTimingType timing)
    {
        var batch = new DownloadBatch(DlcUtility.CheckDlc(timing).Files);
        downloadAnimation.Node.SetActive(true);
        downloadAnimation.SetProgress(0);
        yield return batch.Run(() => downloadAnimation.SetProgress(batch.Progress));

        downloadAnimation.Node.SetActive(false);
        Broker.Default.Publish(new FinishBackgroundDownloadMessage());
    }
}
