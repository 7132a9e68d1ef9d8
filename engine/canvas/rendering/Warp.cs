using System.Runtime.CompilerServices;
using System.Runtime.Intrinsics;
using SkiaSharp;

namespace Korvane.Engine;

/// <summary>
/// Draws turned pictures where there is no GPU. Skia has quick ways to copy and to scale, but takes five times as long as this once a
/// picture is turned by the least angle, and every limb of a figure is.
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
    public static bool TryDraw(SKCanvas canvas, SKImage image, SKRectI part, in Matrix3x2 toCanvas, SKPaint? paint)
    {
        // A canvas that only records would keep the sheet, which the next call writes over.
        if (Renderer.Gpu is not null || canvas.Surface is null || !Matrix3x2.Invert(toCanvas, out var toSource)
            || Math.Max(float.Hypot(toSource.M11, toSource.M12), float.Hypot(toSource.M21, toSource.M22)) > MostReduction
            || image.ColorType != SKImageInfo.PlatformColorType || image.AlphaType == SKAlphaType.Unpremul || !image.PeekPixels(Source)
            || !Source.Rect.Contains(part))
            return false;

        var covered = Brush.ToSkia(toCanvas).MapRect(new SKRect(-.5f, -.5f, part.Width + .5f, part.Height + .5f));
        var box = SKRectI.Intersect(SKRectI.Ceiling(covered, outwards: true), canvas.DeviceClipBounds);
        if (box.Width <= 0 || box.Height <= 0)
            return true;
        var target = SheetOfAtLeast(box.Size);
        var stride = Source.RowBytes / 4;
        var pixels = (uint*)Source.GetPixels() + (long)part.Top * stride + part.Left;

        // Counted from the canvas's origin, so that a pixel comes out the same in whatever region it is painted.
        var origin = Vector2.Transform(new Vector2(.5f), toSource) - new Vector2(.5f);
        var (stepU, stepV) = ((int)(toSource.M11 * One), (int)(toSource.M12 * One));
        for (var y = box.Top; y < box.Bottom; y++)
        {
            var u = (long)((origin.X + (double)toSource.M21 * y) * One) + (long)stepU * box.Left;
            var v = (long)((origin.Y + (double)toSource.M22 * y) * One) + (long)stepV * box.Left;
            var row = target.Pixels + (long)(y - box.Top) * target.Info.Width;
            FillRow(row, box.Width, pixels, stride, part.Width, part.Height, (int)u, (int)v, stepU, stepV);
        }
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
