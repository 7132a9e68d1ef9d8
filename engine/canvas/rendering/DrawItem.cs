using SkiaSharp;

namespace Korvane.Engine;

/// <summary>A graphic as it stands in one frame.</summary>
struct DrawItem
{
    public Graphic Graphic;

    /// <summary>From its drawing space, measured in pixels, to the target's pixels.</summary>
    public Matrix3x2 Matrix;

    public SKSize Size;
    public float Alpha;
    public SortingLayer Layer;
    public int Order;
    public bool CatchesTouches;

    /// <summary>The innermost mask around it, as an index into the list's masks; -1 for none.</summary>
    public int Mask;

    /// <summary>The pixels it may draw on; empty if it cannot be seen.</summary>
    public SKRectI Bounds;

    /// <summary>The pixels behind which nothing shows through.</summary>
    public SKRectI Hides;

    /// <summary>Changes with its looks and with the masks around it.</summary>
    public int Version, MaskState;

    public readonly bool LooksLike(in DrawItem other) => Version == other.Version && MaskState == other.MaskState
        && Alpha == other.Alpha && Matrix == other.Matrix && Size == other.Size && Bounds == other.Bounds;
}

/// <summary>A mask as it stands in one frame. <paramref name="Bounds"/> and <paramref name="State"/> include those around it.</summary>
readonly record struct MaskItem(Mask Mask, Matrix3x2 Matrix, SKSize Size, int Outer, SKRectI Bounds, int State);
