namespace Pellox.Common;

public static class PlatformUtility
{
    /// <summary>The device owns up to being a desktop, which gets neither push messages nor links.</summary>
    public static bool IsStandalone => Device.Current.IsDesktop;
}
