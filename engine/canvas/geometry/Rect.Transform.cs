namespace Korvane.Engine;

// What moves an object after it has been laid out. None of it disturbs its neighbours or costs a layout pass.
public sealed partial class Rect
{
    /// <summary>Moves it from where it was laid out, y up. This is what tweens drive.</summary>
    public Vector2 Offset { get; set => Renderer.Change(ref field, value); }

    /// <summary>A negative factor mirrors.</summary>
    public Vector2 Scale { get; set => Renderer.Change(ref field, value); } = Vector2.One;

    /// <summary>Degrees against the clock.</summary>
    public float Rotation { get; set => Renderer.Change(ref field, value); }

    /// <summary>Degrees with the clock, as layouts count.</summary>
    public float Turn { get => -Rotation; set => Rotation = -value; }

    /// <summary>Degrees about the x and the y axis, drawn flat: a card that flips grows narrow.</summary>
    public Vector2 Tilt { get; set => Renderer.Change(ref field, value); }

    /// <summary>Lets it stand between pixels, for what drifts slowly. All else is set on whole pixels, where it is sharpest.</summary>
    public bool Glides { get; set => Renderer.Change(ref field, value); }

    /// <summary>Its rectangle in its own space.</summary>
    public Bounds Bounds => new(-Size * Pivot, Size * (Vector2.One - Pivot));

    /// <summary>The upright box around its corners on the canvas.</summary>
    public Bounds CanvasBounds
    {
        get
        {
            var (a, b, c, d) = Corners;
            return new(Vector2.Min(Vector2.Min(a, b), Vector2.Min(c, d)), Vector2.Max(Vector2.Max(a, b), Vector2.Max(c, d)));
        }
    }

    /// <summary>As canvas points.</summary>
    public (Vector2 BottomLeft, Vector2 TopLeft, Vector2 TopRight, Vector2 BottomRight) Corners
    {
        get
        {
            var (min, max) = Bounds;
            return (ToCanvas(min), ToCanvas(new(min.X, max.Y)), ToCanvas(max), ToCanvas(new(max.X, min.Y)));
        }
    }

    /// <summary>Its pivot in the parent's space, without <see cref="Offset"/>.</summary>
    public Vector2 LocalPosition
    {
        get => PivotInParent - ParentSize * (Node.Parent?.Rect.Pivot ?? new Vector2(.5f));
        set => AnchoredPosition += value - LocalPosition;
    }

    /// <summary>Its pivot as a canvas point.</summary>
    public Vector2 CanvasPosition
    {
        get => ToCanvas(Vector2.Zero);
        set => AnchoredPosition += Node.Parent?.Rect is { } parent
            ? parent.ToLocal(value) - parent.ToLocal(CanvasPosition)
            : value - CanvasPosition;
    }

    public Vector2 WorldPosition { get => CanvasPosition * Display.WorldPerUnit; set => CanvasPosition = value / Display.WorldPerUnit; }

    /// <summary>From its drawing space (origin upper left, y down) to that of the whole picture.</summary>
    internal Matrix3x2 PageMatrix
    {
        get
        {
            Settle();
            return Node.Parent is { } parent ? LocalMatrix * parent.Rect.PageMatrix : LocalMatrix;
        }
    }

    /// <summary>From its drawing space to its parent's.</summary>
    internal Matrix3x2 LocalMatrix
    {
        get
        {
            var corner = new Vector2(Area.Left + Offset.X, Area.Top - Offset.Y);
            if (Rotation == 0 && Scale == Vector2.One && Tilt == Vector2.Zero)
                return Matrix3x2.CreateTranslation(corner);
            var centre = new Vector2(Area.Width * (across.Pivot ?? .5f), Area.Height * (1 - (up.Pivot ?? .5f)));
            var flattened = Vector2.Cos(Vector2.DegreesToRadians(new Vector2(Tilt.Y, Tilt.X)));
            return Matrix3x2.CreateScale(Scale, centre)
                * Matrix3x2.CreateRotation(float.DegreesToRadians(-Rotation), centre)
                * Matrix3x2.CreateScale(flattened, centre)
                * Matrix3x2.CreateTranslation(corner);
        }
    }

    public Vector2 ToCanvas(Vector2 local) => Display.PageToCanvas(Vector2.Transform(LocalToDrawing(local), PageMatrix));

    /// <summary>A canvas point in its own space; the pivot, if it is scaled to nothing.</summary>
    public Vector2 ToLocal(Vector2 point) => Matrix3x2.Invert(PageMatrix, out var inverse)
        ? DrawingToLocal(Vector2.Transform(Display.CanvasToPage(point), inverse))
        : Vector2.Zero;

    /// <summary>Where a canvas point lies in it: from 0 at the lower left to 1 at the upper right.</summary>
    public Vector2 ShareAt(Vector2 point) => ToLocal(point) / Vector2.Max(Size, Vector2.One) + Pivot;

    public bool Contains(Vector2 point) => Scale.X * Scale.Y != 0 && Bounds.Contains(ToLocal(point));

    internal Vector2 LocalToDrawing(Vector2 local) => new(local.X - Bounds.Min.X, Bounds.Max.Y - local.Y);

    internal Vector2 DrawingToLocal(Vector2 point) => new(point.X + Bounds.Min.X, Bounds.Max.Y - point.Y);
}
