namespace Pellox.Town.Live.Gvg;

/// <summary>The time left until a moment of the server's clock. Its object is shown only until then.</summary>
public sealed class GvgCountdown : Component
{
    /// <summary>Its text takes the time span, and then the whole seconds.</summary>
    public Text timerText = null!;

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
        Tick();
    }

    public void Stop()
    {
        ticker?.Dispose();
        ticker = null;
        Node.SetActive(false);
    }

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
