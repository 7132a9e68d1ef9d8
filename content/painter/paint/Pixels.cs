using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using System.Runtime.Intrinsics;

namespace Korvane.Painter;

/// <summary>
/// Premultiplied RGBA pixels as numbers. Grain is computed on them directly, which is many times faster than a shader without a GPU.
/// </summary>
static class Pixels
{
    public static SKBitmap Blank(int width, int height) =>
        new(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Premul), SKBitmapAllocFlags.ZeroPixels);

    public static Span<uint> Of(SKBitmap bitmap) => MemoryMarshal.Cast<byte, uint>(bitmap.GetPixelSpan());

    public static Vector128<float> Unpack(SKColor colour) => Vector128.Create((float)colour.Red, colour.Green, colour.Blue, 255);

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public static Vector128<float> Unpack(uint pixel) =>
        Vector128.ConvertToSingle(Vector128.WidenLower(Vector128.WidenLower(Vector128.CreateScalar(pixel).AsByte())).AsInt32());

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public static uint Pack(Vector128<float> colour)
    {
        var whole = Vector128.ConvertToInt32Native(Vector128.MinNative(colour, Vector128.Create(255f)));
        return Vector128.Shuffle(whole.AsByte(), Vector128.Create(0x0C080400u).AsByte()).AsUInt32().ToScalar();
    }

    /// <summary>
    /// A copy whose colours are not multiplied by their alpha, for packing. Alpha goes in steps of two: nobody sees those, and it is packed
    /// without loss, which takes less time for fewer values.
    /// </summary>
    public static SKBitmap Straight(this SKBitmap bitmap)
    {
        var straight = new SKBitmap(bitmap.Width, bitmap.Height, SKColorType.Rgba8888, SKAlphaType.Unpremul);
        Span<uint> source = Of(bitmap),
            target = Of(straight);
        for (int i = 0; i < source.Length; i++)
        {
            uint alpha = source[i] >> 24;
            target[i] = alpha is 0 or 255
                ? source[i]
                : Pack(Unpack(source[i]) * (255f / alpha) + Vector128.Create(.5f)) & 0xFFFFFF | (alpha | 1) << 24;
        }
        return straight;
    }

    public static bool IsOpaque(this SKBitmap bitmap)
    {
        foreach (uint pixel in Of(bitmap))
            if (pixel < 0xFF000000)
                return false;
        return true;
    }

    /// <summary>The smallest rectangle around all that is painted.</summary>
    public static SKRectI PaintedArea(this SKBitmap bitmap)
    {
        var pixels = Of(bitmap);
        var area = SKRectI.Empty;
        for (int y = 0, width = bitmap.Width; y < bitmap.Height; y++)
        {
            var row = pixels.Slice(y * width, width);
            if (row.IndexOfAnyExcept(0u) is var first and >= 0)
            {
                var painted = new SKRectI(first, y, row.LastIndexOfAnyExcept(0u) + 1, y + 1);
                area = area.IsEmpty ? painted : SKRectI.Union(area, painted);
            }
        }
        return area;
    }
}
