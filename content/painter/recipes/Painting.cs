namespace Korvane.Painter;

/// <summary>A finished picture. <paramref name="Notes"/> are the <see cref="Life"/> of a place or the joints of a figure.</summary>
/// <param name="Density">Pixels to a screen unit.</param>
public sealed record Painting(SKBitmap Pixels, float Density, object? Notes = null) : IDisposable
{
    /// <summary>Masks are read as numbers and must not be smeared.</summary>
    public bool IsExact { get; init; }

    public byte[] Encode()
    {
        if (!IsExact && !Pixels.IsOpaque())
        {
            using var straight = Pixels.Straight();
            return Webp.Write(Pixels.Width, Pixels.Height, [Webp.Frame.Of(straight, Pixels.PaintedArea(), 90)]);
        }
        using var pixmap = Pixels.PeekPixels();
        // A WebP would be a third smaller, but takes five times as long to write.
        using var file = IsExact
            ? pixmap.Encode(new SKWebpEncoderOptions(SKWebpEncoderCompression.Lossless, 20))
            : pixmap.Encode(new SKJpegEncoderOptions(82, SKJpegEncoderDownsample.Downsample444, SKJpegEncoderAlphaOption.Ignore));
        return file!.ToArray();
    }

    public void Dispose() => Pixels.Dispose();
}
