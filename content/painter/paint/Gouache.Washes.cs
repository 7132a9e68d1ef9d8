/*
 * Makes the grainy paint behind fills and bands, and the soft patches of Dust, pixel by pixel.
 * Visible finds the canvas pixels concerned, a loop colours a bitmap of that size, and PaintOf
 * turns it into a shader lying exactly on those pixels. Shading follows the shape, through the
 * inverse of the canvas matrix, while grain follows canvas pixels and density, so it doesn't grow
 * with the drawing. A paint therefore fits only the matrix under which it was made.
 */
namespace Korvane.Painter;

sealed partial class Gouache
{
    /// <summary>Grainy paint for what lies in a box: light on one side, shade towards (dx, dy).</summary>
    public SKPaint Paint(SKColor colour, SKRect box, float depth = 1, float dx = .55f, float dy = .85f, float margin = 0)
    {
        var area = Visible(SKRect.Inflate(box, margin, margin));
        // Nothing visible means no bitmap to fill; a plain paint still gives the caller something
        // to dispose.
        if (area.Width <= 0 || area.Height <= 0)
            return new SKPaint { Color = colour };
        var toLocal = canvas.TotalMatrix.Invert();
        // Across the whole box the shade changes by dx and dy, whatever its size. The minimum of 1
        // keeps a straight line, whose box has no width or height, from dividing by zero.
        var slope = new SKPoint(dx / MathF.Max(1, box.Width), dy / MathF.Max(1, box.Height));
        // One pixel to the right moves the local point by (ScaleX, SkewY), so the inner loop only
        // adds this instead of mapping every pixel.
        float slopeAcross = toLocal.ScaleX * slope.X + toLocal.SkewY * slope.Y;
        // The brush runs a little aslant, and starts elsewhere on the paper for every shape.
        float step = Grain.SamplesPerUnit / density,
            cos = .94f * step,
            sin = .34f * step,
            streak = Streak;
        // 16384 is sixteen whole tiles, so only the box's position chooses the grain: the same box
        // gets the same grain again.
        float seedX = 16384 + box.Left * 7.4f,
            seedY = 16384 + box.Top * 4.6f;
        var (own, shade, light) = (Pixels.Unpack(colour), Pixels.Unpack(Shade(colour)), Pixels.Unpack(Light(colour)));

        using var wash = Pixels.Blank(area.Width, area.Height);
        var pixels = Pixels.Of(wash);
        for (int y = area.Top, i = 0; y < area.Bottom; y++)
        {
            var start = toLocal.MapPoint(area.Left, y);
            float away = (start.X - box.MidX) * slope.X + (start.Y - box.MidY) * slope.Y;
            for (int x = area.Left; x < area.Right; x++, away += slopeAcross)
            {
                ref readonly var grain = ref Grain.At(seedX + x * cos + y * sin, seedY + y * cos - x * sin);
                float broken = away + grain.Blotch * .35f,
                    tooth = grain.Tooth * .55f;
                // Without grain, away = .32 lies midway between .02 and .62 and gives half of the
                // shade at full depth. Around 0 neither shade nor light applies, and the colour
                // stays itself.
                var mixed = own + (shade - own) * (Grain.Step(.02f, .62f, tooth + broken) * depth);
                mixed += (light - mixed) * (Grain.Step(.1f, .62f, tooth - broken) * depth * .75f);
                // The factor also scales alpha, so opacity is set again here; the drawn path makes
                // the edge.
                pixels[i++] = Pixels.Pack(mixed * (1 + grain.Streak * streak + grain.Blotch * .07f)) | 0xFF000000;
            }
        }
        return PaintOf(wash, area, toLocal);
    }

    /// <summary>A soft stippled patch: cheeks, smoke, worn cloth. <paramref name="onto"/> keeps it on what is painted already.</summary>
    public void Dust(float x, float y, float radiusX, float radiusY, SKColor colour, float alpha = 1, bool onto = false)
    {
        // The patch fades to nothing at 1.25 radii, so a larger box would only add empty pixels.
        var box = SKRect.Inflate(new SKRect(x, y, x, y), radiusX * 1.25f, radiusY * 1.25f);
        var area = Visible(box);
        if (area.Width <= 0 || area.Height <= 0)
            return;
        var toLocal = canvas.TotalMatrix.Invert();
        float step = Grain.SamplesPerUnit / density;
        var own = Pixels.Unpack(colour) * MathF.Min(1, alpha);

        using var patch = Pixels.Blank(area.Width, area.Height);
        var pixels = Pixels.Of(patch);
        for (int row = area.Top, i = 0; row < area.Bottom; row++)
        {
            var start = toLocal.MapPoint(area.Left, row);
            for (int column = 0; column < area.Width; column++)
            {
                float across = (start.X + column * toLocal.ScaleX - x) / radiusX,
                    down = (start.Y + column * toLocal.SkewY - y) / radiusY;
                float distance = MathF.Sqrt(across * across + down * down);
                float tooth = Grain.At((area.Left + column) * step, row * step).Tooth;
                // The second Step has its bounds reversed: it falls from 1 at distance .9 to 0 at
                // 1.25 and stops the tooth from spilling further.
                pixels[i++] = Pixels.Pack(own * (Grain.Step(0, .5f, 1 - distance + tooth * .75f) * Grain.Step(1.25f, .9f, distance)));
            }
        }
        using var paint = PaintOf(patch, area, toLocal);
        paint.BlendMode = onto ? SKBlendMode.SrcATop : SKBlendMode.SrcOver;
        canvas.DrawRect(box, paint);
    }

    SKRectI Visible(SKRect box) =>
        SKRectI.Intersect(SKRectI.Ceiling(canvas.TotalMatrix.MapRect(box), outwards: true), canvas.DeviceClipBounds);

    static SKPaint PaintOf(SKBitmap wash, SKRectI area, SKMatrix toLocal)
    {
        // Only after the last pixel is written: Skia can then share the pixels instead of copying
        // them, and they outlive the disposed bitmap.
        wash.SetImmutable();
        var placed = toLocal.PreConcat(SKMatrix.CreateTranslation(area.Left, area.Top));
        using var shader = wash.ToShader(SKShaderTileMode.Clamp, SKShaderTileMode.Clamp, placed);
        return new SKPaint { IsAntialias = true, Shader = shader };
    }
}
