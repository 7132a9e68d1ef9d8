namespace Korvane.Engine;

/// <summary>
/// The picture that is letter-boxed into the window, and its three measures, all with y up: canvas points are units from its centre,
/// screen points are pixels from its lower left corner, and the world is ten high.
/// </summary>
public static class Display
{
    public const float Width = 1334;
    public const float Height = 750;
    public const float WorldPerUnit = 10 / Height;

    static Display() => MainLoop.Resetting += () => (PixelsPerUnit, PixelShare, SafeShare) = (1, 1, new(default, Vector2.One));

    public static Vector2 Size => new(Width, Height);
    public static Bounds Bounds => new(-Size / 2, Size / 2);
    public static int PixelWidth => (int)MathF.Round(Width * PixelsPerUnit);
    public static int PixelHeight => (int)MathF.Round(Height * PixelsPerUnit);
    public static Vector2 PixelSize => new(PixelWidth, PixelHeight);

    /// <summary>Below 1 the picture is painted with only that share of its pixels, and stretched to its place in the window.</summary>
    public static float PixelShare { get; set => Renderer.Change(ref field, value); } = 1;

    /// <summary>The part of the picture that no notch or rounded corner of the screen covers, from 0 to 1 each way.</summary>
    public static Bounds SafeShare { get; set; } = new(default, Vector2.One);

    public static float PixelsPerUnit
    {
        get => field * MathF.Sqrt(PixelShare);
        set
        {
            field = Math.Max(value, .05f);
            Renderer.NoteChange();
        }
    } = 1;

    /// <summary>Makes the picture the largest that fits a window of this many pixels, and tells its size there.</summary>
    public static (int Width, int Height) FitInto(int width, int height)
    {
        var scale = PixelsPerUnit = Math.Min(width / Width, height / Height);
        return ((int)MathF.Round(Width * scale), (int)MathF.Round(Height * scale));
    }

    /// <summary>Turns a canvas point into units from the upper left corner with y down, as everything is drawn.</summary>
    internal static Vector2 CanvasToPage(Vector2 point) => new(point.X + Width / 2, Height / 2 - point.Y);

    internal static Vector2 PageToCanvas(Vector2 point) => new(point.X - Width / 2, Height / 2 - point.Y);
}
