namespace Thandry.Services.Core;

public enum VibrateType { Weak = 1519, Strong = 1520 }

/// <summary>The short tick that answers a button.</summary>
public static class VibrateUtils
{
    static VibrateUtils() => MainLoop.Resetting += () => IsEnabled = true;

    /// <summary>Follows the player's setting.</summary>
    public static bool IsEnabled { get; set; } = true;

    /// <param name="type">The device has one strength, so both kinds feel the same.</param>
    public static void Execute(VibrateType type)
    {
        if (IsEnabled)
            Device.Current.Vibrate();
    }
}
