namespace Pellox.Common;

/// <summary>The pace of the whole program.</summary>
public static class AppGlobalSettings
{
    public const int DefaultFps = 60;
    public const int InGameFps = 60;

    public static int TargetFps { get => Time.TargetFrameRate; set => Time.TargetFrameRate = value < 0 ? DefaultFps : value; }

    /// <summary>At the first start and at every reboot.</summary>
    public static void Initialize()
    {
        ApplyDefaultFps();
        LimitMinimumFps(15);
        ApplyTimeScale(1);
        VibrateSettings.Initialize();
        ComponentLocator.Get<GraphicsSettings>();
        Input.IsMultiTouchEnabled = false;
    }

    public static void ApplyFps(int fps)
    {
        TargetFps = fps;
        LimitMinimumFps(30);
    }

    public static void ApplyDefaultFps() => ApplyFps(DefaultFps);

    public static void ApplyInGameFps() => ApplyFps(InGameFps);

    /// <summary>Below this rate the game slows down instead of taking longer steps.</summary>
    public static void LimitMinimumFps(int fps) => Time.LargestStep = 1f / Math.Max(1, fps);

    public static void ApplyTimeScale(float timeScale) => Time.Scale = Math.Clamp(timeScale, 0, 3);

    public static void NeverSleep(bool isNever) => Device.Current.KeepAwake = isNever;
}
