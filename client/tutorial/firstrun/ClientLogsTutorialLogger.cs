using Thandry.Services.Logs;

namespace Korvane.Tutorial;

/// <summary>Logs how far newcomers get. There is no player yet, so it names the device.</summary>
public sealed class ClientLogsTutorialLogger(string url) : ClientLogsLogger(nameof(ClientLogsTutorialLogger), url, bufferSize: 5)
{
    readonly string systemInfo = DescribeDevice();
    readonly string? deviceId = AppService.GetDeviceId();

    protected override string GetBody(LogRecord record) => ToJson(new
    {
        tag = record.Tag,
        timestamp = record.UtcTimeIsoFormat,
        logLevel = (int)record.LogLevel,
        deviceId,
        platform = Device.Current.OperatingSystem,
        systemInfo,
        message = record.Message,
    });
}
