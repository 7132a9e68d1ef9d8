namespace Korvane.Engine;

public enum DevicePlatform { Android, Ios }

public enum BatteryStatus { Unknown, Charging, Discharging, NotCharging, Full }

public enum NetworkReachability { NotReachable, ViaCarrierDataNetwork, ViaLocalAreaNetwork }

/// <summary>
/// What the game is told about the device. These are settings: the honest answer of a desktop would switch off everything that
/// is offered on phones only.
/// </summary>
public sealed class Device
{
    static Device() => MainLoop.Resetting += () => Current = new();

    public static Device Current { get; private set; } = new();

    /// <summary>Set by the window; without one the clipboard is the program's own.</summary>
    public static (Func<string> Get, Action<string> Set)? SystemClipboard { get; set; }

    public DevicePlatform Platform { get; set; }

    /// <summary>Owns up to being a desktop, which has no notifications and no vibration to offer.</summary>
    public bool IsDesktop { get; set; }

    public string AppVersion { get; set; } = "1.0.0";
    public string OperatingSystem { get; set; } = "Android OS 14 / API-34";
    public string Model { get; set; } = "Korvane Desktop";
    public string Processor { get; set; } = "ARM64";
    public int ProcessorMegahertz { get; set; } = 2800;
    public string GraphicsVendor { get; set; } = "Korvane";
    public string GraphicsModel { get; set; } = "Adreno (TM) 740";
    public int MemoryMegabytes { get; set; } = 8192;

    /// <summary>From 0 to 1.</summary>
    public float BatteryLevel { get; set; } = 1;

    public BatteryStatus BatteryStatus { get; set; } = BatteryStatus.Full;
    public NetworkReachability Reachability { get; set; } = NetworkReachability.ViaLocalAreaNetwork;

    /// <summary>While set, the window keeps the screen saver away.</summary>
    public bool KeepAwake { get; set; }

    public int VibrationCount { get; private set; }

    public string Clipboard
    {
        get => SystemClipboard?.Get() ?? field;
        set
        {
            field = value;
            SystemClipboard?.Set(value);
        }
    } = "";

    public void Vibrate() => VibrationCount++;
}
