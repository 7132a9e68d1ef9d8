using Korvane.Painter;

namespace Korvane.Content;

/// <summary>Makes what ships with the app and what the content server delivers. What has not changed is not made again.</summary>
public static class ContentBuilder
{
    /// <summary>The scene that shows the work to whoever waits for it. What it needs is made first.</summary>
    public const string WorkScene = "ContentWork";

    /// <summary>Holds "built-in" and "server".</summary>
    public static string DefaultFolder => Sources.PathOf("artifacts/content");

    /// <summary>The true game day.</summary>
    public static DateOnly Today => DateOnly.FromDateTime(GameDay.Of(DateTimeOffset.UtcNow));

    /// <summary>What fails is reported and left out; the rest is built all the same.</summary>
    /// <param name="progress">Hears every few seconds how far the work is, once its scene can be shown.</param>
    /// <param name="today">The game day of the server that will deliver it, if its clock is not the true one.</param>
    public static BuildResult Build(
        string? folder = null, IEnumerable<IContentStep>? steps = null, Action<BuildProgress>? progress = null, DateOnly? today = null)
    {
        folder ??= DefaultFolder;
        using var turn = WaitForTurn(Path.Combine(folder, "lock"));
        var day = today ?? Today;
        // A caller's own steps may be made of anything.
        var note = steps is null ? new BuildNote(folder, day) : null;
        if (note?.FindVersion() is { } upToDate)
            return new BuildResult(upToDate, 0, []);

        using var backlot = new Backlot();
        var work = new Work(progress);
        var content = new ContentSet(work, day);
        work.ForEach([.. steps ?? AllSteps()], step => step.GetType().Name, step => step.Declare(content));

        var builtIn = new BuiltInFolder(Path.Combine(folder, "built-in"), content, work);
        var server = new ServerFolder(Path.Combine(folder, "server"), content, work);
        work.Make([.. builtIn.FindMissing(WorkScene), .. server.FindMissing()]);
        builtIn.Finish();
        var version = server.Finish();
        if (work.Errors is [])
            note?.Write(version);
        return new BuildResult(version, work.Written, work.Errors);
    }

    static IDisposable WaitForTurn(string gate)
    {
        // Whoever only finds that all is up to date is gone sooner.
        using var notice = new Timer(
            _ => Console.WriteLine("The content is being built by another program. This one goes on afterwards."),
            null, TimeSpan.FromSeconds(1), Timeout.InfiniteTimeSpan);
        return FileLock.Take(gate);
    }

    static IEnumerable<IContentStep> AllSteps() => typeof(IContentStep).Assembly.GetTypes()
        .Where(type => type.IsClass && type.IsAssignableTo(typeof(IContentStep)))
        .Select(type => (IContentStep)Activator.CreateInstance(type)!);
}

public sealed record BuildResult(string Version, int Written, IReadOnlyList<string> Errors);
