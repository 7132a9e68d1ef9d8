using System.Numerics;

namespace Korvane.Tour;

// Finding, pressing and waiting.
public sealed partial class GameSession
{
    const float PatienceSeconds = 30;
    const float RestSeconds = 0.6f;

    /// <summary>Raised in every frame that is waited through.</summary>
    internal event Action? Waiting;

    static TaskQueue Queue => TaskQueue.Current;

    // An error's dialog holds the queue and may leave taps blocked, and is at rest all the same.
    internal static bool IsBusy => Job.AnyAwaited || ComponentLocator.GetOrNull<ViewDirector>() is { IsIdle: false }
        || (ComponentLocator.GetOrNull<AppTasksSupervisor>() is { HasErrorHandling: true }
            ? Scenes.FindAll<CommonDialogBase>().Exists(dialog => dialog.IsAnimating)
            : Queue.HasTasks() || ComponentLocator.Get<TapBlocker>().IsBlocking);

    /// <summary>Pushes a view, and waits until it has come to rest.</summary>
    public void Open(string viewName, Properties? properties = null)
    {
        Views.Push(viewName, properties);
        Settle();
        RefuseNotice();
    }

    /// <summary>The layer of that class, the topmost if there are several.</summary>
    public T Layer<T>() where T : ViewLayer =>
        Views.AllViews.OfType<BaseView>().Select(view => view.GetLayerComponentOrNull<T>()).LastOrDefault(layer => layer is not null)
        ?? throw Stuck($"There is no {typeof(T).Name}");

    /// <summary>
    /// An object that is showing: by its name in the layout ("okButton", "dialog/okButton"), by the key of its text ("@button.back") or
    /// by its very words. Those that a pointer can reach come first, and <paramref name="index"/> counts among them from the top left.
    /// </summary>
    public Node Find(string name, int index = 0)
    {
        var showing = Scenes.FindAll<Component>().Select(component => component.Node)
            .SelectMany(node => node.Children.Prepend(node)).Distinct()
            .Where(node => node.ActiveInHierarchy && IsCalled(node, name)).ToList();
        var candidates = showing.FindAll(IsReachable) is [_, ..] reachable ? reachable : showing;
        return candidates.OrderBy(node => -MathF.Round(PointerScript.CenterOf(node).Y)).ThenBy(node => PointerScript.CenterOf(node).X)
            .ElementAtOrDefault(index) ?? throw Stuck($"Nothing called {name} is showing");
    }

    /// <summary>All that a pointer could press or drag just now.</summary>
    public List<Node> Pressables() => Pellox.Development.RandomPlayer.Pressables(IsReachable);

    /// <summary>Whether these words, or the text of this "@key", are part of a text that is showing.</summary>
    public bool Shows(string words) => Scenes.FindAll<Text>()
        .Exists(text => text.Node.ActiveInHierarchy && text.Value.Contains(WordsOf(words), StringComparison.Ordinal));

    /// <summary>Clicks what <see cref="Find"/> finds, and waits for all that follows. It must not end on a mere notice.</summary>
    public void Click(string name, int index = 0) => Click(Find(name, index));

    public void Click(Component component) => Click(component.Node);

    public void Click(Node node)
    {
        Press(node);
        Settle();
        RefuseNotice();
    }

    /// <summary>For what must count once, since many click twice on whatever they mean.</summary>
    public void DoubleClick(string name, int index = 0)
    {
        Press(Find(name, index));
        PointerScript.Click(Input.Primary.PressPosition);
        Settle();
        RefuseNotice();
    }

    /// <summary>A click without the waiting, to look at what is under way.</summary>
    public void Press(Node node)
    {
        if (!IsReachable(node))
            ScrollTo(node);
        if (!IsReachable(node))
            throw Stuck($"{node} cannot be clicked: the pointer meets {TopmostAt(node)?.Path ?? "nothing"}");
        // Whoever means two clicks in one place doesn't make a double click of them.
        var last = Input.Primary;
        if (Vector2.Distance(last.PressPosition, PointerScript.CenterOf(node)) < 20)
            Headless.RunUntil(() => Time.Unscaled - last.PressTime > 0.5, 1);
        PointerScript.Click(node);
    }

