/*
 * Shrinks or grows a drawing rectangle, y down, by a separate amount on each side.
 */
using SkiaSharp;

namespace Korvane.Engine;

/// <summary>A distance for each side of a rectangle.</summary>
public readonly record struct Edges(float Left, float Top, float Right, float Bottom)
{
    public Edges(float all) : this(all, all, all, all) { }

    public Edges(float across, float down) : this(across, down, across, down) { }

    public float Horizontal => Left + Right;
    public float Vertical => Top + Bottom;

    /// <summary>
    /// Nothing is clamped: an area 10 wide with 6 on both sides comes out -2 wide.
    /// </summary>
    internal SKRect Inside(SKRect area) => new(area.Left + Left, area.Top + Top, area.Right - Right, area.Bottom - Bottom);

    internal SKRect Around(SKRect area) => new(area.Left - Left, area.Top - Top, area.Right + Right, area.Bottom + Bottom);
}
