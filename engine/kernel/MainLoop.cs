using System.Collections.Concurrent;
using R3;

namespace Korvane.Engine;

/// <summary>The frame. A window steps it, or a test does.</summary>
public static class MainLoop
{
    static readonly ConcurrentQueue<Action> Posted = new();
    static readonly MainThreadContext Context = new();
    static int mainThreadId;

    public static bool IsMainThread => Environment.CurrentManagedThreadId == mainThreadId;

    /// <summary>Raised by <see cref="Start"/>: whoever keeps static state forgets it here, so that each test begins afresh.</summary>
    public static event Action? Resetting;

    /// <summary>Counts the starts, so that work left over from an earlier one is not delivered.</summary>
    internal static int Run { get; private set; }

    /// <summary>Makes the calling thread the main thread of an empty world.</summary>
    public static void Start()
    {
        Run++;
        mainThreadId = Environment.CurrentManagedThreadId;
        SynchronizationContext.SetSynchronizationContext(Context);
        ObservableSystem.DefaultFrameProvider = FrameStreams.Instance;
        ObservableSystem.DefaultTimeProvider = Timers.Scaled;
        ObservableSystem.RegisterUnhandledExceptionHandler(static exception => Log.Error("A subscriber failed.", exception));

        Scenes.Reset();
        Resetting?.Invoke();
        DataFolder.Close();
        Broker.Default.Clear();
        FrameStreams.Instance.Reset();
        Tweener.KillAll();
        Posted.Clear();
        Input.Reset();
        Application.Reset();
        Time.Reset();
        Log.Reset();
    }

    /// <summary>From any thread: runs <paramref name="action"/> at the start of the next frame.</summary>
    public static void Post(Action action) => Posted.Enqueue(action);

    public static void Step(float seconds)
    {
        Time.Advance(seconds);
        RunPosted();
        Scenes.BringUpArrivals();
        Input.Step();
        Mixer.Step();

        Renderer.LayOut();
        ComponentSchedule.Start();
        ComponentSchedule.Update();
        FrameStreams.Instance.Step();
        Routine.StepAll(atEndOfFrame: false);
        Tweener.StepAll();
        Timeline.StepAll();

        ComponentSchedule.LateUpdate();
        Renderer.FinishFrame();

        Routine.StepAll(atEndOfFrame: true);
        ComponentSchedule.RunLastHooks();
    }

    static void RunPosted()
    {
        for (var count = Posted.Count; count > 0 && Posted.TryDequeue(out var action); count--)
            Guard.Run(action, "posted work");
    }

    sealed class MainThreadContext : SynchronizationContext
    {
        public override void Post(SendOrPostCallback callback, object? state) => MainLoop.Post(() => callback(state));
    }
}
