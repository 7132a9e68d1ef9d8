using System.Text;

namespace Thandry.Services.Logs;

/// <summary>One logger's batches on their way to the disk, and its files on their way to the log service. Safe on any thread.</summary>
sealed class LogFileManager(string folder, LogModuleConfig config)
{
    const int Limit = LogModuleConfig.LimitOfLogFiles;

    readonly Lock gate = new();
    readonly Queue<LogRecord[]> unsaved = new();
    readonly List<string> saved = [];

    public bool HasWork => unsaved.Count > 0 || saved.Count > 0;

    /// <summary>Makes the folder and takes up what earlier runs left in it.</summary>
    public bool TryOpen()
    {
        if (!Try("make directory", () => Directory.CreateDirectory(folder)))
            return false;
        // A file with an extension was never finished.
        Try("get files", () =>
            saved.AddRange(Directory.GetFiles(folder).Where(file => !Path.HasExtension(file)).OrderBy(File.GetLastWriteTimeUtc)));
        if (saved.Count > 2 * Limit)
        {
            var dropped = saved[..Limit];
            saved.RemoveRange(0, Limit);
            Task.Run(() => dropped.ForEach(Delete));
        }
        return true;
    }

    /// <summary>What cannot be written now waits in memory for the next time.</summary>
    public void Save(IEnumerable<LogRecord[]> buffers, Func<LogRecord[], string> convertToLog, bool applyLimit)
    {
        lock (gate)
        {
            foreach (var buffer in buffers)
                unsaved.Enqueue(buffer);
            while (unsaved.TryPeek(out var buffer))
            {
                if (applyLimit && saved.Count >= Limit)
                {
                    config.ErrorLog($"The limit on the number of files ({Limit}) that can be saved has been exceeded");
                    return;
                }
                var (text, path) = ("", Path.Combine(folder, Guid.NewGuid().ToString()));
                if (Try("encoding log", () => text = convertToLog(buffer)))
                {
                    if (!Try("save log", () => SafeFile.Write(path, Encoding.UTF8.GetBytes(text))))
                        return;
                    saved.Add(path);
                }
                unsaved.Dequeue();
            }
        }
    }

    public List<string> Oldest(int count)
    {
        lock (gate)
            return [.. saved.Take(count)];
    }

    public byte[]? Read(string path)
    {
        byte[]? body = null;
        Try("read file", () => body = File.ReadAllBytes(path));
        return body;
    }

    public void Delete(string path)
    {
        Try("delete files", () => File.Delete(path));
        lock (gate)
            saved.Remove(path);
    }

    // No failure of the logs may reach the game.
    bool Try(string doing, Action action)
    {
        try
        {
            action();
            return true;
        }
        catch (Exception exception)
        {
            config.ErrorLog($"error occurred during {doing} : {exception}");
            return false;
        }
    }
}
