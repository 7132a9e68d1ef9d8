namespace Korvane.Common.GlobalMenu;

/// <summary>Counts down to a moment of the server's clock on the text of its object.</summary>
public sealed class Countdown : Component
{
    public Text text = null!;

    IDisposable? ticks;
    DateTimeOffset endAt;

    /// <param name="onEnd">Called once, when the moment has passed.</param>
    public void Start(DateTimeOffset endAt, Action onEnd)
    {
        Stop();
        this.endAt = endAt;
        ticks = Timers.Every(1, () =>
        {
            if (Node.ActiveInHierarchy)
                Show();
            if (ServerDateTime.Now <= endAt)
                return;
            Stop();
            onEnd();
        }, Clock.Unscaled).AddTo(this);
        Show();
    }

    public void Stop() => ticks?.Dispose();

    protected override void OnEnabled()
    {
        if (ticks.IsAlive())
            Show();
    }

    void Show()
    {
        var left = TimeSpan.FromSeconds(Math.Max(0, Math.Ceiling((endAt - ServerDateTime.Now).TotalSeconds)));
        text.SetLive(LiveFormat.Write("{0}:{1:00}:{2:00}", (int)left.TotalHours, left.Minutes, left.Seconds));
    }
}
