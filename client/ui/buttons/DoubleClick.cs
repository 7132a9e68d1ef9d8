namespace Pellox.Common;

/// <summary>
/// Tells the rest of a double click from a press of its own. Whoever goes on clicking in one place, also through the wait for an answer,
/// means what stood there when they began, and hasn't seen what stands there by now.
/// </summary>
static class DoubleClick
{
    /// <summary>Where Enter is pressed: beyond the reach of any pointer.</summary>
    public static readonly Vector2 EnterKey = new(-100000, 0);

    const double Seconds = 0.5;
    const float Reach = 16;

    static Vector2 place;
    static double until;
    static bool outlastsWait;

    static DoubleClick() => MainLoop.Resetting += () => (until, outlastsWait) = (0, false);

    /// <summary>A button has taken a click.</summary>
    public static void Begin(Vector2 at, double pressTime) => (place, until, outlastsWait) = (at, pressTime + Seconds, false);

    /// <summary>Whether a press still belongs to the last click. If so, the next one may too.</summary>
    public static bool GoesOn(Vector2 at)
    {
        if (Time.Unscaled >= until || !IsThere(at))
            return false;
        until = Time.Unscaled + Seconds;
        return true;
    }

    /// <summary>A press has met nothing but the wait that the last click has led to.</summary>
    public static void PressInWait(Vector2 at)
    {
        if (!IsThere(at))
            return;
        // The second half of a mere double click doesn't make anybody wait who then presses what has come.
        outlastsWait |= Time.Unscaled >= until;
        until = Time.Unscaled + Seconds;
    }

    /// <summary>To be called in every frame of a wait.</summary>
    public static void Wait()
    {
        if (outlastsWait)
            until = Time.Unscaled + Seconds;
    }

    static bool IsThere(Vector2 at) => Vector2.Distance(at, place) <= Reach;
}
