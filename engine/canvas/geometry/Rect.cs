namespace Korvane.Engine;

/// <summary>
/// Where an object stands in its parent. Layouts say it with distances from the parent's edges; code may also use anchors (y up).
/// Along an axis for which nothing is said it keeps its own size in the middle, or fills the parent if it has none.
/// Reading a size or a position lays out whatever that needs.
/// </summary>
public sealed partial class Rect
{
    Axis across, up;

    internal Rect(Node node) => Node = node;

    public Node Node { get; }

    public float? Left { get => across.Low; set => Set(ref across, across with { Low = value, Position = null, SizeDelta = null }); }
    public float? Right { get => across.High; set => Set(ref across, across with { High = value, Position = null, SizeDelta = null }); }
    public float? Top { get => up.High; set => Set(ref up, up with { High = value, Position = null, SizeDelta = null }); }
    public float? Bottom { get => up.Low; set => Set(ref up, up with { Low = value, Position = null, SizeDelta = null }); }

    /// <summary>The width that was asked for; <see cref="Size"/> is what came of it.</summary>
    public float? Width { get => across.Length; set => Set(ref across, across with { Length = value }); }

    public float? Height
    {
        get => up.Length;
        set
        {
            if (Set(ref up, up with { Length = value }) && Node.Get<Surface>() is not null)
                MarkAllBelowDirty();
        }
    }

    public float MinWidth { get => across.Least; set => Set(ref across, across with { Least = value }); }
    public float MinHeight { get => up.Least; set => Set(ref up, up with { Least = value }); }

    /// <summary>A shift to the right, also within a row.</summary>
    public float X { get => across.Shift; set => Move(ref across, across with { Shift = value }); }

    /// <summary>A shift downwards, as layouts count.</summary>
    public float Y { get => -up.Shift; set => Move(ref up, up with { Shift = -value }); }

    /// <summary>In a row or column it takes its share of the room that is left.</summary>
    public bool Grow { get; set => Set(ref field, value); }

    /// <summary>It stands freely in a row, column or grid, as one that names an edge does.</summary>
    public bool IgnoreLayout { get; set => Set(ref field, value); }

    public Vector2 AnchorMin
    {
        get => Anchors.Min;
        set => Set(across with { AnchorMin = value.X }, up with { AnchorMin = value.Y });
    }

    public Vector2 AnchorMax
    {
        get => Anchors.Max;
        set => Set(across with { AnchorMax = value.X }, up with { AnchorMax = value.Y });
    }

    /// <summary>The origin of its local space. Once set it is also what it turns and scales about; until then that is its middle.</summary>
    public Vector2 Pivot
    {
        get
        {
            Settle();
            return new(across.PivotAt(placedBy.X), up.PivotAt(placedBy.Y));
        }
        set => Set(across with { Pivot = value.X }, up with { Pivot = value.Y });
    }

    /// <summary>From the anchors to the pivot. A row, column or grid overrules it.</summary>
    public Vector2 AnchoredPosition
    {
        get => PivotInParent - AnchorInParent;
        set
        {
            Move(ref across, across with { Position = value.X - across.Shift });
            Move(ref up, up with { Position = value.Y - up.Shift });
        }
    }

    /// <summary>The size as laid out, without <see cref="Scale"/>. Setting it sets width and height.</summary>
    public Vector2 Size
    {
        get
        {
            Settle();
            return new(Area.Width, Area.Height);
        }
        set => (Width, Height) = (value.X, value.Y);
    }

    /// <summary>How much larger it is than the space between its anchors.</summary>
    public Vector2 SizeDelta
    {
        get => Size - Anchors.Size * ParentSize;
        set
        {
            // An axis that is only handed back keeps following its content or its parent.
            var now = SizeDelta;
            Set(value.X == now.X ? across : Resized(across, value.X), value.Y == now.Y ? up : Resized(up, value.Y));

            static Axis Resized(Axis axis, float delta) =>
                axis.IsStretched ? axis with { SizeDelta = delta } : axis with { Length = delta };
        }
    }

    /// <summary>From the lower left anchor to the lower left corner.</summary>
    public Vector2 OffsetMin { get => AnchoredPosition - SizeDelta * Pivot; set => SetOffsets(value, OffsetMax); }

    /// <summary>From the upper right anchor to the upper right corner.</summary>
    public Vector2 OffsetMax { get => AnchoredPosition + SizeDelta * (Vector2.One - Pivot); set => SetOffsets(OffsetMin, value); }

    Bounds Anchors
    {
        get
        {
            Settle();
            var (x, y) = (across.Anchors(placedBy.X), up.Anchors(placedBy.Y));
            return new(new(x.Min, y.Min), new(x.Max, y.Max));
        }
    }

    Vector2 ParentSize => Node.Parent?.Rect.Size ?? Display.Size;
    Vector2 PivotInParent => Size * Pivot + new Vector2(Area.Left, ParentSize.Y - Area.Bottom);
    Vector2 AnchorInParent => ParentSize * (Anchors.Min + Anchors.Size * Pivot);

    internal void PlaceLike(Rect other)
    {
        Set(other.across, other.up);
        (Grow, IgnoreLayout, Glides) = (other.Grow, other.IgnoreLayout, other.Glides);
        (Offset, Scale, Rotation, Tilt) = (other.Offset, other.Scale, other.Rotation, other.Tilt);
    }

    void SetOffsets(Vector2 min, Vector2 max)
    {
        var pivot = Pivot;
        SizeDelta = max - min;
        AnchoredPosition = min + (max - min) * pivot;
    }

    void Set(Axis newAcross, Axis newUp)
    {
        Set(ref across, newAcross);
        Set(ref up, newUp);
    }

    bool Set<T>(ref T member, T value)
    {
        var changed = Renderer.Change(ref member, value);
        if (changed)
            MarkDirty();
        return changed;
    }

    void Move(ref Axis axis, Axis value)
    {
        if (Renderer.Change(ref axis, value))
            MarkPlaceDirty();
    }
}
