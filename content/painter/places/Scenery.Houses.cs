/*
 * Builds crooked houses, the rows made of them, and a lighthouse. Row steps along x and calls
 * House, which sets up local coordinates 90 wide with the foot at zero and calls Chimney, Window,
 * Roof and Doorway inside them; these depend on that transform and on the line width House sets.
 * The far value passes through all of them, fading colours and dropping details with distance.
 * Looks are chosen from Scenery's random source, so the number and order of draws shape every
 * house that follows. Lighthouse stands apart and multiplies its measures by scale itself.
 */
namespace Korvane.Painter;

sealed partial class Scenery
{
    /// <summary>Every house is drawn this wide and then scaled.</summary>
    const float HouseWidth = 90;

    static readonly SKColor Smoke = Hex("#E7D3D6");

    /// <summary>
    /// House casts random.Next(3) to this type, so a further member needs a higher bound there as
    /// well as a case in Roof.
    /// </summary>
    enum Gable
    {
        Pointed, Flat, Bent,
    }

    public void Row(float x0, float x1, float y, float width, float height, float far, bool doors = false)
    {
        // x1 limits where a house may start, so the last can run past it by up to 1.25 widths. The
        // gap may be negative, which lets neighbours overlap. Each step is at least about .7 of
        // width, so width must be positive for the loop to end.
        for (float x = x0; x < x1; )
        {
            float houseWidth = width * Between(.75f, 1.25f);
            House(x, y + Between(-2, 2), houseWidth, height * Between(.6f, 1.25f), far, doors);
            x += houseWidth + Between(-4, 5) * width / 90;
        }
    }

    /// <summary>A crooked house with its foot at (x, y). <paramref name="far"/> goes from 0, near, to 1, lost in the haze.</summary>
    public void House(float x, float y, float width, float height, float far, bool door = false)
    {
        // Dividing the height by scale cancels the scaling to come: a house 45 wide and 120 high
        // has scale .5 and eaves at -240, which brush.At brings back to 120.
        float scale = width / HouseWidth,
            lean = Between(-6, 6),
            eaves = -height / scale,
            lineBefore = brush.LineWidth;
        using var foot = brush.At(x, y, scale: scale);
        // The line width is in local units too. The floor of 1.2 / scale keeps outlines of small
        // houses at 1.2 on the canvas, where thinner ones would fade out.
        brush.LineWidth = MathF.Max(1.2f / scale, 2.6f * (1 - far * .5f));
        var wall = Far(Hex(Walls[random.Next(Walls.Length)]), .25f + far * .6f);
        var tiles = Far(Hex(Roofs[random.Next(Roofs.Length)]), .12f + far * .62f);
        var gable = (Gable)random.Next(3);
        float rise = HouseWidth * Between(.55f, .95f);
        // The stack is painted before wall and roof, which then hide its lower part.
        if (random.Next(2) == 0)
            Chimney(HouseWidth * Between(.2f, .7f) + lean, eaves - rise, rise, far, scale);
        brush.Fill(
            Shape.Closed(
                (0, 0, 1), (-2, eaves / 2), (lean, eaves, 1), (HouseWidth + lean, eaves, 1), (HouseWidth + 3, eaves / 2),
                (HouseWidth, 0, 1)),
            wall);
        using (brush.At(lean + HouseWidth / 2, eaves))
            Roof(gable, rise, tiles, far);

        // One row of windows per 40 units of wall, and at least one. A door keeps 46 units free at
        // the bottom: a wall of 240 gets 6 rows, each 194 / 6 = 32.3 high.
        int rows = Math.Max(1, (int)(-eaves / 40));
        float storey = (-eaves - (door ? 46 : 8)) / rows;
        for (int row = 0; row < rows; row++)
            foreach (float across in new[] { .25f, .75f })
                Window(
                    HouseWidth * across + lean * (1 + (row + .5f) * storey / eaves),
                    eaves + storey * (row + .56f),
                    15, 21, far,
                    random.Next(10) < 7);
        if (door)
            Doorway(far);
        brush.LineWidth = lineBefore;
    }

    void Chimney(float x, float top, float height, float far, float scale)
    {
        brush.Fill(Shape.Box(x, top + height * .05f, 13, height, 1), Far(Hex("#9A5A50"), far * .7f));
        // From .5 on, a house has a stack but no smoke, neither painted nor passed to Enliven.
        if (far >= .5f)
            return;
        // The position is local, but the size is multiplied by scale here.
        Enliven(LifeKind.Smoke, x + 7, top, 16 * scale, Smoke);
        for (int i = 0; i < 4; i++)
            brush.Dust(x + 8 + i * 7, top - i * 15, 8 + i * 5, 7 + i * 3, Smoke, .34f - i * .07f);
    }

    void Roof(Gable gable, float rise, SKColor tiles, float far)
    {
        // Each shape gives the right half only, measured from the middle of the eaves. It ends at
        // 54 where the wall ends at 45, so the roof overhangs by 9.
        var roof = gable switch
        {
            Gable.Pointed => Shape.Mirrored((0, -rise, 1), (22, -rise * .45), (54, 4, 1)),
            Gable.Flat => Shape.Mirrored((32, -rise * .62, 1), (54, 4, 1)),
            _ => Shape.Mirrored((0, -rise * .9, 1), (45, -rise * .4, 1), (54, 4, 1)),
        };
        brush.Fill(roof, tiles);
        using (brush.Within(roof))
            for (int row = 0; row < rise / 11 && far < .75f; row++)
            for (float x = row % 2 * 6 - 54; x < 75; x += 13)
                if (random.Next(3) > 0)
                    brush.Line(Shape.Open((x, -row * 11), (x + 6, 4 - row * 11), (x + 12, -row * 11)), Contour(tiles), 1.5f, .5f);
        // A flat gable has no peak to hold an attic window.
        if (gable != Gable.Flat)
            Window(0, -rise * .2f, 13, 17, far, lit: true);
    }

