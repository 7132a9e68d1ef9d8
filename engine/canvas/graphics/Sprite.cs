using SkiaSharp;

namespace Korvane.Engine;

/// <summary>A picture, or a part of one. Its pixels are decoded when they are first needed, by whichever thread that is.</summary>
public sealed class Sprite
{
    readonly Lazy<(SKImageInfo Info, Lazy<SKImage?>? Pixels)> loaded;
    readonly SKRectI part;

    public Sprite(SKImage image) : this(() => image) { }

    /// <param name="load">Answers null if there is no picture; nothing is drawn then.</param>
    public Sprite(Func<SKImage?> load) => loaded = new(() => load() is { } image ? Open(image) : default);

    public string Name { get; init; } = "";

    /// <summary>The part of the picture, in its pixels; all of it unless given.</summary>
    public SKRectI Source { get => IsWholeImage ? loaded.Value.Info.Rect : part; init => part = value; }

    /// <summary>In pixels: the rim that keeps its size when the sprite is stretched.</summary>
    public Edges Border { get; init; }

    public float PixelsPerUnit { get; init; } = 1;

    // Whoever gave the picture may have freed it since.
    public SKImage? Image => loaded.Value.Pixels?.Value is { Handle: not 0 } image ? image : null;

    /// <summary>Its natural size in units.</summary>
    public Vector2 Size => new Vector2(Source.Width, Source.Height) / PixelsPerUnit;

    internal bool IsWholeImage => part.IsEmpty;
    internal bool IsOpaque => loaded.Value.Info.IsOpaque;

    /// <summary>From the bytes of a PNG, WebP or JPEG file.</summary>
    public static Sprite FromEncoded(byte[] bytes, float pixelsPerUnit = 1) =>
        new(() => SKImage.FromEncodedData(bytes)) { PixelsPerUnit = pixelsPerUnit };

    /// <summary>
    /// The pixels of such a file, ready to be drawn; null if it is none. A large one takes longer than a frame: call it on another thread.
    /// </summary>
    public static SKImage? Decode(byte[] bytes)
    {
        using var encoded = bytes is [] ? null : SKImage.FromEncodedData(bytes);
        return encoded is null ? null : Decode(encoded, Describe(encoded));
    }

    public override string ToString() => Name;

    /// <summary>The largest box of its proportions in the middle of the area, or the smallest that covers it.</summary>
    internal SKRect FittedTo(SKRect area, bool covers = false)
    {
        var factors = new Vector2(area.Width, area.Height) / Vector2.Max(Size, new Vector2(.001f));
        var size = Size * (covers ? Math.Max(factors.X, factors.Y) : Math.Min(factors.X, factors.Y));
        return SKRect.Create(area.MidX - size.X / 2, area.MidY - size.Y / 2, size.X, size.Y);
    }

    // Any other pixel format, or a colour space, makes every copy of it ten times slower.
    static SKImageInfo Describe(SKImage image) =>
        Surfaces.Describe(new(image.Width, image.Height), image.AlphaType == SKAlphaType.Opaque);

    static (SKImageInfo, Lazy<SKImage?>?) Open(SKImage image)
    {
        var info = Describe(image);
        return (info, !image.IsLazyGenerated && image.Info == info ? new(image) : new(() => Decode(image, info)));
    }

    static SKImage? Decode(SKImage image, SKImageInfo info)
    {
        if (image.Handle == 0)
            return null;
        PixelMemory.NoteTaken(info.BytesSize64);
        using var data = SKData.Create(info.BytesSize64);
        return image.ReadPixels(info, data.Data, info.RowBytes, 0, 0, SKImageCachingHint.Disallow) ? SKImage.FromPixels(info, data) : null;
    }
}
