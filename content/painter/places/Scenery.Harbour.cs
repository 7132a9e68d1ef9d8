/*
 * Paints the harbour front: water with lamp reflections, boats, the cobbled quay, bollards and
 * barrels. Water and Quay fill a rectangle with a base colour and scatter strokes or stones over
 * it that grow towards the viewer, while the smaller objects are drawn in local coordinates from
 * the point they stand on or float at. Boat and Quay change the brush's line width, which is
 * shared state, and put it back before they return.
 */
namespace Korvane.Painter;

sealed partial class Scenery
{
    /// <summary>Water from y to y+height; every lamp given leaves a broken column of light.</summary>
    public void Water(float x0, float x1, float y, float height, params float[] lamps)
    {
        using (var paint = brush.Paint(air.Water, new SKRect(x0, y, x1, y + height), .8f, 0, .9f))
            brush.Canvas.DrawRect(x0, y, x1 - x0, height, paint);
        brush.Dust((x0 + x1) / 2, y, (x1 - x0) * .55f, height * .5f, air.Low, .5f);
        // The number of ripples follows the area: 1334 by 290 gives 258.
        for (int i = 0; i < (x1 - x0) * height / 1500; i++)
        {
            // One random value from 0 to 1 sets distance, length and thickness together. Squaring
            // it for the row crowds small ripples near the horizon: half of them fall in the top
            // quarter of the height.
            float near = random.NextSingle(),
                rowY = y + near * near * height + 3,
                length = 8 + near * 46,
                x = Between(x0, x1);
            brush.Line(
                Shape.Open((x, rowY), (x + length / 2, rowY - 1 - near * 3), (x + length, rowY)),
                Mix(air.Water, i % 3 == 0 ? air.Low : air.Top, Between(.25f, .6f)),
                1 + near * 2.4f,
                .6f);
        }
        foreach (float lampX in lamps)
        {
            var colour = Lamps[random.Next(4)];
            // One dash for every 9 units of depth. Going down, the dashes widen and scatter more
            // while their strength falls from .85 to about a quarter of that.
            for (int i = 0; i < height / 9; i++)
            {
                float near = i / (height / 9),
                    width = Between(4, 13) * (1 + near);
                brush.Line(
                    Shape.Open(
                        (lampX - width + Between(-5, 5) * (1 + near), y + 5 + i * 9), (lampX + width, y + 5 + i * 9 + Between(-1, 1))),
                    colour,
                    2 + near * 2,
                    .85f * (1 - near * .75f));
            }
        }
        // A second pass, so that glints lie on top of all the columns. The depth depends on lampX
        // alone: 100 leaves 30 after % 70, which gives .08 + .15 = .23 of the height.
        foreach (float lampX in lamps)
            Glint(lampX, y + (.08f + lampX % 70 / 200) * height);
    }

    public void Boat(float x, float y, float scale, int kind)
    {
        using (brush.At(x, y, Between(-2, 2), scale))
        {
            float lineBefore = brush.LineWidth;
            brush.LineWidth = 3.2f;
            brush.Dust(0, 10, 74, 9, air.Top, .6f);
            // Picks from the first five roof colours: kinds 0 to 4 give 1, 3, 0, 2, 4. A negative
            // kind can give a negative index, so kind must be 0 or more.
            var hull = Hex(Roofs[(kind * 2 + 1) % 5]);
            var sail = Hex(kind % 2 == 0 ? "#F4DDB8" : "#E08A6A");
            brush.Band(Shape.Open((0, -6), (0, -150)), Hex("#8A5246"), 5);
            brush.Line(Shape.Open((0, -148), (64, -12)), Hex("#5B4A66"), 1.6f, .7f);
            brush.Line(Shape.Open((0, -148), (-62, -12)), Hex("#5B4A66"), 1.6f, .7f);
            // Kinds 2, 5, 8 and so on show a bare mast and ropes. The hull is painted after sails
            // and ropes and covers their lower ends.
            if (kind % 3 != 2)
            {
                brush.Fill(Shape.Closed((5, -138, 1), (52, -70), (50, -34, 1), (5, -28, 1)), Mix(sail, air.Haze, .25f));
                brush.Fill(Shape.Closed((-5, -124, 1), (-38, -66), (-40, -30, 1), (-5, -28, 1)), Mix(sail, air.Haze, .35f));
            }
            brush.Fill(Shape.Closed((-76, -20, 1), (-30, -10), (30, -10), (80, -26, 1), (56, 14), (-50, 14)), hull);
            brush.Line(Shape.Open((-68, -9), (0, 1), (70, -13)), Hex("#FFE3B0"), 3, .8f);
            using (brush.At(-56, -46))
                brush.Lantern(.3f);
            brush.LineWidth = lineBefore;
        }
    }

