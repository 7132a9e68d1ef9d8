namespace Korvane;

public static class ServerTimer
{
    const double LookSeconds = 0.25;

    /// <summary>Acts once, when the server's clock has reached the moment, whatever the game's speed.</summary>
    public static IDisposable At(DateTimeOffset moment, Action act)
    {
        IDisposable? timer = null;
        return timer = Timers.Every(LookSeconds, () =>
        {
            if (ServerDateTime.Now < moment)
                return;
            timer!.Dispose();
            act();
        }, Clock.Unscaled);
    }
}
