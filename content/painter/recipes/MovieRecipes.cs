/*
 * Describes the looping backgrounds, the curtain scenes and the story scenes as movies. Of pairs a
 * backdrop, painted once, with a delegate that Movie.Encode calls for each frame with the place's
 * spots and a time from 0 to just under 1. The delegates hold no clock of their own: they work out
 * everything from that time, so a frame can be painted without the ones before it. OnStage alters
 * a place before it is painted, while Breathe, Lighting and the others only paint over a copy of
 * the result.
 */
namespace Korvane.Painter;

static class MovieRecipes
{
    const float Width = Places.Width,
        Height = Places.Height,
        FloorY = Places.BoardsTop;

    /// <summary>
    /// How far the swell of a lamp reaches. Farther out it would change so little from frame to frame that the encoder keeps old squares.
    /// </summary>
    const float WidestSwell = 45;

    /// <summary>The places that hang behind the boards as backcloths, and the line of each that meets the floor.</summary>
    static readonly (string Place, float Hem)[] Backcloths =
        [("market", 470), ("pier", 480), ("street", 480), ("hall", 420), ("light", 420), ("flats", 470), ("quayDay", 470)];

    /// <summary>
    /// The number of a battle background comes from the position in Backcloths plus 2, so the seven
    /// cloths take 2 to 8 after the theatre's 1. A cloth put in the middle of that table renumbers
    /// those behind it.
    /// </summary>
    public static IEnumerable<Movie> All() =>
        [
            Of("CommonBg/Home", "quay", 1, 2, Breathe),
            Of("CommonBg/HomeNight", "quayNight", 1, 2, Breathe),
            Of("Home/Umbrellas", "street", .75f, 4, (brush, _, time) => Umbrellas(brush, time)),
            Of("Archive/Opening", "theatre", .75f, 4, CurtainUp(.75f), brush => OnBoards(brush, TitleArt.Troupe)),
            Of("Archive/Odile", "theatre", .5f, 3, CurtainUp(.5f, (brush, time) => OnBoards(brush, _ => Solo(brush, time)))),
            Of("BattleBg/1001_BattleBg", "pier", .75f, 2, Breathe),
            Of("BattleBg/1_BattleBg", "theatre", 1, 2, Breathe),
            .. Backcloths.Select((cloth, i) => Of($"BattleBg/{i + 2}_BattleBg", OnStage(cloth.Place, cloth.Hem), 1, 2, BreatheOnStage)),
            Of("Story/LampsOut", "street", .5f, 2.5f, (brush, life, time) => Lighting(brush, life, 1 - time)),
            Of("Story/LampsOn", "street", .5f, 2.5f, Lighting),
        ];

    static Movie Of(
        string name, string place, float density, float seconds, Action<Gouache, Life[], float> over, Action<Gouache>? standing = null) =>
        Of(name, Places.All[place], density, seconds, over, standing);

    /// <param name="standing">Is there all the time, and painted once.</param>
    static Movie Of(
        string name, Place place, float density, float seconds, Action<Gouache, Life[], float> over, Action<Gouache>? standing = null)
    {
        // Each movie lists the title cast and its art, even one that shows only a place, so a
        // change to them renews the key of them all.
        string[] sources =
        [
            .. place.Sources,
            .. ActorRecipes.SourcesOf([.. TitleArt.Cast]),
            "posters/TitleArt.cs", "icons/PropIcons.cs",
        ];
        var backdrop = Easel.Of(
            $"Movies/{name}.usm",
            sources,
            string.Join(' ', TitleArt.Cast),
            () =>
            {
                // The spots travel as the painting's notes, which Movie.Encode casts to Life[] and
                // hands to the delegate. What stands still is painted here, before any frame is
                // copied.
                var sheet = place.Paint(density, out var life);
                if (standing != null)
                    Sheet.Over(sheet, density, standing);
                return new(sheet, density, life);
            });
        return new(backdrop, seconds, over);
    }

    // Casts stand on boards wherever the scene is set: most places have water where the back row would be.
    static Place OnStage(string name, float hem) => Places.All[name] with
    {
        Compose = (brush, scenery) =>
        {
            const float Scale = .92f;
            // The shift undoes the scaling at the hem: a hem of 470 shrinks to 432.4 and is moved
            // down by FloorY - 432.4, so it lands on FloorY. The sideways shift shares the lost
            // width between both edges.
            using (brush.At(Width * (1 - Scale) / 2, FloorY - hem * Scale, scale: Scale))
                Places.All[name].Compose(brush, scenery);
            // A cloth stays duller than those who stand before it.
            brush.Canvas.DrawColor(Faded(Navy, .3f), SKBlendMode.SrcOver);
            // The boards come after the tint, which would otherwise dull them too.
            Places.Boards(brush, scenery);
        },
    };