    void Doorway(float far)
    {
        brush.Fill(Shape.Closed((15, 0, 1), (15, -30), (27, -40), (39, -30), (39, 0, 1)), Far(Hex("#6B3F4A"), far));
        brush.Glow(49, -36, 40, Hex("#FFB95A"), air.IsDay ? 0 : .7f);
        brush.Fill(Shape.Oval(49, -36, 4, 5), Hex("#FFE29A"), .5f, .6f);
        // Half of the doors get an awning. Its stripes step by 8 at the top and 9 at the hem, so
        // it flares outwards.
        if (random.Next(2) > 0)
            return;
        for (int i = 0; i < 5; i++)
        {
            var stripe = Shape.Closed(
                (45 + i * 8, -46, 1), (53 + i * 8, -46, 1), (55 + i * 9, -30, 1), (50 + i * 9, -26), (45 + i * 9, -30, 1));
            brush.Fill(stripe, i % 2 == 0 ? Hex("#F4E3C4") : Hex("#D5624F"), .8f, .6f);
        }
    }

    public void Lighthouse(float x, float y, float scale, float far)
    {
        // The beam comes first, so the tower stands in front of it. It points left for 330 *
        // scale, opening from the lantern to 90 * scale high, and fades to nothing at its far end.
        using (
            var beam = new SKPaint
            {
                IsAntialias = true,
                BlendMode = SKBlendMode.Screen,
                Shader = SKShader.CreateLinearGradient(
                    new(x, 0),
                    new(x - 330 * scale, 0),
                    [Hex("#FFE6A0").WithAlpha(150), Hex("#FFE6A0").WithAlpha(0)],
                    SKShaderTileMode.Clamp),
            })
            brush.Canvas.DrawPath(
                Shape.Closed((x, y - 146 * scale, 1), (x - 330 * scale, y - 200 * scale, 1), (x - 330 * scale, y - 110 * scale, 1)),
                beam);
        var outline = Shape.Closed(
            (x - 19 * scale, y, 1), (x - 11 * scale, y - 130 * scale, 1), (x + 11 * scale, y - 130 * scale, 1), (x + 19 * scale, y, 1));
        brush.Fill(outline, Far(Hex("#F6E7CC"), far));
        // The slanted bands are wider than the tower on purpose of the clip, which trims them to
        // its tapering sides.
        using (brush.Within(outline))
        {
            for (int i = 0; i < 3; i++)
                brush.Band(
                    Shape.Open((x - 30 * scale, y - 22 * scale - i * 42 * scale), (x + 30 * scale, y - 32 * scale - i * 42 * scale)),
                    Far(Hex("#C8524A"), far),
                    17 * scale,
                    0);
        }
        brush.Fill(Shape.Box(x - 9 * scale, y - 154 * scale, 18 * scale, 24 * scale, 2), Hex("#FFE08A"), .5f, .6f);
        brush.Fill(
            Shape.Closed((x - 14 * scale, y - 152 * scale, 1), (x, y - 176 * scale, 1), (x + 14 * scale, y - 152 * scale, 1)),
            Far(Hex("#A34B47"), far));
        Enliven(LifeKind.Lamp, x, y - 143 * scale, 44 * scale, Hex("#FFF0B8"));
        brush.Glow(x, y - 143 * scale, 70 * scale, Hex("#FFDF8A"), .9f);
    }

    void Window(float x, float y, float width, float height, float far, bool lit)
    {
        var outline = Shape.Closed(
            (x - width / 2, y + height / 2, 1), (x - width / 2, y - height * .25f), (x, y - height / 2),
            (x + width / 2, y - height * .25f), (x + width / 2, y + height / 2, 1));
        var colour = lit
            ? Mix(Hex(random.Next(4) == 0 ? "#FF9F55" : "#FFCB63"), air.Haze, far * .32f)
            : Far(Hex("#3C4A78"), far * .6f + .1f);
        // By day the colour is replaced only after the draw for a lit window has been made, so day
        // and night take the same random numbers here and the houses keep their shapes.
        if (air.IsDay)
            colour = Far(Hex(lit ? "#8FBFD0" : "#5A7CA6"), far * .6f);
        else if (lit)
            brush.Glow(x, y, width * 1.9f, Hex("#FFB04A"), .34f * (1 - far * .5f));
        brush.Fill(outline, colour, .9f, far > .7f ? 0 : .8f);
        // Far windows stop before the bars and the draw for a flower box, so changing a row's far
        // value across .6 also changes the houses after it.
        if (far > .6f)
            return;
        var bars = Contour(colour);
        brush.Line(Shape.Open((x, y - height / 2), (x, y + height / 2)), bars, width * .08f + .4f, .8f);
        brush.Line(Shape.Open((x - width / 2, y), (x + width / 2, y)), bars, width * .08f + .4f, .8f);
        if (random.Next(5) == 0)
        {
            brush.Fill(Shape.Box(x - width * .66f, y + height * .5f, width * 1.32f, height * .2f, 1), Hex("#8A5246"), .6f, .5f);
            for (int i = 0; i < 4; i++)
                brush.Fill(
                    Shape.Oval(x - width * .48f + i * width * .32f, y + height * .46f, width * .17f, width * .17f),
                    Hex(i % 2 == 0 ? "#F27E6F" : "#7FB283"),
                    .6f, .3f);
        }
    }
}
