using SkiaSharp;

namespace Korvane.Engine;

/// <summary>A picture, or a part of one. It is decoded when it is first needed, by whichever thread that is.</summary>
public sealed class Sprite
{
    readonly Lazy<SKImage?> image;

    public Sprite(SKImage image) : this(() => image) { }

    /// <param name="load">Answers null if there is no picture; nothing is drawn then.</param>
    public Sprite(Func<SKImage?> load) => image = new(() => load() is { } loaded ? Decoded(loaded) : null);

    public string Name { get; init; } = "";

    /// <summary>The part of the picture, in its pixels; all of it unless given.</summary>
    public SKRectI Source { get => field.IsEmpty && Image is { } whole ? SKRectI.Create(whole.Width, whole.Height) : field; init; }

    /// <summary>In pixels: the rim that keeps its size when the sprite is stretched.</summary>
    public Edges Border { get; init; }

    public float PixelsPerUnit { get; init; } = 1;
    public SKImage? Image => image.Value;

    /// <summary>Its natural size in units.</summary>
    public Vector2 Size => new Vector2(Source.Width, Source.Height) / PixelsPerUnit;

    /// <summary>From the bytes of a PNG, WebP or JPEG file.</summary>
    public static Sprite FromEncoded(byte[] bytes, float pixelsPerUnit = 1) =>
        new(() => SKImage.FromEncodedData(bytes)) { PixelsPerUnit = pixelsPerUnit };

    public override string ToString() => Name;

    /// <summary>The largest box of its proportions in the middle of the area, or the smallest that covers it.</summary>
    internal SKRect FittedTo(SKRect area, bool covers = false)
    {
        var factors = new Vector2(area.Width, area.Height) / Vector2.Max(Size, new Vector2(.001f));
        var size = Size * (covers ? Math.Max(factors.X, factors.Y) : Math.Min(factors.X, factors.Y));
        return SKRect.Create(area.MidX - size.X / 2, area.MidY - size.Y / 2, size.X, size.Y);
    }

    static SKImage? Decoded(SKImage image) => image.IsLazyGenerated ? image.ToRasterImage(ensurePixelData: true) : image;
}
