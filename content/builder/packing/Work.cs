using System.Collections.Concurrent;
using System.Diagnostics;
using Korvane.Engine;

namespace Korvane.Content;

/// <summary>Runs the pieces of one build side by side, and keeps what went wrong.</summary>
sealed class Work(Action<BuildProgress>? progress)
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

    /// <summary>Makes them in the best order, and tells how far that is.</summary>
    public void Make(IEnumerable<WorkPiece> pieces)
    {
        var agenda = new Agenda(pieces, TimeProvider.System);
        ForEach(agenda.InOrder(), piece => piece.Name, piece =>
        {
            piece.Make();
            Report(agenda);
        });
    }

    public void ForEach<T>(IEnumerable<T> pieces, Func<T, string> nameOf, Action<T> action)
    {
        // One at a time for each thread: some pieces take a thousand times as long as others.
        var partitioner = Partitioner.Create(pieces, EnumerablePartitionerOptions.NoBuffering);
        IOException? failure = null;
        Parallel.ForEach(partitioner, new ParallelOptions { MaxDegreeOfParallelism = Environment.ProcessorCount }, (piece, loop) =>
        {
            try
            {
                action(piece);
            }
            // What else is made could not be kept either. A file that is missing has an exception of its own.
            catch (IOException exception) when (exception.GetType() == typeof(IOException))
            {
                failure = exception;
                loop.Stop();
            }
            catch (Exception exception)
            {
                var isInSources = exception is InvalidDataException or FormatException;
                Complain(nameOf(piece), isInSources ? exception.Message : $"{exception}");
            }
        });
        if (failure is not null)
            throw new IOException(failure.Message, failure);
    }

    void Report(Agenda agenda)
    {
        var last = lastReport;
        if (Stopwatch.GetElapsedTime(last) >= ReportEvery && agenda.Reckon() is { } reckoned
            && Interlocked.CompareExchange(ref lastReport, Stopwatch.GetTimestamp(), last) == last)
            progress?.Invoke(reckoned);
    }
}
