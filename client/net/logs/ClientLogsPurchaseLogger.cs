namespace Thandry.Services.Logs;

/// <summary>Logs the steps of a purchase, each with the device and the player it happened to.</summary>
public sealed class ClientLogsPurchaseLogger(string url) : ClientLogsLogger(nameof(ClientLogsPurchaseLogger), url, bufferSize: 5)
{
    readonly string systemInfos = DescribeDevice();

    protected override string GetBody(LogRecord record) => ToJson(new
    {
        tag = record.Tag,
        timestamp = record.UtcTimeIsoFormat,
        log_level = record.LogLevel,
        device_id = Config.DeviceId() ?? "",
        player_id = Config.PlayerId() ?? "",
        os = Device.Current.OperatingSystem,
        platform = Config.StorePlatform,
        system_info = systemInfos,
        message = record.Message,
    });
}
