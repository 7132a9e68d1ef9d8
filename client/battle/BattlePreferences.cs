/*
 * Stores battle speed and status icon visibility as integers in the settings, and returns the
 * defaults when nothing is saved.
 */
namespace Korvane.Town.Battle;

/// <summary>
/// The numbers are both what is saved and the multiplier ToValue returns. A saved 3 would still be
/// cast to this type, but ToValue would give 1.
/// </summary>
public enum BattleSpeed { Normal = 1, Two = 2, Four = 4 }

/// <summary>
/// Saved by number, Disable as 0 and Enable as 1, so reordering these would change the meaning of
/// existing settings.
/// </summary>
public enum BattleStatusEffectButtonState { Disable, Enable }

/// <summary>How the player likes to watch, for each world.</summary>
public static class BattlePreferences
{
    public const BattleSpeed DefaultSpeed = BattleSpeed.Normal;
    public const BattleStatusEffectButtonState DefaultStatusEffectButtonState = BattleStatusEffectButtonState.Enable;

    public static BattleSpeed BattleSpeed
    {
        get => (BattleSpeed)Settings.GetInt(PlayerPrefsKeys.BattleSpeed, (int)DefaultSpeed);
        set => Settings.SetInt(PlayerPrefsKeys.BattleSpeed, (int)value);
    }

    public static BattleStatusEffectButtonState StatusEffectButtonState
    {
        get => (BattleStatusEffectButtonState)Settings.GetInt(
            PlayerPrefsKeys.BattleStatusEffectButtonState, (int)DefaultStatusEffectButtonState);
        set => Settings.SetInt(PlayerPrefsKeys.BattleStatusEffectButtonState, (int)value);
    }

    public static bool ShowsStatusIcons => StatusEffectButtonState == BattleStatusEffectButtonState.Enable;

    /// <summary>The scale of time.</summary>
    public static float ToValue(this BattleSpeed speed) => speed is BattleSpeed.Two or BattleSpeed.Four ? (int)speed : 1;
}