    /// <summary>
    /// Spots near the top edge or down by the boards are left out. Breathe then counts its phases
    /// over those that remain.
    /// </summary>
    static void BreatheOnStage(Gouache brush, Life[] life, float time) =>
        Breathe(brush, Array.FindAll(life, spot => spot.Y is > 70 and < FloorY - 20), time);

    // A loop: every spot is back where it began when the time is up.
    public static void Breathe(Gouache brush, Life[] life, float time)
    {
        foreach (var (index, spot) in life.Index())
        {
            // Each spot runs .37 of a loop ahead of the one before, so they do not pulse together:
            // at time 0, spot 1 is at .37 and spot 3 at .11. The swell is 0 at both ends of a
            // share, which hides the jump from 1 back to 0.
            float share = (time + index * .37f) % 1,
                swell = MathF.Sin(share * MathF.PI);
            // A lamp of size 40 would reach 60 and is held to 45. Birds are left as the backdrop
            // has them; the remaining kinds drift up and to the right while they fade in and out.
            if (spot.Kind == LifeKind.Lamp)
                brush.Glow(spot.X, spot.Y, Math.Min(spot.Size * 1.5f, WidestSwell), spot.Colour, swell * .7f);
            else if (spot.Kind == LifeKind.Glint)
                brush.Flat(Shape.Oval(spot.X, spot.Y, spot.Size * swell, 1.6f), Faded(spot.Colour, swell));
            else if (spot.Kind != LifeKind.Bird)
                brush.Glow(spot.X + share * 12, spot.Y - share * 36, spot.Size * 1.3f, spot.Colour, swell);
        }
    }

    static Action<Gouache, Life[], float> CurtainUp(float density, Action<Gouache, float>? perform = null)
    {
        // Painted when the first frame needs it, then shared by all frames of this movie. It has
        // the movie's density, so that it is laid on at its own size.
        var curtain = new Lazy<SKBitmap>(() => Places.All["curtain"].Paint(density));
        return (brush, _, time) =>
        {
            // The performer comes first, so that the curtain hides him until it has risen.
            perform?.Invoke(brush, time);
            brush.Lay(curtain.Value, SKRect.Create(0, -Height * Grain.Step(.1f, .7f, time), Width, Height));
        };
    }

    static void OnBoards(Gouache brush, Action<Gouache> perform)
    {
        // The shift lasts until the method ends, so the whole performance is raised by 86 units
        // and the brush is then put back.
        using var boards = brush.At(0, -86);
        perform(brush);
    }

    /// <summary>
    /// The movie has 36 frames, and frame 27 falls exactly on .75, so she strikes her pose in the
    /// last eight, 28 to 35. The copy made by "with" leaves the shared actor as it was.
    /// </summary>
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
            // Both parts close the loop: the crossing wraps after one run, and the sway makes two
            // whole swings. An umbrella wraps from 120 units beyond the right edge to 120 before
            // the left, out of sight.
            float across = (time + i * .618f) % 1,
                sway = MathF.Sin((time * 2 + i * .3f) * MathF.Tau);
            // Later umbrellas hang lower and are larger, from 80 up to 170, and cover the earlier
            // ones.
            Icons.Draw(brush, $"brolly{i % 4}", across * (Width + 240) - 120, 90 + i * 34 + sway * 30, 80 + i * 6, sway * 20 + 14);
        }
    }

    // The lamps catch one after the other, from the left.
    static void Lighting(Gouache brush, Life[] life, float lit)
    {
        // The edge runs from a tenth of the width before the picture to 1.6 widths, so at 0 the
        // whole picture is dark. The extra way lets the 600 units of soft shade behind the edge
        // pass as well.
        float edge = (lit * 1.7f - .1f) * Width;
        using var dark = new SKPaint();
        dark.Shader = SKShader.CreateLinearGradient(
            new(edge - 600, 0),
            new(edge, 0),
            [Faded(Navy, 0), Faded(Hex("#221E44"), .8f)],
            SKShaderTileMode.Clamp);
        brush.Canvas.DrawPaint(dark);
        // A lamp flares brightest when the middle of the shade, 300 units behind the edge, is over
        // it, and not at all once that is 300 or more away. LampsOut passes 1 - time, which plays
        // the same sweep backwards.
        foreach (var lamp in life.Where(spot => spot.Kind == LifeKind.Lamp))
            brush.Glow(lamp.X, lamp.Y, lamp.Size * 3, lamp.Colour, Grain.Step(300, 0, MathF.Abs(edge - 300 - lamp.X)));
    }
}
