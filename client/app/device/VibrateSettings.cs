namespace Pellox.Common;

/// <summary>Whether buttons vibrate. They don't until the player says so.</summary>
public static class VibrateSettings
{
    const int Off = 0;
    const int On = 1;

    public static bool IsVibrateButton
    {
        get => Settings.GetInt(PlayerPrefsKeys.VibrateButton, Off) == On;
        set
        {
            Settings.SetInt(PlayerPrefsKeys.VibrateButton, value ? On : Off);
            Initialize();
        }
    }

    public static void Initialize() => VibrateUtils.IsEnabled = IsVibrateButton;
}
