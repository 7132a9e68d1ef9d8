namespace Korvane.Town.Live.GameEvent;

public static class EventClock
{
    /// <summary>Has a screen that is open catch up with each new minute: the hour opens and shuts doors, and brings tries back.</summary>
    public static void FollowClock(this ViewLayer layer, Action catchUp)
    {
        var shown = 0L;
        Timers.Every(1, () =>
        {
            var minute = ServerDateTime.Now.Ticks / TimeSpan.TicksPerMinute;
            if (minute == shown || layer.View is not { IsTopView: true } || !ViewDirector.Current.IsIdle)
                return;
            shown = minute;
            catchUp();
        }, Clock.Unscaled).AddTo(layer);
    }
}
