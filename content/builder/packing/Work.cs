using System.Collections.Concurrent;
using System.Diagnostics;
using Korvane.Engine;

namespace Korvane.Content;

/// <summary>Runs the pieces of one build side by side, and keeps what went wrong.</summary>
sealed class Work(Action<string>? progress)
{
    static readonly TimeSpan ReportEvery = TimeSpan.FromSeconds(3);

    readonly ConcurrentQueue<(string Piece, string Mistake)> errors = new();
    long lastReport = Stopwatch.GetTimestamp();
    int written;

    public int Written => written;

    /// <summary>Each mistake once, however many pieces are made of the file that has it.</summary>
    public IReadOnlyList<string> Errors =>
    [
        .. errors.OrderBy(error => error.Piece, StringComparer.Ordinal).GroupBy(error => error.Mistake, error => error.Piece)
            .Select(same => $"{same.First()}{(same.Count() > 1 ? $" and {same.Count() - 1} more" : "")}: {same.Key}"),
    ];

    /// <summary>Writes beside the file and renames. Nothing is flushed to disk, since a lost file is just made again.</summary>
    public static void Replace(string path, byte[] bytes)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        SafeFile.Patiently(() => File.WriteAllBytes(path + ".tmp", bytes));
        SafeFile.Replace(path + ".tmp", path);
    }

    public static void DeleteOthers(string folder, IEnumerable<string> keptPaths)
    {
        var kept = keptPaths.Select(path => Path.GetFullPath(path)).ToHashSet();
        foreach (var file in Directory.CreateDirectory(folder).GetFiles("*", SearchOption.AllDirectories))
        {
            if (!kept.Contains(file.FullName))
                SafeFile.Patiently(file.Delete);
        }
    }

    public void Complain(string piece, string mistake) => errors.Enqueue((piece, mistake));

    public void Write(string path, byte[] bytes)
    {
        Replace(path, bytes);
        Interlocked.Increment(ref written);
    }

    public void ForEach<T>(IList<T> pieces, Func<T, string> nameOf, Action<T> action)
    {
        var done = 0;
        // One at a time for each thread: some pieces take a thousand times as long as others.
        var partitioner = Partitioner.Create(pieces, EnumerablePartitionerOptions.NoBuffering);
        Parallel.ForEach(partitioner, new ParallelOptions { MaxDegreeOfParallelism = Environment.ProcessorCount }, piece =>
        {
            try
            {
                action(piece);
            }
            catch (Exception exception)
            {
                var isInSources = exception is InvalidDataException or FormatException;
                Complain(nameOf(piece), isInSources ? exception.Message : $"{exception}");
            }
            Report(Interlocked.Increment(ref done), pieces.Count, nameOf(piece));
        });
    }

    void Report(int done, int count, string name)
    {
        if (Stopwatch.GetElapsedTime(lastReport) < ReportEvery)
            return;
        lastReport = Stopwatch.GetTimestamp();
        progress?.Invoke($"Building content, {done} of {count}: {name}");
    }
}
