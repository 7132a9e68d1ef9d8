namespace Korvane.Engine;

/// <summary>
/// What is said about a rectangle along one axis, counted from left or bottom. Anchors follow from the edges unless given.
/// </summary>
record struct Axis
{
    public float? Low, High, Length;
    public float? AnchorMin, AnchorMax, Pivot, Position, SizeDelta;
    public float Shift, Least;

    public readonly bool HasAnchors => AnchorMin is not null || AnchorMax is not null;
    public readonly bool HasEdge => Low is not null || High is not null;
    public readonly bool IsStretched => HasAnchors ? Anchors(0) is var (min, max) && min != max : Low is not null && High is not null;

    public readonly (float Min, float Max) Anchors(float own) =>
        HasAnchors ? (AnchorMin ?? .5f, AnchorMax ?? .5f)
        : float.IsNaN(own) || (Low is not null && High is not null) ? (0, 1)
        : Low is not null ? (0, 0)
        : High is not null ? (1, 1)
        : (.5f, .5f);

    public readonly float PivotAt(float own) => Pivot ?? (!HasAnchors && Anchors(own) is var (min, max) && min == max ? min : .5f);

    /// <summary>The length it gets whatever it holds; for one that is not stretched, the most it could take.</summary>
    public readonly float RoomIn(float parent)
    {
        var (min, max) = IsStretched ? Anchors(0) : (0, 1);
        return parent * (max - min) + (IsStretched && SizeDelta is { } delta ? delta : -(Low ?? 0) - (High ?? 0));
    }

    public readonly (float Start, float Length) Place(float parent, float own)
    {
        var (min, max) = Anchors(own);
        var pivot = PivotAt(own);
        var length = min != max ? RoomIn(parent) : float.IsNaN(own) ? 0 : own;
        var start = Position is null && (Low is not null || min != max) ? parent * min + (Low ?? 0)
            : Position is null && High is { } high ? parent * max - high - length
            : parent * float.Lerp(min, max, pivot) + (Position ?? 0) - length * pivot;
        return (start + Shift, length);
    }
}
