/*
 * Gives view tests a director that runs on scenes built in memory and logs what happens to them.
 * Build answers each scene request with a node carrying a RecordingLayer, whose hooks go to Heard,
 * while Record adds the broker's view messages to the same list, so both kinds keep their relative
 * order. Tests fill Extras, Held or Unbuilt before the scene concerned is requested, then move the
 * director and let Settle run the engine until it is at rest.
 */
using Pellox.Common;

namespace Korvane.Tests;

/// <summary>A director whose layer scenes are made on the spot, and write down every hook and message.</summary>
public abstract class ViewTest : EngineTest
{
    protected ViewTest()
    {
        Scenes.Source = Build;
        // The loader keeps this same set, so names a test adds later count at once.
        Screen.LayerLoader = new Loader(Unbuilt);
        ComponentLocator.Get<TapBlocker>();
        Broker.Default.Publishing += Record;
    }

    /// <summary>Without the "Town" in front and the "Layer" behind the names.</summary>
    protected List<string> Heard { get; } = [];

    /// <summary>Scenes that do not exist.</summary>
    protected HashSet<string> Unbuilt { get; } = [];

    /// <summary>Scenes that take as long as the test says, or fail.</summary>
    protected Dictionary<string, Job<Node>> Held { get; } = [];

    /// <summary>What a scene gets beside its layer.</summary>
    protected Dictionary<string, Action<RecordingLayer>> Extras { get; } = [];

    protected static Screen Screen => ComponentLocator.Get<Screen>();
    protected static ViewDirector Director => ViewDirector.Current;
    protected static RecordingLayer Top => ((View)Director.TopView!).GetLayerComponent<RecordingLayer>();

    protected static void Settle()
    {
        // An idle director is not enough: the tap blocker must have let go as well.
        RunUntil(() => Director.IsIdle && !ComponentLocator.Get<TapBlocker>().IsBlocking);
        Headless.Step(2);
    }

    protected void Open(params string[] names)
    {
        foreach (var name in names)
        {
            Director.Push(name);
            Settle();
        }
        Heard.Clear();
    }

    /// <summary>Everything heard until all is at rest, in order. Lines and commas both separate.</summary>
    protected void AssertHeard(string expected)
    {
        Settle();
        // Empty entries are kept, so a blank line or trailing comma in the expected text counts as
        // a line and fails the comparison.
        Assert.Equal(string.Join('\n', expected.Split([',', '\n'], StringSplitOptions.TrimEntries)), string.Join('\n', Heard));
    }

    protected Node MakeScene(string name)
    {
        var root = Node.Detached(name);
        var layer = root.Add(new RecordingLayer(hook => Heard.Add($"{Short(name)}.{hook}")));
        // Runs once the layer is on its node, so an extra can add to layer.Node.
        Extras.GetValueOrDefault(name)?.Invoke(layer);
        return root;
    }

    /// <summary>
    /// "TownHomeLayer" and "TownHome" both become "Home", so hooks and messages name a view alike.
    /// </summary>
    static string Short(string name) => name.Replace("Town", "").Replace("Layer", "");

    /// <summary>
    /// A held job is handed out once; the next request for that name gets a finished scene.
    /// </summary>
    Job<Node> Build(string name) => Held.Remove(name, out var held) ? held : Job.Completed(MakeScene(name));

    void Record(Type type, object? message)
    {
        // Skips layer messages that carry a publisher, and messages without a BaseView in a View
        // property. The rest read like "ViewPause Home".
        if (message is not ILayerMessage { Publisher: not null } && type.GetProperty("View")?.GetValue(message) is BaseView view)
            Heard.Add($"{type.Name} {Short(view.Name)}".Trim());
    }

    sealed class Loader(HashSet<string> unbuilt) : LayerLoader
    {
        public override bool Exists(string name) => !unbuilt.Contains(name);
    }
}

public sealed class RecordingLayer(Action<string> record) : ViewLayer
{
    /// <summary>
    /// Compared with the whole noted text, so "Enter" matches but "From" alone does not match "From
    /// TownHome".
    /// </summary>
    public string? ThrowsIn { get; set; }

    protected override void InitializeOnce() => Note("Initialize");
    protected override void OnLayerEnter() => Note("Enter");
    protected override void OnLayerResume() => Note("Resume");
    protected override void OnLayerRestore() => Note("Restore");
    protected override void OnLayerAppearOnce() => Note("AppearOnce");
    protected override void OnLayerAppear() => Note("Appear");
    protected override void OnLayerExit() => Note("Exit");
    protected override void OnLayerPause() => Note("Pause");
    protected override void OnLayerDisappear() => Note("Disappear");
    protected override void OnFinishEnterAnimation() => Note("Entered");
    protected override void OnFinishResumeAnimation() => Note("Resumed");
    protected override void OnFinishExitAnimation() => Note("Exited");
    protected override void OnFinishPauseAnimation() => Note("Paused");
    /// <summary>
    /// The view name stays unshortened here, as in "From TownInventory"; Trim drops the space left
    /// when properties are null.
    /// </summary>
    protected override void OnLayerResumeFrom(string viewName, Properties? properties) => Note($"From {viewName} {properties}".Trim());
    protected override void OnLayerVisible(bool isVisible) => Note($"Visible {isVisible}");

    void Note(string hook)
    {
        // Noted before throwing, so a failing hook still shows in the log.
        record(hook);
        if (hook == ThrowsIn)
            throw new InvalidOperationException(hook);
    }
}
