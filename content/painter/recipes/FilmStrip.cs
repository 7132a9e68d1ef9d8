namespace Korvane.Painter;

/// <summary>
/// Makes an animated WebP of opaque pictures. Each holds only the squares that have changed, which is several times faster than leaving
/// it to the encoder to find them.
/// </summary>
sealed class FilmStrip(int width, int height) : IDisposable
{
    /// <summary>As wide as those in which the format compresses.</summary>
    const int Square = 16;

    /// <summary>By how much a colour may differ from what is shown before its square is shown anew.</summary>
    const int Unseen = 2;

    /// <summary>
    /// How far the colours beside a square run into it when it is decoded. That much around a change is shown anew, or what stood there
    /// before would leave a line. It ends within a square, because the encoder drops the colours of squares that are not seen at all.
    /// </summary>
    const int Bleed = 12;

    readonly List<Webp.Frame> pictures = [];
    readonly SKBitmap shown = Pixels.Blank(width, height);

    IEnumerable<SKRectI> Squares =>
        from y in Enumerable.Range(0, (height + Square - 1) / Square)
        from x in Enumerable.Range(0, (width + Square - 1) / Square)
        select SKRectI.Intersect(SKRectI.Create(x * Square, y * Square, Square, Square), new SKRectI(0, 0, width, height));

    public void Add(SKBitmap picture, int milliseconds)
    {
        List<SKRectI> squares = [.. Squares.Where(square => pictures.Count == 0 || Differs(picture, square))];
        if (squares.Count == 0)
        {
            pictures[^1] = pictures[^1] with { Milliseconds = pictures[^1].Milliseconds + milliseconds };
            return;
        }

        using var changes = new SKBitmap(width, height, SKColorType.Rgba8888, SKAlphaType.Unpremul);
        changes.Erase(SKColors.Empty);
        foreach (var square in squares)
            Copy(picture, changes, Around(square, Square), alpha: 0);
        foreach (var square in squares)
        {
            Copy(picture, changes, Around(square, Bleed));
            Copy(picture, shown, Around(square, Bleed));
        }
        pictures.Add(Webp.Frame.Of(changes, Around(squares.Aggregate(SKRectI.Union), Square), 80, milliseconds));
    }

    public byte[] ToWebp() => Webp.Write(width, height, pictures);

    public void Dispose() => shown.Dispose();

    SKRectI Around(SKRectI area, int reach) => SKRectI.Intersect(SKRectI.Inflate(area, reach, reach), shown.Info.Rect);

    bool Differs(SKBitmap picture, SKRectI square)
    {
        for (int y = square.Top; y < square.Bottom; y++)
        {
            ReadOnlySpan<byte> now = picture.GetPixelSpan().Slice((y * width + square.Left) * 4, square.Width * 4),
                before = shown.GetPixelSpan().Slice((y * width + square.Left) * 4, square.Width * 4);
            if (now.SequenceEqual(before))
                continue;
            for (int i = 0; i < now.Length; i++)
                if (Math.Abs(now[i] - before[i]) > Unseen)
                    return true;
        }
        return false;
    }

    void Copy(SKBitmap from, SKBitmap to, SKRectI area, byte alpha = 255)
    {
        Span<uint> source = Pixels.Of(from),
            target = Pixels.Of(to);
        for (int y = area.Top; y < area.Bottom; y++)
        for (int i = y * width + area.Left; i < y * width + area.Right; i++)
            target[i] = source[i] & 0xFFFFFF | (uint)alpha << 24;
    }
}
