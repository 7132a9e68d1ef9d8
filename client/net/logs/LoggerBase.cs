using System.Collections.Concurrent;

namespace Thandry.Services.Logs;

/// <summary>
/// Takes business logs from any thread. They go to files in batches, and a file is deleted once the log service has taken it.
/// </summary>
public abstract class LoggerBase : ILogModuleLogger
{
    readonly ConcurrentQueue<LogRecord> records = new();
    readonly LogFileManager files;
    readonly int bufferSize;
    Job? cycle;

    /// <param name="key">Names its folder and begins its tags.</param>
    /// <param name="bufferSize">Records to a file.</param>
    protected LoggerBase(string key, string url, int bufferSize)
    {
        Config = LogModuleScheduler.Config ?? throw new InvalidOperationException("please call LogModuleScheduler.Initialise() first.");
        if (!MainLoop.IsMainThread)
            throw new InvalidOperationException("logger constructor can only be called from the main thread.");
        (Key, Url, this.bufferSize) = (key, url, bufferSize);
        files = new(DataFolder.PathOf(key), Config);
        Available = files.TryOpen();
        if (Available)
            LogModuleScheduler.Register(this);
    }

    public string Key { get; }
    public string Url { get; }

    /// <summary>False if its folder could not be made; it then ignores records.</summary>
    public bool Available { get; }

    protected LogModuleConfig Config { get; }

    public void Debug(string tag, string message) => Log(LogRecordLevel.Debug, tag, message);

    public void Info(string tag, string message) => Log(LogRecordLevel.Info, tag, message);

    public void Warning(string tag, string message) => Log(LogRecordLevel.Warning, tag, message);

    public void Error(string tag, string message) => Log(LogRecordLevel.Error, tag, message);

    public void Log(LogRecordLevel level, string tag, string message)
    {
        if (Available)
            records.Enqueue(new(level, DateTime.UtcNow, $"{Key}.{tag}", message));
    }

    /// <summary>Does nothing while the last cycle is still under way.</summary>
    internal void SaveAndSendLogs()
    {
        if (cycle is not { IsDone: false } && (!records.IsEmpty || files.HasWork))
            cycle = Job.RunAsync(SaveAndSend);
    }

    /// <summary>Does not wait for an upload, which may hang for longer than a quitting program lives.</summary>
    internal Task SaveLogsWhenFocusIsLost() => Task.Run(() => Save(applyLimit: false));

    /// <summary>The text of one file.</summary>
    protected abstract string ConvertToLog(IReadOnlyList<LogRecord> buffer);

    void Save(bool applyLimit) => files.Save(TakeRecords().Chunk(bufferSize), ConvertToLog, applyLimit);

    IEnumerable<LogRecord> TakeRecords()
    {
        while (records.TryDequeue(out var record))
            yield return record;
    }

    async Task<bool> SaveAndSend()
    {
        Save(applyLimit: true);
        foreach (var path in files.Oldest(LogModuleConfig.MaxSendLogsAtOneTime))
        {
            if (files.Read(path) is { } body && !await Send(body))
                return false;
            files.Delete(path);
        }
        return true;
    }

    async Task<bool> Send(byte[] body)
    {
        var call = new HttpCall("POST", Url) { Body = body, Headers = { ["Content-Type"] = "application/json; charset=utf-8" } };
        var answer = await call.SendAsync();
        if (answer.Status != 200)
            Config.ErrorLog($"log send failed - responseCode: {answer.Status}, error: {answer.Failure?.Message}, body: {answer.Text}");
        return answer.Status == 200;
    }
}
