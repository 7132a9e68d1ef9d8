namespace Korvane.Town.Battle;

/// <summary>Effects of the boards. A song that reaches six at once is still heard once.</summary>
static class BattleSounds
{
    public static void Play(SeType type) => ComponentLocator.GetOrNull<SoundManager>()?.StackSE(type.ToCueName());
}
