namespace Pellox.Common;

/// <summary>
/// Tells the rest of a double click from a press of its own. Whoever clicks again at once in one place, or goes on clicking through the
/// wait for an answer, means what stood there when they began, and hasn't seen what stands there by now.
/// </summary>
static class DoubleClick
{
    const double Seconds = 0.5;

    // A finger doesn't come down twice on quite the same spot.
    const float Reach = 32;

    static Vector2 place;
    static double began;
    static double deafUntil;
    static bool takesPause;

    static DoubleClick() => MainLoop.Resetting += () => (began, deafUntil, takesPause) = (0, 0, false);

    /// <summary>A button has taken a click.</summary>
    public static void Begin(Vector2 at, double pressTime) =>
        (place, began, deafUntil, takesPause) = (at, pressTime, pressTime + Seconds, false);

    /// <summary>Whether a press still belongs to the last click.</summary>
    public static bool GoesOn(Vector2 at)
    {
        if (Time.Unscaled >= deafUntil || !IsThere(at))
            return false;
        // Steady clicks still count twice a second. After a long wait it takes a pause first, in which the player sees what has come.
        if (takesPause)
            deafUntil = Time.Unscaled + Seconds;
        return true;
    }

    /// <summary>A wait that doesn't follow at once on the last has nothing to do with whoever clicked through that.</summary>
    public static void BeginWait() => takesPause &= Time.Unscaled < deafUntil;

    /// <summary>A press has met nothing but a wait. After the second half of a mere double click nobody has to pause.</summary>
    public static void PressInWait(Vector2 at)
    {
        if (IsThere(at))
            (deafUntil, takesPause) = (Time.Unscaled + Seconds, Time.Unscaled - began >= Seconds);
    }

    /// <summary>Whoever has clicked through the wait sees only now what has come.</summary>
    public static void EndWait()
    {
        if (takesPause)
            deafUntil = Time.Unscaled + Seconds;
    }

    static bool IsThere(Vector2 at) => Vector2.Distance(at, place) <= Reach;
}
