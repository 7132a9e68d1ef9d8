using SkiaSharp;

namespace Korvane.Engine;

// Layout is lazy. A change marks the rectangles it can affect; a parent places its children when one of them is next read or drawn.
public sealed partial class Rect
{
    static readonly List<Node> Resized = [];

    bool mustArrange = true;
    bool isMeasured;
    int wordsVersion = Texts.Version;
    bool awaitsSizeHook;
    float measuredWithin;
    Vector2 measured;

    /// <summary>The own size with which it was last placed; anchors and pivot depend on whether it had one.</summary>
    Vector2 placedBy;

    /// <summary>The size it would like: what was asked for, or else what it holds. Not a number where it takes what it gets.</summary>
    public Vector2 PreferredSize => Measure(float.NaN);

    /// <summary>In the parent's drawing space.</summary>
    internal SKRect Area { get; private set; }

    internal bool StandsFreely => IgnoreLayout || across.HasEdge || up.HasEdge;
    internal bool TakesRoom => Node.ActiveSelf && !Node.IsTemplate;

    /// <summary>Says that what it holds has changed in size.</summary>
    public void MarkDirty()
    {
        (isMeasured, mustArrange) = (false, true);
        Node.Parent?.Rect.MarkChildrenDirty();
        Renderer.NoteChange();
    }

    /// <summary>The size it would like within that width.</summary>
    public Vector2 Measure(float width)
    {
        if (across.Length is { } givenWidth && up.Length is { } givenHeight)
            return new(givenWidth, givenHeight);
        NoticeNewWords();
        var within = across.IsStretched && !float.IsNaN(width) ? width : across.Length ?? width;
        if (isMeasured && within.Equals(measuredWithin))
            return measured;
        var own = (Node.Get<Flow>() ?? Node.Get<IHasOwnSize>())?.Measure(within) ?? Vector2.NaN;
        (isMeasured, measuredWithin) = (true, within);
        return measured = new(across.Length ?? AtLeast(own.X, across.Least), up.Length ?? AtLeast(own.Y, up.Least));

        static float AtLeast(float own, float least) => least > 0 ? float.MaxNumber(own, least) : own;
    }

    internal static void RunSizeHooks()
    {
        // A hook may resize further objects, or lay out by itself; one that keeps resizing must not hold the frame.
        for (var budget = Resized.Count * 4; budget > 0 && Resized.Count > 0; budget--)
        {
            var node = Resized[^1];
            Resized.RemoveAt(Resized.Count - 1);
            node.Rect.awaitsSizeHook = false;
            node.Notify(Hook.SizeChanged);
        }
    }

    internal void MarkChildrenDirty()
    {
        mustArrange = true;
        if (Node.Get<Flow>() is not null)
            MarkDirty();
    }

    /// <summary>Places it in its parent, if it has none or that has not.</summary>
    internal void Settle()
    {
        if (Node.Parent?.Rect is not { } parent)
        {
            PlaceAlone(new SKSize(Display.Width, Display.Height));
            return;
        }
        parent.Settle();
        parent.Arrange();
        if (!TakesRoom)
            PlaceAlone(parent.Area.Size);
    }

    /// <summary>Places its children, if anything has changed for them.</summary>
    internal void Arrange()
    {
        NoticeNewWords();
        if (!mustArrange)
            return;
        mustArrange = false;
        var flow = Node.Get<Flow>();
        foreach (var child in Node.ChildSpan)
        {
            // A flow that is switched off leaves its children where they are, until code moves them.
            var rect = child.Rect;
            var keepsPlace = flow is not null && (flow.Enabled || (rect.across.Position is null && !rect.Area.IsEmpty));
            if (rect.TakesRoom && (rect.StandsFreely || !keepsPlace))
                rect.PlaceAlone(Area.Size);
        }
        if (flow is { Enabled: true })
            flow.Arrange(flow.Pad.Inside(SKRect.Create(Area.Size)));
    }

    internal void PlaceInFlow(float left, float top, float width, float height)
    {
        placedBy = new(width, height);
        Place(SKRect.Create(left + X, top + Y, width, height));
    }

    void PlaceAlone(SKSize parent)
    {
        placedBy = Measure(across.RoomIn(parent.Width));
        var (left, width) = across.Place(parent.Width, placedBy.X);
        var (bottom, height) = up.Place(parent.Height, placedBy.Y);
        Place(SKRect.Create(left, parent.Height - bottom - height, width, height));
    }

    void Place(SKRect area)
    {
        // Far down a long list, moving alone changes the last digits of a size.
        var isResized = Math.Abs(area.Width - Area.Width) > .02f || Math.Abs(area.Height - Area.Height) > .02f;
        Area = area;
        if (!isResized)
            return;
        mustArrange = true;
        if (!awaitsSizeHook)
            Resized.Add(Node);
        awaitsSizeHook = true;
    }

    void NoticeNewWords()
    {
        if (wordsVersion != Texts.Version)
            (wordsVersion, isMeasured, mustArrange) = (Texts.Version, false, true);
    }

    void MarkPlaceDirty() => Node.Parent?.Rect.mustArrange = true;

    void MarkAllBelowDirty()
    {
        (isMeasured, mustArrange) = (false, true);
        foreach (var child in Node.ChildSpan)
            child.Rect.MarkAllBelowDirty();
    }
}
