namespace Pellox.Common;

/// <summary>
/// Downloads sit out a broken connection for as long as it takes, often behind the curtain. This says so, offers a way out, and goes
/// when the connection is back.
/// </summary>
public sealed class StalledDownloadNotice : Component
{
    const int PatienceSeconds = 5;

    public Node notice = null!;
    public CommonPushButton quitButton = null!;

    int stalledSeconds;

    static bool IsStalled => Downloader.IsRunning
        && Downloader.All.Values.Any(static file => file.Error is not null)
        && Downloader.All.Values.All(static file => file.Progress == 0);

    protected override void OnCreated()
    {
        quitButton.OnClickUp.AddListener(BootstrapDirector.QuitApp);
        Timers.Every(1, Check, Clock.Unscaled).AddTo(this);
    }

    void Check()
    {
        stalledSeconds = IsStalled ? stalledSeconds + 1 : 0;
        notice.SetActive(stalledSeconds >= PatienceSeconds);
    }
}
