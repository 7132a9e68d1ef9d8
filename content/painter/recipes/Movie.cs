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
    public string Key => string.Join(
        ' ', [backdrop.Key, .. from name in new[] { "Movie", "FilmStrip", "Webp" } select SourceText.Of($"recipes/{name}.cs").Hash]);

    public byte[] Encode()
    {
        using var still = backdrop.Paint();
        using var strip = new FilmStrip(still.Pixels.Width, still.Pixels.Height);
        int count = (int)(seconds * FramesPerSecond);
        for (int index = 0; index < count; index++)
        {
            using var frame = still.Pixels.Copy();
            Sheet.Over(frame, still.Density, brush => over(brush, (Life[])still.Notes!, index / (float)count));
            strip.Add(frame, 1000 / FramesPerSecond);
        }
        return strip.ToWebp();
    }
}
