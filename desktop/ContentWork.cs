using System.Diagnostics;
using Korvane.Content;
using Korvane.Engine;
using MasterData;
using Pellox.Common;
using Thandry.Services.Core;

namespace Korvane.Desktop;

/// <summary>Brings the content up to date before the game begins. If that takes a while, the window shows how far it is.</summary>
sealed class ContentWork
{
    static readonly TimeSpan WorthShowing = TimeSpan.FromSeconds(5);

    readonly TaskCompletionSource isLong = new();
    readonly Task<BuildResult> build;
    (BuildProgress Progress, long At) latest;

    /// <summary>Returns once it is over, or known to take a while.</summary>
    public ContentWork(string folder, DateOnly today)
    {
        build = Task.Factory.StartNew(
            () => ContentBuilder.Build(folder, progress: Follow, today: today), TaskCreationOptions.LongRunning);
        TakesLong = Task.WaitAny(build, isLong.Task) > 0;
    }

    public bool TakesLong { get; }

    /// <summary>The mistakes in the sources, once it is over.</summary>
    public IReadOnlyList<string> Errors => build.GetAwaiter().GetResult().Errors;

    /// <summary>False if the player has closed the window. The next start goes on from there.</summary>
    public bool ShowIn(GameWindow window)
    {
        // Before the game's own start, texts come in the player's language, or else in the system's.
        Locale.Initialize();
        var screen = BuiltIn.Load<Template>(ContentBuilder.WorkScene)!.Instantiate();
        var (bar, timeText) = (screen.GetBelow<DownloadBar>()!, screen.Find("timeText")!.Get<Text>()!);
        return window.RunUntil(() =>
        {
            var (share, left) = Estimate();
            bar.UpdateProgress(Math.Max(bar.progressBar.Value, (float)share));
            timeText.Value = left.TotalMinutes > 1
                ? TimeUtility.GetRemainingTimeString(TimeUtility.RoundUpWait(left))
                : LocalizationText.Format("work.seconds", Math.Max(1, Math.Ceiling(left.TotalSeconds / 10)) * 10);
            return build.IsCompleted;
        });
    }

    // Between two reports it goes on, and slower the longer the next one is overdue.
    BuildProgress Estimate()
    {
        lock (isLong)
        {
            var rest = Math.Exp(-Stopwatch.GetElapsedTime(latest.At) / (latest.Progress.Left + TimeSpan.FromSeconds(1)));
            return new(1 - (1 - latest.Progress.Share) * rest, latest.Progress.Left * rest);
        }
    }

    void Follow(BuildProgress progress)
    {
        Game.Print(Console.Out, progress);
        lock (isLong)
            latest = (progress, Stopwatch.GetTimestamp());
        if (progress.Left > WorthShowing)
            isLong.TrySetResult();
    }
}
