namespace Pellox.Town.Live.Gvg;

/// <summary>The time left until a moment of the server's clock. Its object is shown only until then.</summary>
public sealed class GvgCountdown : Component
{
    /// <summary>Its text takes the time span, and then the whole seconds.</summary>
    public Text timerText = null!;

    readonly SerialDisposable ending = new();
    IDisposable? ticker;
    DateTimeOffset endAt;
    Action? onEnd;

    public bool IsRunning => ticker is not null;

    /// <param name="onEnd">Called at once for a moment that has passed.</param>
    public void Setup(DateTimeOffset endAt, Action? onEnd = null)
    {
        Stop();
        (this.endAt, this.onEnd) = (endAt, onEnd);
        Node.SetActive(true);
        ticker = Timers.Every(1, Tick, Clock.Unscaled).AddTo(this);
        // The seconds are counted from now, and the moment mostly lies between two of them.
        ending.Disposable = ServerTimer.At(endAt, Tick);
        Tick();
    }

    public void Stop()
    {
        ticker?.Dispose();
        ticker = null;
        ending.Disposable = null;
        Node.SetActive(false);
    }

    protected override void OnDestroyed() => ending.Dispose();

    void Tick()
    {
        var left = endAt - ServerDateTime.Now;
        if (left > TimeSpan.Zero)
        {
            timerText.FormatLive(left, (int)left.TotalSeconds);
            return;
        }
        Stop();
        onEnd?.Invoke();
    }
}
