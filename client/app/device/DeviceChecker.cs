/*
 * Sorts devices into levels by pattern matching on a model name, and turns the level into a
 * default for the graphics. GetSpecLevel goes by the name of the graphics chip alone; GetSpecIOS
 * judges a device model instead.
 */
using System.Text.RegularExpressions;

namespace Pellox.Common;

public enum SpecLevel { Unknown = 0, High = 1, Medium = 2, Low = 3 }

public enum GraphicsLevel { VeryLow = 1, Medium = 50, Ultra = 100 }

/// <summary>How strong the device is, judged by the graphics model in its profile.</summary>
public static class DeviceChecker
{
    public static bool IsHighSpec => GetSpecLevel() == SpecLevel.High;
    public static GraphicsLevel DefaultGraphicsLevel => GetSpecLevel().ToGraphicsLevel();

    public static SpecLevel GetSpecLevel() => GetSpecAndroid(Device.Current.GraphicsModel);

    public static SpecLevel GetSpecAndroid(string gpuName)
    {
        // The first run of digits counts. "Adreno (TM) 640" gives 640 and High, 630 gives Medium,
        // 618 gives Low, and "Mali-G78" gives 78 and High. A chip of neither family is Low, with
        // or without a number.
        int? generation = int.TryParse(Regex.Match(gpuName, "[0-9]+").Value, out var number) ? number : null;
        return (IsAdreno: gpuName.Contains("Adreno"), IsMali: gpuName.Contains("Mali"), generation) switch
        {
            (true, _, null) or (_, true, null) => SpecLevel.Unknown,
            (true, _, > 630) or (false, true, > 77) => SpecLevel.High,
            (true, _, 630 or 620) or (false, true, 77) => SpecLevel.Medium,
            _ => SpecLevel.Low,
        };
    }

    /// <param name="deviceModel">A family with a major and a minor number, as in "iPad11,6".</param>
    public static SpecLevel GetSpecIOS(string deviceModel)
    {
        var numbers = Regex.Match(deviceModel, "([0-9]+),([0-9]+)").Groups;
        if (!int.TryParse(numbers[1].Value, out var major) || !int.TryParse(numbers[2].Value, out var minor))
            return SpecLevel.Unknown;
        // The order matters: "iPhone9,1" is caught as Medium before the wider arm makes everything
        // up to 9 Low. "iPad11,6" is Medium, but "iPad11,3" falls through to High.
        return (Family: Regex.Match(deviceModel, "iPhone|iPod|iPad").Value, major, minor) switch
        {
            ("iPhone", 9, _) or ("iPad", 11, 6 or 7) => SpecLevel.Medium,
            ("iPhone" or "iPod", <= 9, _) or ("iPad", <= 7, _) => SpecLevel.Low,
            _ => SpecLevel.High,
        };
    }

    public static GraphicsLevel ToGraphicsLevel(this SpecLevel specLevel) => specLevel switch
    {
        SpecLevel.High => GraphicsLevel.Ultra,
        SpecLevel.Medium => GraphicsLevel.Medium,
        _ => GraphicsLevel.VeryLow,
    };
}
