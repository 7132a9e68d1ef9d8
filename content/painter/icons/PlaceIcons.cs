/*
 * Paints icons of places and landmarks with fixed shapes on the Gouache brush it is given. The
 * methods neither call one another nor keep state, so any one can be used alone. Each builds its
 * scene from back to front, since later paint hides what lies beneath. Repeated pieces such as
 * awning stripes, flags and lights come from loops that work out positions from an index or a
 * short list. Coordinates are centred near zero, and At scopes shift smaller parts to their place.
 */
namespace Korvane.Painter;

static class PlaceIcons
{
    public static void House(Gouache brush)
    {
        // The chimney precedes the roof so that the roof slope cuts across its lower part and it
        // seems to rise from behind.
        brush.Fill(Shape.Box(16, -44, 12, 24, 2), Hex("#9A5A50"));
        brush.Fill(Shape.Closed((-32, -8, 1), (32, -8, 1), (34, 42, 1), (-34, 42, 1)), Hex("#E7BC74"));
        brush.Fill(Shape.Closed((-44, -4, 1), (-2, -44, 1), (44, -4, 1)), Hex("#B9514A"));
        brush.Fill(Shape.Closed((-12, 42, 1), (-12, 18), (0, 8), (12, 18), (12, 42, 1)), Hex("#6B3F4A"), .8f, .8f);
        brush.Fill(Shape.Box(18, 6, 12, 14, 2), Hex("#FFE08A"), .4f, .7f);
        brush.Fill(Shape.Box(-30, 6, 12, 14, 2), Hex("#FFE08A"), .4f, .7f);
    }

    public static void Stage(Gouache brush)
    {
        brush.Fill(Shape.Box(-42, -34, 84, 62, 4), Hex("#4A4484"));
        // The glow lies over the backdrop but under the star and curtains. Moved later, it would
        // wash over the red cloth.
        brush.Glow(0, 14, 40, Hex("#FFCF6A"), .95f, SKBlendMode.SrcOver);
        using (brush.At(0, 8))
            brush.Fill(Shape.Star(17), Hex("#FFE9A8"), .6f, .7f);
        foreach (int side in Sides)
            brush.Fill(
                Shape.Closed(
                    (side * 44, -36, 1), (side * 6, -34, 1), (side * 16, -8), (side * 32, 8), (side * 28, 30, 1), (side * 44, 30, 1)),
                Red);
        // Four swags of width 23 fill the span from x = -46 to 46 with touching tops. They come
        // after the curtains to hide where those hang from.
        for (int i = 0; i < 4; i++)
            brush.Fill(
                Shape.Closed(
                    (-46 + i * 23, -40, 1), (-23 + i * 23, -40, 1), (-25 + i * 23, -26), (-34.5 + i * 23, -20), (-44 + i * 23, -26)),
                Gold, 1, .8f);
        // The boards start at y = 28 and the curtains end at 30, so painting the boards last
        // covers the hems.
        brush.Fill(Shape.Box(-48, 28, 96, 14, 3), Wood);
    }

    public static void Shop(Gouache brush)
    {
        brush.Fill(Shape.Box(-34, -10, 68, 52, 3), Hex("#F3D7A8"));
        brush.Fill(Shape.Box(-22, 4, 22, 38, 2), Hex("#8A5246"));
        brush.Fill(Shape.Box(8, 6, 18, 18, 2), Hex("#FFCF6A"));
        // Stripes fan out: tops are 14.4 wide and span -36 to 36, while bottoms step by 17.6 and
        // span -44 to 44. Five stripes with even ones red give both ends the same colour; an even
        // count would not.
        for (int i = 0; i < 5; i++)
            brush.Fill(
                Shape.Closed(
                    (-36 + i * 14.4, -38, 1), (-21.6 + i * 14.4, -38, 1), (-26 + i * 17.6, -6, 1), (-35 + i * 17.6, 2),
                    (-44 + i * 17.6, -6, 1)),
                i % 2 == 0 ? Red : Cream);
    }

