namespace Korvane.Painter;

static class Patch
{
    /// <summary>
    /// The part of <paramref name="changed"/> that differs, with a soft margin: laid over the original it gives the changed picture.
    /// </summary>
    public static SKBitmap Between(SKBitmap original, SKBitmap changed)
    {
        using var differences = Pixels.Blank(changed.Width, changed.Height);
        Span<uint> before = Pixels.Of(original),
            after = Pixels.Of(changed),
            marks = Pixels.Of(differences);
        for (int i = 0; i < marks.Length; i++)
            marks[i] = before[i] == after[i] ? 0 : uint.MaxValue;
        var area = SKRect.Inflate(Pixels.PaintedArea(differences), 16, 16);

        var patch = Pixels.Blank(changed.Width, changed.Height);
        using var canvas = new SKCanvas(patch);
        canvas.Clear();
        canvas.ClipRect(area);
        using var wider = SKImageFilter.CreateDilate(5, 5);
        using var soft = SKImageFilter.CreateBlur(1.6f, 1.6f, wider);
        using var paint = new SKPaint { ImageFilter = soft };
        using SKImage mask = SKImage.FromBitmap(differences),
            picture = SKImage.FromBitmap(changed);
        canvas.DrawImage(mask, 0, 0, SKSamplingOptions.Default, paint);
        (paint.ImageFilter, paint.BlendMode) = (null, SKBlendMode.SrcIn);
        canvas.DrawImage(picture, 0, 0, SKSamplingOptions.Default, paint);
        return patch;
    }
}
