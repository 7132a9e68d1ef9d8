namespace Korvane.Painter;

/// <summary>A finished picture. <paramref name="Notes"/> are the <see cref="Life"/> of a place or the joints of a figure.</summary>
/// <param name="Density">Pixels to a screen unit.</param>
public sealed record Painting(SKBitmap Pixels, float Density, object? Notes = null) : IDisposable
{
    /// <summary>Masks are read as numbers and must not be smeared.</summary>
    public bool IsExact { get; init; }

    public byte[] ToWebp()
    {
        using var straight = IsExact ? null : Pixels.Straight();
        using var pixmap = (straight ?? Pixels).PeekPixels();
        using var data = pixmap.Encode(
            IsExact ? new SKWebpEncoderOptions(SKWebpEncoderCompression.Lossless, 20) : new(SKWebpEncoderCompression.Lossy, 90));
        return data!.ToArray();
    }

    public void Dispose() => Pixels.Dispose();
}