    public static void Guild(Gouache brush)
    {
        brush.Fill(Shape.Mirrored((0, -42), (36, -36, 1), (37, 4), (0, 44, 1)), Blue);
        brush.Line(Shape.Mirrored((0, -33), (28, -29, 1), (28, 2), (0, 33, 1)), Hex("#9CCBD8"), 3, .9f);
        brush.Line(Shape.Open((0, -18), (0, 20)), Cream, 6, 1, -.3f);
        brush.Line(Shape.Open((-18, 6), (-12, 18), (0, 22), (12, 18), (18, 6)), Cream, 6, 1, -.3f);
        brush.Line(Shape.Open((-10, -8), (10, -8)), Cream, 5, 1, -.3f);
        // The ring reaches down to y = -17 and the shank starts at -18, so the two join.
        brush.Line(Shape.Oval(0, -22, 5, 5), Cream, 4, 1, -.3f);
    }

    public static void Door(Gouache brush)
    {
        brush.Fill(Shape.Closed((-32, 44, 1), (-32, -20), (0, -46), (32, -20), (32, 44, 1)), Wood);
        brush.Fill(Shape.Closed((-22, 43, 1), (-22, -16), (0, -34), (22, -16), (22, 43, 1)), Hex("#FFCF6A"), .9f, .8f);
        // The leaf shares the opening's left edge at x = -22 but stops at x = -4, leaving the rest
        // lit. Its free edge drops to y = 49, below the sill at 43, which makes it look swung open
        // towards the viewer.
        brush.Fill(Shape.Closed((-22, 43, 1), (-22, -16), (-4, -32, 1), (-4, 49, 1)), Teal, .9f, .9f);
        brush.Dot(-10, 10, 3.6f, Gold);
    }

    public static void Board(Gouache brush)
    {
        brush.Fill(Shape.Box(-44, -32, 88, 64, 5), Wood);
        brush.Fill(Shape.Box(-37, -25, 74, 50, 3), Hex("#E0B47C"), .8f, .7f);
        using (brush.At(-18, -4, -8))
            brush.Fill(Shape.Box(-13, -13, 26, 26, 1), Cream, .5f, .8f);
        using (brush.At(18, -8, 7))
            brush.Fill(Shape.Box(-12, -10, 24, 20, 1), Hex("#8FC8C0"), .5f, .8f);
        using (brush.At(16, 14, -4))
            brush.Fill(Shape.Box(-14, -7, 28, 13, 1), Hex("#F6C3A0"), .5f, .8f);
        // Pins use the board's own coordinates, after the tilted scopes have closed. Their x
        // values repeat those of the three notes, so a note that moves needs its pin moved by
        // hand.
        brush.Dot(-18, -15, 4, Red);
        brush.Dot(18, -15, 4, Red);
        brush.Dot(16, 9, 4, Gold);
        foreach (int i in new[] { -30, 30 })
            brush.Band(Shape.Open((i, 33), (i, 46)), Wood, 8, .8f);
    }

    public static void Square(Gouache brush)
    {
        brush.Line(Shape.Open((-46, -36), (0, -20), (46, -36)), Plum, 4);
        for (int i = 0; i < 5; i++)
        {
            // Flags follow the sagging rope. The height term is 0 at the ends and 1 in the middle,
            // giving y = -33, -26, -19, -26 and -33 for i = 0 to 4.
            float x = -36 + i * 18,
                y = -33 + 14 * (1 - MathF.Abs(i - 2) / 2f);
            brush.Fill(Shape.Closed((x - 8, y, 1), (x + 8, y, 1), (x, y + 18, 1)), i % 2 == 0 ? Red : Gold, .6f, .8f);
        }
        brush.Fill(Shape.Oval(0, 34, 42, 10), Hex("#A9B7C9"));
        brush.Fill(Shape.Closed((-8, 32, 1), (-5, 8), (5, 8), (8, 32, 1)), Hex("#C9D3DE"));
        brush.Fill(Shape.Oval(0, 8, 20, 7), Hex("#C9D3DE"));
        // Both jets rise from (0, 2), just above the bowl, and are painted last so that they fall
        // in front of it.
        foreach (int side in Sides)
            brush.Line(Shape.Open((0, 2), (side * 12, -6), (side * 19, 10)), Hex("#5FA8C8"), 4.4f, 1, -.3f);
    }

