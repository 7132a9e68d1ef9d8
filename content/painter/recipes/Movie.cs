namespace Korvane.Painter;

/// <summary>A short movie: one backdrop, and what is painted over it at each share of the time. It is stored as an animated WebP.</summary>
public sealed class Movie
{
    const int FramesPerSecond = 12;

    readonly Recipe backdrop;
    readonly float seconds;
    readonly Action<Gouache, Life[], float> over;

    internal Movie(Recipe backdrop, float seconds, Action<Gouache, Life[], float> over) =>
        (this.backdrop, this.seconds, this.over) = (backdrop, seconds, over);

    public string Path => backdrop.Path;

    /// <inheritdoc cref="Recipe.Key"/>
    public string Key => backdrop.Key;

    public byte[] Encode()
    {
        using var still = backdrop.Paint();
        int count = (int)(seconds * FramesPerSecond);
        SKBitmap[] frames = [.. Enumerable.Range(0, count).Select(_ => still.Pixels.Copy())];
        foreach (var (index, frame) in frames.Index())
            Sheet.Over(frame, still.Density, brush => over(brush, (Life[])still.Notes!, index / (float)count));
        SKWebpEncoderFrame[] timed =
        [
            .. frames.Select(frame => new SKWebpEncoderFrame(frame.PeekPixels(), TimeSpan.FromSeconds(1.0 / FramesPerSecond))),
        ];
        using var data = SKWebpEncoder.EncodeAnimated(timed, new SKWebpEncoderOptions(SKWebpEncoderCompression.Lossy, 80));
        Array.ForEach(frames, frame => frame.Dispose());
        return data!.ToArray();
    }
}
