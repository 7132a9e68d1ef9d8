/*
 * Makes bitmaps and lets a callback paint on them in screen units, with density turning units into
 * pixels. ByHand first paints a raw sheet, then computes the result pixel by pixel: grain shifts
 * the point that is read, the colour is tinted by its position, and alpha read further up and left
 * decides the rim. Sample and Alpha share Corner and Between for reading between pixels. The raw
 * sheet is disposed of at the end, and the caller receives the new one.
 */
using System.Runtime.CompilerServices;
using System.Runtime.Intrinsics;

namespace Korvane.Painter;

/// <summary>
/// How a sheet is laid down, in screen units: how far its edges wobble, and how strong and wide its rim of lantern light is.
/// </summary>
readonly record struct Hand(float Wobble, float Rim = 0, float Scale = 1)
{
    public static readonly Hand Place = new(.55f);

    /// <summary>
    /// ByHand divides by the scale, so the floor keeps very small figures from a grain that changes
    /// too quickly, and zero from a division by zero.
    /// </summary>
    public static Hand Figure(float scale) => new(1, .55f, MathF.Max(.25f, scale));
}

/// <summary>One sheet of paper to paint on. Sizes are screen units; <c>density</c> is pixels to a unit.</summary>
static class Sheet
{
    public static SKBitmap Plain(float width, float height, float density, Action<Gouache> draw)
    {
        var sheet = Pixels.Blank((int)MathF.Round(width * density), (int)MathF.Round(height * density));
        Over(sheet, density, draw);
        return sheet;
    }

    public static void Over(SKBitmap sheet, float density, Action<Gouache> draw)
    {
        // The canvas draws straight into the bitmap and nothing is cleared, so new strokes land on
        // top of what is already there.
        using var canvas = new SKCanvas(sheet);
        canvas.Scale(density);
        draw(new Gouache(sheet, canvas, density));
    }

    /// <summary>Paints, then gives the whole wobbling edges, a warm top, a cool foot and its rim.</summary>
    public static SKBitmap ByHand(float width, float height, float density, Hand hand, Action<Gouache> draw)
    {
        using var raw = Plain(width, height, density, draw);
        var sheet = Pixels.Blank(raw.Width, raw.Height);
        // Pixels to one unit of the figure. With density 2, scale .5 and a Wobble of 1, reach is
        // 1, wobble 2.2 and margin 6.
        float reach = hand.Scale * density,
            wobble = 2.2f * reach * hand.Wobble;
        int margin = (int)(wobble * 2) + 2,
            columns = raw.Width,
            rows = raw.Height;
        // The margin leaves room for paint that the wobble pulls outwards. Pixels outside the area
        // are not visited and stay transparent.
        var area = SKRectI.Intersect(SKRectI.Inflate(Pixels.PaintedArea(raw), margin, margin), raw.Info.Rect);
        float fine = Grain.SamplesPerUnit / density,
            slow = fine * .42f / hand.Scale;
        Vector128<float> warm = Vector128.Create(1.05f, 1, .94f, 1),
            cool = Vector128.Create(.86f, .84f, 1, 1);
        var rimLight = Vector128.Create(.9f, .8f, .61f, 0) * hand.Rim;
        Span<uint> source = Pixels.Of(raw),
            target = Pixels.Of(sheet);
        for (int y = area.Top; y < area.Bottom; y++)
        for (int x = area.Left; x < area.Right; x++)
        {
            float tooth = Grain.At(x * fine, y * fine).Tooth;
            // The shift moves the point that is read, not the one that is written, so each target
            // pixel gets a value and no holes appear.
            float fromX = x + wobble * (Grain.At(x * slow, y * slow).Blotch * 3.2f + tooth * .45f);
            // The offset of 380 reads another place in the grain; otherwise x and y would shift
            // alike and the edges would move only along a diagonal.
            float fromY = y + wobble * (Grain.At(x * slow + 380, y * slow + 380).Blotch * 3.2f + tooth * .45f);
            var colour = Sample(source, columns, rows, fromX, fromY);
            float alpha = colour[3];
            if (alpha == 0)
                continue;
            colour *= (warm + (cool - warm) * Grain.Step(.25f, 1.1f, y * .75f / rows + x * .35f / columns)) * (1 + tooth * .03f);
            if (hand.Rim > 0)
            {
                // Two looks up and to the left. If both find full paint, the rim is 0; if both
                // find nothing, it is full; 510 is twice 255. Multiplying by alpha fades the rim
                // on soft edges, and the added 64 lets dark colours catch light too.
                float near = Alpha(source, columns, rows, fromX - 3 * reach, fromY - 4 * reach);
                float far = Alpha(source, columns, rows, fromX - 7 * reach, fromY - 9 * reach);
                colour += rimLight * (colour + Vector128.Create(64f)) * ((1 - (near + far) / 510) * alpha / 255);
            }
            // Premultiplied colours must not exceed their alpha, which the tint and rim can cause,
            // hence the minimum. Pack cuts off fractions, so the added half makes it round.
            target[y * columns + x] = Pixels.Pack(
                Vector128.MinNative(colour.WithElement(3, alpha), Vector128.Create(alpha)) + Vector128.Create(.5f));
        }
        return sheet;
    }

    static Vector128<float> Sample(Span<uint> pixels, int columns, int rows, float x, float y)
    {
        int i = Corner(columns, rows, ref x, ref y);
        return Between(pixels, i, columns, x, y);
    }

    static float Alpha(Span<uint> pixels, int columns, int rows, float x, float y)
    {
        int i = Corner(columns, rows, ref x, ref y);
        // The highest byte of the combined value is 255 only if all four pixels are opaque, which
        // saves the blending inside solid paint.
        uint all = pixels[i] & pixels[i + 1] & pixels[i + columns] & pixels[i + columns + 1];
        return all >> 24 == 255 ? 255 : Between(pixels, i, columns, x, y)[3];
    }

    // The pixel left of a point and above it. The point becomes what is left over.
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    static int Corner(int columns, int rows, ref float x, ref float y)
    {
        (x, y) = (float.ClampNative(x, 0, columns - 1.01f), float.ClampNative(y, 0, rows - 1.01f));
        // The clamp leaves room for a neighbour to the right and below: with 100 columns, x = 150
        // becomes 98.99, so left is 98 and .99 is left over. The sheet needs at least two columns
        // and two rows.
        int left = float.ConvertToIntegerNative<int>(x),
            top = float.ConvertToIntegerNative<int>(y);
        (x, y) = (x - left, y - top);
        return top * columns + left;
    }

    /// <summary>
    /// Blends both rows across, then the two results down. As the pixels are premultiplied,
    /// transparent neighbours bring in no colour of their own.
    /// </summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    static Vector128<float> Between(Span<uint> pixels, int i, int columns, float across, float down)
    {
        var upper = Vector128.Lerp(Pixels.Unpack(pixels[i]), Pixels.Unpack(pixels[i + 1]), Vector128.Create(across));
        var lower = Vector128.Lerp(Pixels.Unpack(pixels[i + columns]), Pixels.Unpack(pixels[i + columns + 1]), Vector128.Create(across));
        return Vector128.Lerp(upper, lower, Vector128.Create(down));
    }
}
