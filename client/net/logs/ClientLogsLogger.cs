/*
 * Turns a batch of log records into one JSON array of uniform envelopes, each with a body that
 * GetBody has already made into a string. A subclass overrides GetBody to change the body alone;
 * queueing, files and sending stay with LoggerBase.
 */
using System.Text.Encodings.Web;
using System.Text.Json;

namespace Thandry.Services.Logs;

/// <summary>Writes records in the form that the log service takes.</summary>
public class ClientLogsLogger(string key, string url, int bufferSize) : LoggerBase(key, url, bufferSize)
{
    static readonly JsonSerializerOptions Compact = new() { Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping };

    protected static string ToJson(object value) => JsonSerializer.Serialize(value, Compact);

    protected static string DescribeDevice() => ToJson(new
    {
        deviceModel = Device.Current.Model,
        operatingSystem = Device.Current.OperatingSystem,
        processorCount = System.Environment.ProcessorCount,
        processorFrequency = Device.Current.ProcessorMegahertz,
        processorType = Device.Current.Processor,
        systemMemorySize = Device.Current.MemoryMegabytes,
    });

    /// <summary>
    /// If this throws, for one record even, LogFileManager reports it and drops the whole batch.
    /// </summary>
    protected override string ConvertToLog(IReadOnlyList<LogRecord> buffer) => ToJson(buffer.Select(record => new
    {
        tag = record.Tag,
        created = record.UtcTimeIsoFormat,
        body = GetBody(record),
        game_id = Config.GameId,
        environment = Config.Environment,
    }));

    /// <summary>JSON, which travels as a text inside the batch. Called on a worker thread.</summary>
    protected virtual string GetBody(LogRecord record) => ToJson(new { message = record.Message });
}