    /// <summary>Cobbled quay with an edge of stone at y.</summary>
    public void Quay(float x0, float x1, float y, float height)
    {
        var colour = Mix(Hex("#A88A94"), air.Haze, .35f);
        using (var paint = brush.Paint(colour, new SKRect(x0, y, x1, y + height), 1, 0, 1))
            brush.Canvas.DrawRect(x0, y, x1 - x0, height, paint);
        float lineBefore = brush.LineWidth;
        brush.LineWidth = 2.2f;
        float rowY = y + 16,
            row = 15;
        int j = 0;
        // Each course is 1.2 times as high as the one above (15, 18, 21.6), which makes the ground
        // come nearer. The last only has to start above y + height, so it may end below it.
        while (rowY < y + height)
        {
            // A random start up to 50 left of x0 breaks the joints between courses and leaves no
            // gap at the edge.
            for (float x = x0 - Between(0, 50); x < x1; )
            {
                float width = row * Between(1.7f, 3f);
                brush.Fill(
                    Shape.Closed(
                        (x + 2, rowY + row * .5f), (x + width * .3f, rowY + 1), (x + width * .75f, rowY + 2),
                        (x + width - 2, rowY + row * .5f), (x + width * .7f, rowY + row - 1), (x + width * .25f, rowY + row - 1)),
                    Mix(Shift(colour, Between(-14, 14), 0, Between(-5, 7)), Hex("#F0B080"), random.NextSingle() * .2f),
                    .8f, .7f);
                x += width;
            }
            rowY += row;
            row *= 1.2f;
            j++;
        }
        // The stones darken towards the player, which keeps the eye on what stands in the middle.
        using var dusk = new SKPaint();
        // Clamp keeps the shade fully clear above y + 40; from there it deepens to .42 at the
        // bottom.
        dusk.Shader = SKShader.CreateLinearGradient(
            new(0, y + 40),
            new(0, y + height),
            [Faded(air.Top, 0), Faded(air.Top, .42f)],
            SKShaderTileMode.Clamp);
        brush.Canvas.DrawRect(x0, y, x1 - x0, height, dusk);
        // The edge stone follows the shading and so keeps its light colour.
        brush.Fill(Shape.Box(x0 - 5, y - 5, x1 - x0 + 10, 19, 3), Light(colour));
        for (float x = x0 + 40; x < x1; x += Between(70, 120))
            brush.Line(Shape.Open((x, y - 4), (x + 2, y + 13)), Contour(colour), 2.4f, .7f);
        brush.LineWidth = lineBefore;
    }

    public void Bollard(float x, float y, float scale)
    {
        using (brush.At(x, y, scale: scale))
        {
            brush.Dust(4, 2, 34, 9, Hex("#3C2E5C"), .6f);
            brush.Fill(Shape.Closed((-17, 0, 1), (-13, -38), (-21, -50), (0, -58), (21, -50), (13, -38), (17, 0, 1)), Hex("#5A5F86"));
            brush.Band(Shape.Open((-16, -16), (0, -11), (16, -16)), Hex("#E0BC84"), 7, .7f);
            brush.Band(Shape.Open((-16, -25), (0, -20), (16, -25)), Hex("#E0BC84"), 7, .7f);
        }
    }

    public void Barrel(float x, float y, float scale)
    {
        using (brush.At(x, y, scale: scale))
        {
            brush.Dust(6, 0, 46, 11, Hex("#3C2E5C"), .6f);
            brush.Fill(Shape.Closed((-28, 0, 1), (-37, -36), (-28, -74, 1), (28, -74, 1), (37, -36), (28, 0, 1)), Hex("#A9683C"));
            // The middle knot lies 1.2 times further out, 21.6 for the stave at 18, so that the
            // staves follow the bulge of the barrel.
            foreach (int i in new[] { -14, 4, 18 })
                brush.Line(Shape.Open((i, -72), (i * 1.2, -36), (i, -2)), Hex("#6B3F3A"), 2.6f, .6f);
            brush.Band(Shape.Open((-32, -18), (0, -11), (32, -18)), Hex("#6E7CA0"), 7, .7f);
            brush.Band(Shape.Open((-32, -58), (0, -52), (32, -58)), Hex("#6E7CA0"), 7, .7f);
            // The lid comes last and covers the upper rim.
            brush.Fill(Shape.Oval(0, -75, 28, 8), Hex("#C88A56"));
        }
    }
}
