using Korvane.Engine;
using Pellox.SceneLoaders.Messages;
using R3;
using Thandry.Services.Core;
using Thandry.Services.View;

namespace Korvane.Benchmarks;

/// <summary>Paints and times the frames in which a view first opens, from its push until it has been at rest for a moment.</summary>
sealed class Openings : IDisposable
{
    public const string Home = "TownHome";

    const float RestSeconds = 0.4f;

    readonly IDisposable listening;
    readonly List<string> opening = [];
    double restsAt;
    double excused;

    public Openings()
    {
        listening = Disposable.Combine(
            Broker.Default.Receive<TransitionEnter>().Select(transition => transition.ToView?.Name).WhereNotNull().Subscribe(Begin),
            // The home screen comes with the Town's scene and its resident views.
            Broker.Default.Receive<LoadStarted>().Where(load => load.NextScene == Names.Scenes.Town).Subscribe(_ => Begin(Home)));
        Headless.Runner = RunFrame;
    }

    /// <summary>In milliseconds of the main thread, by the view's name.</summary>
    public Dictionary<string, double> LongestFrames { get; } = [];

    public void Dispose()
    {
        listening.Dispose();
        Headless.Runner = null;
    }

    static void Paint() => Renderer.Render();

    void Begin(string name)
    {
        if (!LongestFrames.TryAdd(name, 0))
            return;

        // In a window, what is already on the screen would have been painted long ago.
        if (opening.Count == 0)
            excused = Meters.ThreadMillisecondsOf(Paint);
        opening.Add(name);
        (restsAt, Headless.DecodesOnDemand) = (Time.Unscaled + RestSeconds, false);
    }

    void RunFrame(Action step)
    {
        excused = 0;
        var pauses = GC.GetTotalPauseDuration();
        var took = Meters.ThreadMillisecondsOf(step) - excused;
        if (opening.Count == 0)
            return;
        took += Meters.ThreadMillisecondsOf(Paint);
        // The collector strikes whichever view happens to open just then, and takes longer than most of them.
        took -= (GC.GetTotalPauseDuration() - pauses).TotalMilliseconds;
        foreach (var name in opening)
            LongestFrames[name] = Math.Max(LongestFrames[name], took);

        if (ComponentLocator.GetOrNull<ViewDirector>() is { IsIdle: false } || ComponentLocator.Get<SceneTransition>().IsLoading)
            restsAt = Time.Unscaled + RestSeconds;
        if (Time.Unscaled < restsAt)
            return;
        opening.Clear();
        Headless.DecodesOnDemand = true;
    }
}
