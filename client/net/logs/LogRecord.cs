namespace Thandry.Services.Logs;

public enum LogRecordLevel { Debug, Info, Warning, Error, Critical }

/// <param name="Tag">The logger's key, a dot, and the tag that the feature gave.</param>
public sealed record LogRecord(LogRecordLevel LogLevel, DateTime UtcTime, string Tag, string Message)
{
    public string UtcTimeIsoFormat => $"{UtcTime:s}Z";
}
