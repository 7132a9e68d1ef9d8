namespace Pellox.Common;

/// <summary>
/// Tells the rest of a double click from a press of its own. Whoever clicks again at once in one place, or goes on clicking through the
/// wait for an answer, means what stood there when they began, and hasn't seen what stands there by now.
/// </summary>
static class DoubleClick
{
    /// <summary>Where Enter is pressed: beyond the reach of any pointer.</summary>
    public static readonly Vector2 EnterKey = new(-100000, 0);

    const double Seconds = 0.5;

    // A finger doesn't come down twice on quite the same spot.
    const float Reach = 32;

    static Vector2 place;
    static double began;
    static double until;
    static bool outlastsWait;
    static long lastWaitingFrame;
    static bool followsClick;

    static DoubleClick() => MainLoop.Resetting += () => (until, outlastsWait, lastWaitingFrame, followsClick) = (0, false, 0, false);

    /// <summary>A button has taken a click.</summary>
    public static void Begin(Vector2 at, double pressTime) =>
        (place, began, until, outlastsWait) = (at, pressTime, pressTime + Seconds, false);

    /// <summary>Whether a press still belongs to the last click.</summary>
    public static bool GoesOn(Vector2 at)
    {
        if (Time.Unscaled >= until || !IsThere(at))
            return false;
        // Steady clicks still count twice a second. After a long wait it takes a pause first, in which the player sees what has come.
        if (outlastsWait)
            until = Time.Unscaled + Seconds;
        return true;
    }

    /// <summary>A press has met nothing but the wait that the last click has led to.</summary>
    public static void PressInWait(Vector2 at)
    {
        if (!followsClick || !IsThere(at))
            return;
        // The second half of a mere double click doesn't make anybody wait who then presses what has come.
        outlastsWait |= Time.Unscaled - began >= Seconds;
        until = Time.Unscaled + Seconds;
    }

    /// <summary>To be called in every frame of a wait.</summary>
    public static void Wait()
    {
        // A click that lies longer back has led to another wait, and nobody goes on with it.
        followsClick = Time.Unscaled < until || (followsClick && lastWaitingFrame == Time.Frame - 1);
        lastWaitingFrame = Time.Frame;
        if (outlastsWait && Time.Unscaled < until)
            until = Time.Unscaled + Seconds;
    }

    static bool IsThere(Vector2 at) => Vector2.Distance(at, place) <= Reach;
}
