namespace Thandry.Services.Assets;

/// <summary>
/// One file on its way into the cache, or a group of them; yield it from a routine. Two requests for one file share a transfer.
/// A file that the server refuses is tried three times; any other trouble of the network is sat out.
/// </summary>
public sealed class Downloader : WaitCondition
{
    public const int DefaultMaxParallels = 2;
    public const int HighSpecMaxParallels = 16;

    const double RetrySeconds = 0.5;

    static readonly Dictionary<string, Downloader> InFlight = [];
    static TransferSlots slots = new();

    readonly int size;
    readonly Downloader[] members = [];
    Action<Downloader>? ended;
    Transfer? transfer;
    int triesLeft = 3;

    static Downloader() => MainLoop.Resetting += () =>
    {
        slots.CancelWaiting();
        InFlight.Clear();
        (slots, IsFast) = (new(), true);
    };

    Downloader(string url, string path, int size, int priority, Action<Downloader>? callback) =>
        (URL, Path, DataPath, this.size, Priority, ended) = (url, path, DataFolder.PathOf(path), size, priority, callback);

    Downloader(Downloader[] members, Action<Downloader>? callback) =>
        (this.members, ended, DataPath) = (members, callback, members.FirstOrDefault()?.DataPath ?? "");

    /// <summary>Marks the unfinished files of this process, which the cleaner spares.</summary>
    public static string TempExtension { get; } = $".tmp{Random.Shared.Next(ushort.MaxValue)}";

    /// <summary>Every file that is neither done nor failed, by its local path.</summary>
    public static IReadOnlyDictionary<string, Downloader> All => InFlight;

    public static IEnumerable<Downloader> Downloading => InFlight.Values.Where(file => file.IsDownloading);
    public static bool IsRunning => InFlight.Count > 0;

    /// <summary>Otherwise new transfers write with pauses.</summary>
    public static bool IsFast { get; set; } = true;

    public static int MaxParallels { get => slots.Limit; set => slots.Limit = value; }

    /// <summary>Below the data folder; empty for a group.</summary>
    public string Path { get; } = "";

    public string URL { get; } = "";
    public string DataPath { get; }
    public int Priority { get; }
    public bool IsDone { get; private set; }
    public bool IsError { get; private set; }
    public bool IsDownloading => KeepWaiting && transfer is { HasStarted: true };
    public bool IsWaiting => KeepWaiting && !IsDownloading;

    /// <summary>Why the last try failed.</summary>
    public string? Error { get; private set; }

    /// <summary>The bytes that have arrived.</summary>
    public int Progress => IsDone ? FileLength : transfer?.Writer.Position ?? members.Sum(static member => member.Progress);

    /// <summary>The bytes expected; 0 until known, and never less than have arrived.</summary>
    public int FileLength => transfer?.Writer is { } writer
        ? Math.Max(size > 0 ? size : writer.ContentLength, writer.Position)
        : members.Sum(static member => member.FileLength);

    public override bool KeepWaiting => !IsDone && !IsError;

    /// <param name="size">0 when unknown. Otherwise a file of another length is not accepted.</param>
    /// <param name="callback">Called once, done or failed.</param>
    public static Downloader Create(
        string prefixURL, string localPath, string downloadPath, int size, int priority, Action<Downloader>? callback = null)
    {
        if (InFlight.TryGetValue(localPath, out var running))
            return callback is null ? running : Create([running], callback);
        var file = InFlight[localPath] = new(prefixURL + downloadPath, localPath, size, priority, callback);
        file.Try(slots.Take(priority));
        return file;
    }

    /// <summary>A group ends when all its members have, and fails if one of them did.</summary>
    public static Downloader Create(IEnumerable<Downloader> downloaders, Action<Downloader>? callback = null)
    {
        var group = new Downloader([.. downloaders], callback);
        var open = 1;
        foreach (var member in group.members.Where(member => member.KeepWaiting))
        {
            open++;
            member.ended += CountDown;
        }
        CountDown(group);
        return group;

        void CountDown(Downloader _)
        {
            if (--open == 0)
                group.End(isError: group.members.Any(member => member.IsError));
        }
    }

    public static void InitializePerformance(bool isHighSpec, int maxParallels = HighSpecMaxParallels) =>
        (MaxParallels, IsFast) = (isHighSpec ? maxParallels : DefaultMaxParallels, true);

    public static void SlowMode() => IsFast = false;

    void Try(Task turn)
    {
        var (attempt, ownSlots) = (transfer = new(URL, DataPath, size, IsFast), slots);
        var job = Job.RunAsync(async () =>
        {
            await turn;
            var outcome = await attempt.Run();
            if (outcome == Transfer.Outcome.Stored)
                ownSlots.Release();
            return outcome;
        });
        job.WhenDone(() => Conclude(attempt, job.IsError ? Transfer.Outcome.DiskFailed : job.Result));
    }

    void Conclude(Transfer attempt, Transfer.Outcome outcome)
    {
        if (outcome == Transfer.Outcome.Stored)
        {
            End(isError: false);
            return;
        }
        Error = attempt.Error;
        var report = $"download failed: {attempt.Status} {URL} ({Error})";
        if (outcome == Transfer.Outcome.DiskFailed || (outcome == Transfer.Outcome.Refused && --triesLeft == 0))
        {
            slots.Release();
            Log.Error(report);
            End(isError: true);
            return;
        }
        Log.Warning(report);
        // The slot is kept through the pause, or a server that is down would be asked for every waiting file at once.
        Timers.After(RetrySeconds, Retry, Clock.Real);
    }

    void Retry()
    {
        Try(slots.Take(Priority));
        slots.Release();
    }

    void End(bool isError)
    {
        (IsDone, IsError) = (!isError, isError);
        InFlight.Remove(Path);
        foreach (var listener in Delegate.EnumerateInvocationList(ended))
            Guard.Run(listener, this, nameof(Downloader));
    }
}
