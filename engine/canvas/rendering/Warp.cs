using System.Runtime.CompilerServices;
using System.Runtime.Intrinsics;
using SkiaSharp;

namespace Korvane.Engine;

/// <summary>
/// Draws turned and tinted pictures where there is no GPU. Skia has quick ways to copy and to scale, but takes five times as long as this
/// once a picture is turned by the least angle, as every limb of a figure is, and ten times as long once it has a tint.
/// </summary>
static unsafe class Warp
{
    // Beyond this many source pixels to one on the screen, four samples are too few.
    const float MostReduction = 2.1f;
    const int One = 1 << 16;

    static readonly SKPixmap Source = new();
    static PixelBuffer? sheet;

    /// <summary>False if it is no case for this, and nothing was drawn.</summary>
    /// <param name="canvas">With no matrix set.</param>
    /// <param name="toCanvas">From the pixels of <paramref name="part"/>, counted from its corner.</param>
    /// <param name="paint">For that tint. Its colour filter is taken away.</param>
    public static bool TryDraw(SKCanvas canvas, SKImage image, SKRectI part, in Matrix3x2 toCanvas, SKColor tint, SKPaint? paint)
    {
        // A canvas that only records would keep the sheet, which the next call writes over.
        if (Renderer.Gpu is not null || canvas.Surface is null || !Matrix3x2.Invert(toCanvas, out var toSource)
            || Math.Max(float.Hypot(toSource.M11, toSource.M12), float.Hypot(toSource.M21, toSource.M22)) > MostReduction
            || image.ColorType != SKImageInfo.PlatformColorType || image.AlphaType == SKAlphaType.Unpremul || !image.PeekPixels(Source)
            || !Source.Rect.Contains(part))
            return false;

        var isCopy = toCanvas == Matrix3x2.CreateTranslation(Vector2.Round(toCanvas.Translation));
        var rim = isCopy ? 0 : .5f;
        var covered = Brush.ToSkia(toCanvas).MapRect(new SKRect(-rim, -rim, part.Width + rim, part.Height + rim));
        var box = SKRectI.Intersect(SKRectI.Ceiling(covered, outwards: true), canvas.DeviceClipBounds);
        if (box.Width <= 0 || box.Height <= 0)
            return true;
        var target = SheetOfAtLeast(box.Size);
        var stride = Source.RowBytes / 4;
        var pixels = (uint*)Source.GetPixels() + (long)part.Top * stride + part.Left;

        // Counted from the canvas's origin, so that a pixel comes out the same in whatever region it is painted.
        var origin = Vector2.Transform(new Vector2(.5f), toSource) - new Vector2(.5f);
        var (stepU, stepV) = ((int)(toSource.M11 * One), (int)(toSource.M12 * One));
        var factors = paint?.ColorFilter is null ? default(SKPMColor?) : SKPMColor.PreMultiply(tint.WithAlpha(255));
        for (var y = box.Top; y < box.Bottom; y++)
        {
            var u = (long)((origin.X + (double)toSource.M21 * y) * One) + (long)stepU * box.Left;
            var v = (long)((origin.Y + (double)toSource.M22 * y) * One) + (long)stepV * box.Left;
            var row = target.Pixels + (long)(y - box.Top) * target.Info.Width;
            if (isCopy)
                new ReadOnlySpan<uint>(pixels + (v >> 16) * stride + (u >> 16), box.Width).CopyTo(new(row, box.Width));
            else
                FillRow(row, box.Width, pixels, stride, part.Width, part.Height, (int)u, (int)v, stepU, stepV);
            if (factors is { } colour)
                Multiply(row, box.Width, (uint)colour);
        }
        paint?.ColorFilter = null;
        canvas.DrawImage(target.Image, SKRect.Create(box.Width, box.Height), box, SKSamplingOptions.Default, paint);
        return true;
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    static void FillRow(uint* row, int count, uint* pixels, int stride, int width, int height, int u, int v, int stepU, int stepV)
    {
        for (var end = row + count; row < end; row++, u += stepU, v += stepV)
        {
            var (x, y) = (u >> 16, v >> 16);
            ulong upper = 0, lower = 0;
            if ((uint)x < width - 1 && (uint)y < height - 1)
            {
                upper = Unsafe.ReadUnaligned<ulong>(pixels + y * stride + x);
                lower = Unsafe.ReadUnaligned<ulong>(pixels + (y + 1) * stride + x);
            }
            else if ((uint)(x + 1) <= width && (uint)(y + 1) <= height)
            {
                upper = PairAtEdge(pixels, stride, width, height, x, y);
                lower = PairAtEdge(pixels, stride, width, height, x, y + 1);
            }
            *row = (upper | lower) == 0 ? 0 : Mix(upper, lower, (ushort)((u >> 8) & 255), (ushort)((v >> 8) & 255));
        }
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    static void Multiply(uint* row, int count, uint factors)
    {
        var channels = Vector128.WidenLower(Vector128.Create(factors).AsByte());
        var end = row + count;
        for (; row <= end - 4; row += 4)
        {
            var (lower, upper) = Vector128.Widen(Vector128.Load(row).AsByte());
            Vector128.Narrow(Product(lower, channels), Product(upper, channels)).AsUInt32().Store(row);
        }
        for (; row < end; row++)
        {
            var pixel = Product(Vector128.WidenLower(Vector128.CreateScalar(*row).AsByte()), channels);
            *row = Vector128.Narrow(pixel, pixel).AsUInt32().ToScalar();
        }
    }

    /// <summary>Of shares of 255, rounded.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    static Vector128<ushort> Product(Vector128<ushort> one, Vector128<ushort> other)
    {
        var product = one * other + Vector128.Create((ushort)128);
        return (product + (product >>> 8)) >>> 8;
    }

    /// <summary>Beyond the picture there is nothing, which also smooths its edges.</summary>
    static ulong PairAtEdge(uint* pixels, int stride, int width, int height, int x, int y) =>
        (uint)y >= height ? 0 : (x >= 0 ? pixels[y * stride + x] : 0) | (x + 1 < width ? (ulong)pixels[y * stride + x + 1] << 32 : 0);

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    static uint Mix(ulong upper, ulong lower, ushort across, ushort down)
    {
        var above = Vector128.WidenLower(Vector128.CreateScalarUnsafe(upper).AsByte());
        var below = Vector128.WidenLower(Vector128.CreateScalarUnsafe(lower).AsByte());
        var left = ((above << 8) + (below - above) * down) >>> 8;
        var right = Vector128.Shuffle(left.AsUInt64(), Vector128.Create(1ul, 0ul)).AsUInt16();
        var mixed = (left << 8) + (right - left) * across;
        return Vector128.Shuffle(mixed.AsByte(), Vector128.Create(0x07050301u).AsByte()).AsUInt32().ToScalar();
    }

    static PixelBuffer SheetOfAtLeast(SKSizeI size)
    {
        if (sheet is not null && sheet.Info.Width >= size.Width && sheet.Info.Height >= size.Height)
            return sheet;
        var larger = new SKSizeI(Math.Max(size.Width, Display.PixelWidth), Math.Max(size.Height, Display.PixelHeight));
        sheet?.Dispose();
        return sheet = new PixelBuffer(Surfaces.Describe(larger, isOpaque: false));
    }
}
