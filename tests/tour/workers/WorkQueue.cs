using System.Collections.Concurrent;
using Korvane.Content;

namespace Korvane.Tour;

/// <summary>
/// Does the pieces of a run side by side. A process holds one game at a time, so they go to copies of this program. The first copy is
/// always there; each further one needs a place, and the places are shared by all runs on the machine.
/// </summary>
/// <param name="arguments">The command line that makes a copy understand the pieces as this program does.</param>
public sealed class WorkQueue(string[] arguments, Func<string, Outcome> perform)
{
    // A fresh process spends as long on compiling itself as on a few stops.
    const int PiecesForAWorker = 6;
    const long BytesForAPlace = 3L << 30;

    static readonly TimeSpan AskForAPlaceEvery = TimeSpan.FromSeconds(0.5), TellProgressEvery = TimeSpan.FromMinutes(1);

    static int Places => (int)Math.Min(Environment.ProcessorCount * 3 / 4, GC.GetGCMemoryInfo().TotalAvailableMemoryBytes / BytesForAPlace);

    /// <summary>The outcomes, in the order of the pieces.</summary>
    public Outcome[] Run(IReadOnlyList<string> pieces)
    {
        if (pieces.Count <= PiecesForAWorker)
            return [.. pieces.Select(perform)];

        BuiltContent.Ensure();
        var outcomes = new Outcome[pieces.Count];
        var waiting = new ConcurrentQueue<(int Index, string Piece)>(pieces.Index());
        using var progress = new Timer(
            _ => Console.WriteLine($"{pieces.Count - waiting.Count} of {pieces.Count} begun"), null, TellProgressEvery, TellProgressEvery);
        List<Task> workers = [Employ(place: null)];
        while (waiting.Count > PiecesForAWorker)
        {
            if (workers.Count * PiecesForAWorker < pieces.Count && TakePlace() is { } place)
                workers.Add(Employ(place));
            else
                Thread.Sleep(AskForAPlaceEvery);
        }
        Task.WaitAll(workers);
        return outcomes;

        Task Employ(IDisposable? place) => Task.Factory.StartNew(
            () =>
            {
                using var held = place;
                using var worker = new Worker(arguments);
                while (waiting.TryDequeue(out var next))
                    outcomes[next.Index] = worker.Do(next.Piece);
            },
            TaskCreationOptions.LongRunning);
    }

    static IDisposable? TakePlace() => Enumerable.Range(0, Places)
        .Select(number => FileLock.TryTake(Path.Combine(UserCache.Folder, "places", $"{number}.lock")))
        .FirstOrDefault(place => place is not null);
}
