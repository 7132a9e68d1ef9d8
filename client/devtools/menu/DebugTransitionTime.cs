/*
 * Measures the real time between the director's begin and end events and writes it to a text.
 * Transitions that touch a scene load are not measured, which the loader's two messages make
 * known. A manual measurement uses the same start time and keeps the transitions from changing it
 * until ManualStop.
 */
using Pellox.SceneLoaders.Messages;

namespace Pellox.Development;

/// <summary>How long the last move between views took. Two measurements in a row differ in colour.</summary>
public sealed class DebugTransitionTime : Component
{
    public Node root = null!;
    public Text text = null!;

    bool isSceneLoaderStarted;
    double? startedAt;

    public bool IsManualStart { get; private set; }

    /// <summary>With <see cref="ManualStop"/>, times anything else in place of the transitions.</summary>
    public static void ManualStart()
    {
        if (ComponentLocator.GetOrNull<DebugTransitionTime>() is { } timer)
            (timer.IsManualStart, timer.startedAt) = (true, Time.Real);
    }

    public static void ManualStop()
    {
        if (ComponentLocator.GetOrNull<DebugTransitionTime>() is not { } timer)
            return;
        // Stop shows a time only if a start is pending. Otherwise the old text stays.
        timer.IsManualStart = false;
        timer.Stop();
    }

    public void ToggleActiveTransitionText() => root.SetActive(!root.ActiveSelf);

    protected override void OnCreated()
    {
        Show(0);
        ViewDirector.OnBeginTransition += OnBeginTransition;
        ViewDirector.OnEndTransition += OnEndTransition;
        Broker.Default.Receive<LoaderStarted>().Subscribe(_ => isSceneLoaderStarted = true).AddTo(this);
        Broker.Default.Receive<Finished>().Subscribe(_ => isSceneLoaderStarted = false).AddTo(this);
    }

    protected override void OnDestroyed()
    {
        // These two have no AddTo to end them, so without this the director would go on calling a
        // destroyed component.
        ViewDirector.OnBeginTransition -= OnBeginTransition;
        ViewDirector.OnEndTransition -= OnEndTransition;
    }

    void OnBeginTransition()
    {
        // Null during a load also drops any older start, so the end of this transition shows
        // nothing.
        if (!IsManualStart)
            startedAt = isSceneLoaderStarted ? null : Time.Real;
    }

    void OnEndTransition()
    {
        if (!isSceneLoaderStarted && !IsManualStart)
            Stop();
    }

    // A transition that began during a scene load may end after it.
    void Stop()
    {
        // A start at 12.0 and an end at 12.35 show 0.35s.
        if (startedAt is { } start)
            Show(Time.Real - start);
        startedAt = null;
    }

    void Show(double seconds)
    {
        text.Value = $"TransTime: {seconds:0.###}s";
        root.SetState(States.On, !root.HasState(States.On));
    }
}
