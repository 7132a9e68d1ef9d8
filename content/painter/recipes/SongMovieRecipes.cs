/*
 * Makes a movie of 15 frames for each performer: a ground in the colour of the singer's element,
 * with rays, a glow, the bust and rising notes painted over it in each frame. The other outfit is
 * taken first, since element, bust and key all depend on it.
 */
namespace Korvane.Painter;

/// <summary>The cut-in of each performer's song in the other outfit.</summary>
static class SongMovieRecipes
{
    const float Side = 200,
        Density = 1.5f,
        Seconds = 1.25f;

    public static IEnumerable<Movie> All() => World.Performers.Select(Of);

    static Movie Of(Performer performer)
    {
        var singer = performer.InOtherOutfit() with { Pose = Pose.Strike };
        var light = Elements.ColourOf(singer.Element);
        // Painted once, when the first frame asks for it. Sing enlarges it up to 1.2 times, so it
        // has 1.3 times the density and stays sharp.
        var bust = new Lazy<SKBitmap>(() =>
            Sheet.Plain(Side, Side, Density * 1.3f, brush => Portraits.Bust(brush, singer, SKRect.Create(Side, Side), Mood.Happy)));
        // The empty array is needed because Movie.Encode casts the notes to Life[], though Sing
        // ignores them.
        var ground = Easel.Of(
            $"Movies/BattleSkill/{performer.Number}.usm",
            [.. ActorRecipes.SourcesOf(singer)],
            singer,
            () => new(Sheet.Plain(Side, Side, Density, brush => brush.Canvas.Clear(light)), Density, Array.Empty<Life>()));
        return new(ground, Seconds, (brush, _, time) => Sing(brush, bust.Value, light, time));
    }

    static void Sing(Gouache brush, SKBitmap bust, SKColor light, float time)
    {
        using (brush.At(Side / 2, Side / 2, time * 50))
            brush.Rays(0, 0, Side, light);
        brush.Glow(Side / 2, Side / 2, Side * .6f, Lamplight, .6f);
        // The bust rocks by 4 degrees about a point just below the picture and grows from 1.04 to
        // 1.2 in the first half.
        using (brush.At(Side / 2, Side * 1.06f, MathF.Sin(time * MathF.Tau * 1.25f) * 4, 1.04f + .16f * Grain.Step(0, .5f, time)))
            brush.Lay(bust, SKRect.Create(-Side / 2, -Side * .96f, Side, Side));
        for (int i = 0; i < 5; i++)
        {
            // The notes start .37 apart and wrap from top to bottom. Even ones rise at the left,
            // at 24, 30 and 36, odd ones at the right, at 175 and 169.
            float rise = (time + i * .37f) % 1;
            brush.Note(i % 2 == 0 ? 24 + i * 3 : Side - 22 - i * 3, Side * (1 - rise), .7f, Cream);
        }
    }
}
