/*
 * Puts a parsed layout on a new canvas and steps the headless engine once, so a test receives the
 * node after its first frame. Derived tests feed event words into one ordered list through Hear;
 * AssertHeard compares that list as a single spaced string.
 */
using Pellox.Common;

namespace Korvane.Tests;

/// <summary>Widgets from the real theme, on a canvas, under the real tap blocker.</summary>
public abstract class WidgetTest : ContentTest
{
    protected WidgetTest() => ComponentLocator.Get<TapBlocker>();

    protected static bool IsBlocked => ComponentLocator.Get<TapBlocker>().IsBlocking;

    protected List<string> Heard { get; } = [];

    public static Node Show(string layout)
    {
        var canvas = new Node("Canvas");
        canvas.Add<Canvas>();
        var node = Layouts.Parse(layout).Instantiate(canvas);
        Headless.Step();
        return node;
    }

    protected static T Show<T>(string layout) where T : class => Show(layout).GetBelow<T>()!;

    protected static Vector2 At(Component widget) => PointerScript.CenterOf(widget.Node);

    protected void Hear(LayoutEvent source, string word) => source.AddListener(() => Heard.Add(word));

    protected void AssertHeard(string expected)
    {
        Assert.Equal(expected, string.Join(' ', Heard));
        // Emptied only after a match, so the next assertion in the same test starts from silence.
        Heard.Clear();
    }
}
