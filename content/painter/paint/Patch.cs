namespace Korvane.Painter;

static class Patch
{
    // As far as a change reaches once it is widened and softened.
    const int Margin = 9;

    /// <summary>
    /// The part of <paramref name="changed"/> that differs, with a soft margin: laid over the original it gives the changed picture.
    /// </summary>
    public static SKBitmap Between(SKBitmap original, SKBitmap changed)
    {
        int width = changed.Width;
        var patch = Pixels.Blank(width, changed.Height);
        Span<uint> before = Pixels.Of(original),
            after = Pixels.Of(changed),
            target = Pixels.Of(patch);
        for (int i = 0; i < target.Length; i++)
            if (before[i] != after[i])
                target[i] = 1;
        var area = SKRectI.Inflate(Pixels.PaintedArea(patch), Margin, Margin);
        var visible = SKRectI.Intersect(area, changed.Info.Rect);

        // By hand, because Skia's own filters take many times as long without a graphics card.
        var mask = new float[area.Width * area.Height];
        for (int y = visible.Top; y < visible.Bottom; y++)
        for (int x = visible.Left; x < visible.Right; x++)
            mask[(y - area.Top) * area.Width + x - area.Left] = target[y * width + x];
        int[] ways = [1, area.Width];
        foreach (int step in ways.SelectMany(way => new[] { way, way * 2, way * 2 }))
            mask = Mixed(mask, step, (one, middle, other) => MathF.Max(middle, MathF.Max(one, other)));
        foreach (int step in ways.SelectMany(way => Enumerable.Repeat(way, 4)))
            mask = Mixed(mask, step, (one, middle, other) => (one + middle + other) / 3);

        for (int y = visible.Top; y < visible.Bottom; y++)
        for (int x = visible.Left; x < visible.Right; x++)
        {
            int i = y * width + x;
            target[i] = Pixels.Pack(Pixels.Unpack(after[i]) * mask[(y - area.Top) * area.Width + x - area.Left]);
        }
        return patch;
    }

    // Each value with its neighbours a step before and after it.
    static float[] Mixed(float[] mask, int step, Func<float, float, float, float> mix)
    {
        var mixed = new float[mask.Length];
        for (int i = step; i < mask.Length - step; i++)
            mixed[i] = mix(mask[i - step], mask[i], mask[i + step]);
        return mixed;
    }
}