    public void Type(string fieldName, string text)
    {
        Click(fieldName);
        Input.Type(text);
        Settle();
    }

    /// <summary>The back key.</summary>
    public void Back()
    {
        PointerScript.Press(Key.Escape);
        Settle();
    }

    /// <summary>What is spent or given away here takes a click.</summary>
    public void ExpectNothingOfEnter()
    {
        string? pressed = null;
        CommonPushButton.Raising += Note;
        PointerScript.Press(Key.Enter);
        CommonPushButton.Raising -= Note;
        Expect(pressed is null, $"Enter leaves {pressed} alone");

        void Note(CommonPushButton button, LayoutEvent raised) => pressed ??= button.Node.Path;
    }

    /// <summary>Runs until no request, download, transition or tap block has been under way for a moment.</summary>
    public void Settle()
    {
        var busyAt = Time.Unscaled;
        WaitFor(() => Time.Unscaled - (busyAt = IsBusy ? Time.Unscaled : busyAt) >= RestSeconds, "the game to come to rest");
    }

    /// <summary>Breaks the stop off unless this is so now.</summary>
    public void Expect(bool isSo, string what)
    {
        if (!isSo)
            throw Stuck($"It was expected that {what}");
    }

    public void WaitFor(Func<bool> condition, string what = "the condition", float seconds = PatienceSeconds)
    {
        if (!Headless.RunUntil(IsMet, seconds))
            throw Stuck($"Waited in vain for {what}");

        bool IsMet()
        {
            Waiting?.Invoke();
            return condition();
        }
    }

    void RefuseNotice()
    {
        if (ComponentLocator.GetOrNull<ViewDirector>()?.TopView is BaseView { Failure: { } failure } view)
            throw Stuck($"{view.Name} shows only a notice: {failure}");
    }

    static void ScrollTo(Node node)
    {
        if (node.GetAbove<ScrollArea>() is not { Vertical: true } area)
            return;
        var below = PointerScript.CenterOf(area.Node).Y - PointerScript.CenterOf(node).Y;
        var share = area.NormalizedPosition.Y - below / Math.Max(1, area.Range.Y);
        area.NormalizedPosition = area.NormalizedPosition with { Y = Math.Clamp(share, 0, 1) };
        Headless.Run(0.1f);
    }

    static string WordsOf(string name) => name is ['@', .. var key] ? LocalizationText.Get(key) : name;

    static bool IsCalled(Node node, string name)
    {
        if (node.Get<Text>()?.Value == WordsOf(name))
            return true;
        var steps = name.Split('/');
        if (node.Name != steps[^1])
            return false;
        var above = node.Path.Split('/');
        return steps.All(above.Contains);
    }

    // A label or a picture is reached by way of the button that it lies on.
    public static bool IsReachable(Node node) => TopmostAt(node) is { } hit
        && (hit.IsAtOrBelow(node) || (node.GetAbove<CommonPushButton>() is { } button && hit.IsAtOrBelow(button.Node)));

    static Node? TopmostAt(Node node)
    {
        List<Hit> hits = [];
        HitTest.All(PointerScript.CenterOf(node), hits);
        return hits is [var topmost, ..] ? topmost.Node : null;
    }

    internal InvalidOperationException Stuck(string what)
    {
        var dialog = (Views.TopView as BaseView)?.Properties as CommonDialogProperties;
        return new($"""
            {what}.
              scene {Scenes.Active.Name}, views {string.Join(" > ", Views.Views.Select(view => view.Name))}
              {dialog?.Message} {dialog?.SubTitle}
              task {Queue.ExecutedTask.TaskName()}, taps blocked by {string.Join(", ", ComponentLocator.Get<TapBlocker>().Holders)}
              {string.Join("\n  ", problems)}
            """);
    }
}
