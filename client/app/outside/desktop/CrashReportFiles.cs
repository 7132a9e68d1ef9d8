/*
 * Start subscribes to the log and to unhandled exceptions, and both lead to Send, which writes the
 * text with the current attributes and breadcrumbs. A timer then adds the picture on a later tick,
 * with lacksPicture carrying the path from one to the other. Disposing what Start returned ends
 * all three, but attributes and breadcrumbs stay.
 */
using System.Text;

namespace Pellox.Outside;

/// <summary>Writes each report as a text file with a picture beside it. An exception is reported once a run, and old reports go.</summary>
public sealed class CrashReportFiles : ICrashReportService
{
    const int KeptBreadcrumbs = 64;
    const int KeptReports = 20;

    // Exceptions are logged on any thread.
    readonly Lock gate = new();
    readonly OrderedDictionary<string, string?> attributes = [];
    readonly Queue<string> breadcrumbs = [];
    readonly HashSet<string> reported = [];
    string recipient = "";
    string? lacksPicture;
    int count;

    public string Folder { get; } = Path.Combine(StandIn.Folder, "crashes");

    public IDisposable Start(Uri submissionUrl)
    {
        recipient = submissionUrl.Host;
        Log.Written += OnLogged;
        AppDomain.CurrentDomain.UnhandledException += OnUnhandled;
        var pictures = Timers.Every(0.1, TakePicture, Clock.Unscaled);
        return Disposable.Create(() =>
        {
            Log.Written -= OnLogged;
            AppDomain.CurrentDomain.UnhandledException -= OnUnhandled;
            pictures.Dispose();
        });
    }

    public void SetAttribute(string key, string? value)
    {
        lock (gate)
            attributes[key] = value;
    }

    public void LeaveBreadcrumb(string message)
    {
        lock (gate)
        {
            // The queue is trimmed after adding, so the 65th breadcrumb pushes out the first.
            breadcrumbs.Enqueue($"{ServerDateTime.Now:HH:mm:ss.fff} {message}");
            if (breadcrumbs.Count > KeptBreadcrumbs)
                breadcrumbs.Dequeue();
        }
    }

    public void Send(string message)
    {
        var report = Secrets.Mask(Describe(message));
        // The time comes first so that names sort by age; the counter separates reports of the
        // same second.
        var name = $"{ServerDateTime.Now:yyyyMMdd-HHmmss}-{Interlocked.Increment(ref count):000}.txt";
        StandIn.Write(Path.Combine(Folder, name), path =>
        {
            File.WriteAllText(path, report);
            // Set only after the text is written, so a picture is not taken for a report that
            // failed to be.
            lacksPicture = path;
            // With 21 reports, SkipLast(20) yields just the oldest. Deleting a picture that was
            // never taken is harmless, since File.Delete ignores a missing file.
            foreach (var old in Directory.GetFiles(Folder, "*.txt").Order(StringComparer.Ordinal).SkipLast(KeptReports))
                Array.ForEach([old, PictureOf(old)], File.Delete);
        });
    }

    static string PictureOf(string report) => Path.ChangeExtension(report, ".png");

    string Describe(string message)
    {
        var text = new StringBuilder($"{message}\n\nFor: {recipient}\n");
        // Held while reading, because a change to either collection during the loop would make the
        // enumeration throw.
        lock (gate)
        {
            foreach (var (key, value) in attributes)
                text.Append($"{key}: {value}\n");
            return text.Append("\nBreadcrumbs\n").AppendJoin('\n', breadcrumbs).Append('\n').ToString();
        }
    }

    void OnLogged(LogEntry entry)
    {
        // The key is type and stack trace without the message, so the same failure with different
        // texts is reported once.
        if (entry.Exception is { } exception && reported.Add($"{exception.GetType()}{exception.StackTrace}"))
            Send(entry.ToString());
    }

    void OnUnhandled(object sender, UnhandledExceptionEventArgs unhandled) => Send($"{unhandled.ExceptionObject}");

    // Not where the exception was logged: that may be another thread, or the middle of painting.
    void TakePicture()
    {
        // Reads and clears the path in one step, so each is taken up once.
        if (Interlocked.Exchange(ref lacksPicture, null) is { } report)
            StandIn.Write(PictureOf(report), path => File.WriteAllBytes(path, Renderer.ToPng()));
    }
}
