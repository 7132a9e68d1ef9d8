namespace Korvane.Engine;

public enum LogLevel { Info, Warning, Error }

public readonly record struct LogEntry(LogLevel Level, string Message, Exception? Exception = null)
{
    public override string ToString() => Exception is null ? $"[{Level}] {Message}" : $"[{Level}] {Message}\n{Exception}";
}

/// <summary>The developers' log. Safe to call from any thread; secrets are masked before anybody hears of them.</summary>
public static class Log
{
    static readonly Lock Gate = new();
    static readonly HashSet<string> Said = [];

    /// <summary>Entries below this level are dropped.</summary>
    public static LogLevel Filter { get; set; }

    /// <summary>Raised on the writing thread, one entry at a time.</summary>
    public static event Action<LogEntry>? Written;

    public static void Info(string message) => Write(LogLevel.Info, message, null);

    public static void Warning(string message) => Write(LogLevel.Warning, message, null);

    public static void Error(string message, Exception? exception = null) => Write(LogLevel.Error, message, exception);

    /// <summary>For a fault that would otherwise be reported at every read or every frame.</summary>
    public static void ErrorOnce(string message)
    {
        lock (Gate)
        {
            if (Said.Add(message))
                Error(message);
        }
    }

    internal static void Reset()
    {
        lock (Gate)
            Said.Clear();
        Filter = LogLevel.Info;
    }

    static void Write(LogLevel level, string message, Exception? exception)
    {
        if (level < Filter)
            return;
        lock (Gate)
            Written?.Invoke(new LogEntry(level, Secrets.Mask(message), exception));
    }
}
