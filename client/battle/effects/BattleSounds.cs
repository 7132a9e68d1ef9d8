namespace Korvane.Town.Battle;

/// <summary>Effects of the boards. A song that reaches six at once is still heard once.</summary>
static class BattleSounds
{
    const double RestSeconds = .06;

    static readonly Dictionary<SeType, double> LastHeard = [];

    static BattleSounds() => MainLoop.Resetting += LastHeard.Clear;

    public static void Play(SeType type)
    {
        if (LastHeard.TryGetValue(type, out var last) && Time.Unscaled - last < RestSeconds)
            return;
        LastHeard[type] = Time.Unscaled;
        UISounds.Play(type);
    }
}