    public static void Lampmap(Gouache brush)
    {
        brush.Fill(
            Shape.Closed((-44, -20, 1), (-16, -30, 1), (14, -20, 1), (44, -30, 1), (44, 28, 1), (14, 38, 1), (-16, 28, 1), (-44, 38, 1)),
            Hex("#E9D3A4"));
        // The lower edge repeats the last four points of the paper's outline, so the water meets
        // the border exactly. Change both lists together.
        brush.Fill(
            Shape.Closed((-44, 10), (-16, 2), (14, 14), (44, 2), (44, 28, 1), (14, 38, 1), (-16, 28, 1), (-44, 38, 1)),
            Hex("#7FB5BE"), .7f, .4f);
        // Creases join the paper's corners at x = -16 and 14, which sit at different heights. The
        // sign of i picks the ends: -29 to 28 for the first, -20 to 37 for the second.
        foreach (int i in new[] { -16, 14 })
            brush.Line(Shape.Open((i, i < 0 ? -29 : -20), (i, i < 0 ? 28 : 37)), Hex("#A9825C"), 3, .8f);
        using (brush.At(2, -14, scale: .62f))
            brush.Lantern(.5f, false);
    }

    public static void Tree(Gouache brush)
    {
        brush.Fill(Shape.Closed((-9, 44, 1), (-6, 8), (-14, -8), (14, -8), (6, 8), (10, 44, 1)), Wood);
        // The foliage covers the flared top of the trunk, so the trunk has to be painted first.
        brush.Puffs(Hex("#3F7A68"), (-24, -8, 20), (24, -8, 20), (-12, -28, 20), (14, -28, 20), (0, -8, 20));
        // The f suffix on the first entry makes the coordinates float for the whole array; the
        // plain integers after it convert.
        foreach (
            var (x, y, colour) in new[]
            {
                (-26f, 2f, "#FFC85C"), (0, 6, "#F8746A"), (25, 1, "#FFE08A"), (-10, -22, "#FF9C5A"), (14, -20, "#8FD6C4"),
            })
        {
            // The glow goes under its own light. The closest lights are about 24 apart, so a glow
            // of 14 stops short of the next one; larger glows would tint lights already painted.
            brush.Glow(x, y, 14, Hex(colour), .9f);
            brush.Fill(Shape.Oval(x, y, 6, 7), Hex(colour), .4f, .6f);
        }
    }

    public static void Boat(Gouache brush)
    {
        brush.Band(Shape.Open((0, 10), (0, -46)), Wood, 5, .9f);
        brush.Fill(Shape.Closed((5, -42, 1), (34, -12), (34, 4, 1), (5, 6, 1)), Cream);
        brush.Fill(Shape.Closed((-5, -34, 1), (-26, -10), (-28, 4, 1), (-5, 6, 1)), Hex("#F39A6B"));
        // The hull follows the mast and hides its foot at y = 10.
        brush.Fill(Shape.Closed((-44, 10, 1), (46, 8, 1), (30, 32), (-28, 32)), Blue);
        brush.Line(Shape.Open((-44, 40), (-30, 36), (-15, 41), (0, 36), (15, 41), (30, 36), (44, 40)), Hex("#5FA8C8"), 5.4f);
    }

    public static void Globe(Gouache brush)
    {
        brush.Fill(Shape.Oval(0, -4, 36, 36), Hex("#5FA8C8"));
        // Both land masses run past the sphere, to x = -42 and 42 against its edge at 36, and this
        // scope trims them to the coast. The same oval is written in the fill, here and in the
        // outline, so resize all three.
        using (brush.Within(Shape.Oval(0, -4, 36, 36)))
        {
            brush.Fill(Shape.Closed((-40, -30), (-12, -34), (-4, -16), (-18, -4), (-14, 14), (-30, 10), (-42, -6)), Green, .7f, .5f);
            brush.Fill(Shape.Closed((8, -12), (26, -22), (42, -10), (34, 12), (18, 22), (10, 6)), Green, .7f, .5f);
        }
        // Drawn after the scope closes so that the rim covers the cut edges of the land at full
        // width.
        brush.Line(Shape.Oval(0, -4, 36, 36), Contour(Blue), 5);
        brush.Band(Shape.Open((-22, 40), (0, 44), (22, 40)), Wood, 8, .8f, .6f, SKStrokeCap.Round);
        brush.Shine((-22, -18), (-12, -28));
    }
}
