namespace Korvane.Painter;

static class MovieRecipes
{
    const float Width = Places.Width,
        Height = Places.Height;

    static readonly string[] Stages = ["theatre", "market", "pier", "street", "hall", "light"];

    public static IEnumerable<Movie> All() =>
        [
            Of("CommonBg/Home", "quay", 1, 2, Breathe),
            Of("CommonBg/HomeNight", "quayNight", 1, 2, Breathe),
            Of("Home/Umbrellas", "street", .75f, 4, (brush, _, time) => Umbrellas(brush, time)),
            Of("Archive/Opening", "theatre", .75f, 4, (brush, _, time) => CurtainUp(brush, time, () => TitleArt.Troupe(brush))),
            Of("Archive/Odile", "theatre", .5f, 3, (brush, _, time) => CurtainUp(brush, time, () => Solo(brush, time))),
            Of("BattleBg/1001_BattleBg", "pier", .75f, 2, Breathe),
            .. Stages.Select((place, i) => Of($"BattleBg/{i + 1}_BattleBg", place, .75f, 2, Breathe)),
            Of("Story/LampsOut", "street", .5f, 2.5f, (brush, life, time) => Lighting(brush, life, 1 - time)),
            Of("Story/LampsOn", "street", .5f, 2.5f, Lighting),
        ];

    static Movie Of(string name, string place, float density, float seconds, Action<Gouache, Life[], float> over)
    {
        string[] sources =
        [
            .. Places.All[place].Sources,
            .. ActorRecipes.SourcesOf([.. TitleArt.Cast]),
            "posters/TitleArt.cs", "recipes/Movie.cs", "icons/PropIcons.cs",
        ];
        var backdrop = Easel.Of(
            $"Movies/{name}.usm",
            sources,
            string.Join(' ', TitleArt.Cast),
            () => new(Places.All[place].Paint(density, out var life), density, life));
        return new(backdrop, seconds, over);
    }

    // A loop: every spot is back where it began when the time is up.
    static void Breathe(Gouache brush, Life[] life, float time)
    {
        foreach (var (index, spot) in life.Index())
        {
            float share = (time + index * .37f) % 1,
                swell = MathF.Sin(share * MathF.PI);
            if (spot.Kind == LifeKind.Lamp)
                brush.Glow(spot.X, spot.Y, spot.Size * 1.5f, spot.Colour, swell * .7f);
            else if (spot.Kind == LifeKind.Glint)
                brush.Flat(Shape.Oval(spot.X, spot.Y, spot.Size * swell, 1.6f), Faded(spot.Colour, swell));
            else if (spot.Kind != LifeKind.Bird)
                brush.Glow(spot.X + share * 12, spot.Y - share * 36, spot.Size * 1.3f, spot.Colour, swell);
        }
    }

    static void CurtainUp(Gouache brush, float time, Action stage)
    {
        using (brush.At(0, -86))
            stage();
        using var curtain = Places.All["curtain"].Paint(brush.Density);
        brush.Lay(curtain, SKRect.Create(0, -Height * Grain.Step(.1f, .7f, time), Width, Height));
    }

    static void Solo(Gouache brush, float time) =>
        Portraits.Stand(
            brush,
            World.Who("odile") with
            {
                Pose = time > .75f ? Pose.Strike : Pose.Stand,
            },
            Width / 2,
            660, .52f,
            time > .75f ? Mood.Happy : Mood.Normal);

    static void Umbrellas(Gouache brush, float time)
    {
        for (int i = 0; i < 16; i++)
        {
            float across = (time + i * .618f) % 1,
                sway = MathF.Sin((time * 2 + i * .3f) * MathF.Tau);
            Icons.Draw(brush, $"brolly{i % 4}", across * (Width + 240) - 120, 90 + i * 34 + sway * 30, 80 + i * 6, sway * 20 + 14);
        }
    }

    // The lamps catch one after the other, from the left.
    static void Lighting(Gouache brush, Life[] life, float lit)
    {
        float edge = (lit * 1.7f - .1f) * Width;
        using var dark = new SKPaint();
        dark.Shader = SKShader.CreateLinearGradient(
            new(edge - 600, 0),
            new(edge, 0),
            [Faded(Navy, 0), Faded(Hex("#221E44"), .8f)],
            SKShaderTileMode.Clamp);
        brush.Canvas.DrawPaint(dark);
        foreach (var lamp in life.Where(spot => spot.Kind == LifeKind.Lamp))
            brush.Glow(lamp.X, lamp.Y, lamp.Size * 3, lamp.Colour, Grain.Step(300, 0, MathF.Abs(edge - 300 - lamp.X)));
    }
}
