using SkiaSharp;

namespace Korvane.Engine;

/// <summary>
/// A well lies flat in its page; a slip is a tag with a point; speech has a tail on its left; flat has no grain and no line;
/// dashed is a place where something could lie.
/// </summary>
public enum Cut { Box, Well, FoldLeft, FoldRight, Tab, OpenTab, Round, Slip, Speech, Spark, Flat, Dashed }

/// <summary>Painted paper: buttons, pages, sheets, tags. To animate its colour, change <see cref="Graphic.Color"/>, not the fill.</summary>
public sealed class Surface : Graphic
{
    public Surface() => TakesInput = true;

    public SKColor Fill { get; set => Set(ref field, value); }
    public Cut Cut { get; set => Set(ref field, value); }
    public float Radius { get; set => Set(ref field, value); } = 14;

    /// <summary>How dark its shadow is, from 0 to 1.</summary>
    public float Shadow { get; set => Set(ref field, value); } = .42f;

    /// <summary>A thin second line runs inside the edge.</summary>
    public bool Lined { get; set => Set(ref field, value); }

    /// <summary>The colour of that line, where it does not follow from the fill.</summary>
    public SKColor? Inner { get; set => Set(ref field, value); }

    /// <summary>The colour of the edge, where it does not follow from the fill.</summary>
    public SKColor? Outline { get; set => Set(ref field, value); }

    /// <summary>The width of an edge that has a colour of its own.</summary>
    public float OutlineWidth { get; set => Set(ref field, value); } = 2.4f;

    /// <summary>Marks it as chosen: it lies in a ring of this colour, with a tick.</summary>
    public SKColor? Ring { get; set => Set(ref field, value); }

    SurfaceDesign Design => new(Cut, Fill, Radius, Shadow, Lined, Inner, Outline, OutlineWidth, Ring);

    protected internal override SKRect Extent(SKRect area) => Design.Overhang.Around(area);

    protected internal override void Draw(Brush brush) => brush.DrawPaper(Design, Color);
}
