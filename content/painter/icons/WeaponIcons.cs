/*
 * Paints weapons made of everyday things, one icon to a method, around (0, 0) like the other
 * icons. The long ones are drawn upright and tilted as a whole by a turn of the brush, held in a
 * variable so that it lasts until the method returns and is then undone. Joints are hidden by
 * order: shafts and strings come first, and heads, bodies and canopies go over their ends.
 */
namespace Korvane.Painter;

/// <summary>Props that are real things used wrongly.</summary>
static class WeaponIcons
{
    public static void LetterOpener(Gouache brush)
    {
        using var aslant = brush.At(0, 0, 42);
        // The blade stops at y = 14 and the handle starts at 24; the disc around y = 18 covers the
        // gap.
        brush.Fill(Shape.Mirrored((0, -58, 1), (7, -30), (6, 14, 1), (0, 14)), Steel);
        brush.Rod(Cream, 9, (0, 24), (0, 50));
        brush.Disc(0, 18, 15, Red);
        brush.Star(0, 18, 7, Light(Red));
    }

    public static void Baguette(Gouache brush)
    {
        using var aslant = brush.At(0, 0, 42);
        // The bite is cut from the path itself, so the contour follows it. The circle reaches in
        // to x = 17 − 8 = 9, where the loaf is about 12 wide on that side.
        brush.Fill(Shape.Oval(0, 0, 14, 57).Op(Shape.Circle(17, -30, 8), SKPathOp.Difference), Hex("#DDA05A"));
        // Cuts at y = −36, −19, −2 and 15, which leaves the red band at y = 30 free.
        for (int y = -36; y < 20; y += 17)
            brush.Ink(Cream, 4.4f, (-6, y + 4), (4, y - 3));
        brush.Band(Shape.Open((-13, 30), (13, 30)), Red, 12);
    }

    public static void Gavel(Gouache brush)
    {
        using var aslant = brush.At(0, 0, 36);
        brush.Rod(Wood, 9, (0, -14), (0, 48));
        brush.Fill(Shape.Box(-30, -42, 60, 32, 8), Leather);
        // The bands run one unit past the head above and below, so they seem to wrap around it.
        foreach (int side in Sides)
            brush.Band(Shape.Open((side * 20, -43), (side * 20, -9)), Gold, 5);
        brush.Dot(-4, -30, 5, Glass);
        brush.Dot(5, -22, 4, Glass);
    }

    public static void GreatBell(Gouache brush)
    {
        brush.Band(Shape.Circle(0, -36, 8), Brown, 5);
        brush.Disc(0, 36, 9, Leather);
        brush.Fill(Shape.Mirrored((0, -32), (22, -22), (29, 12), (43, 32, 1), (0, 36)), Lagoon);
        // SrcATop adds light only where there is paint already, so the bell must come first;
        // transparent surroundings stay empty.
        brush.Glow(6, 8, 30, Lamplight, .9f, SKBlendMode.SrcATop);
        brush.Ink(Hex("#FFE9A0"), 5, (2, -18, 1), (12, -2, 1), (0, 12, 1), (10, 32, 1));
    }

    public static void Snuffer(Gouache brush)
    {
        brush.Rod(Violet, 7, (-40, 44), (10, -30), (24, -36));
        brush.Fill(Shape.Closed((25, -42, 1), (43, 4, 1), (25, 9), (7, 4, 1)), Gold);
        brush.Ink(Steel, 4, (26, 18), (20, 28), (28, 38));
    }

    public static void LastLamp(Gouache brush)
    {
        brush.Rod(Gold, 7, (-34, 46), (4, -8));
        // SrcOver replaces the default Screen, which hardly shows on a pale ground. Lamps needs at
        // least five colours here.
        brush.Glow(14, -18, 36, Lamps[4], 1, SKBlendMode.SrcOver);
        brush.Fill(Shape.Oval(14, -18, 21, 23), Lamps[4]);
        brush.Fill(Shape.Box(3, -46, 22, 8, 3), Gold);
        brush.Star(14, -18, 14, Hex("#FFE9A0"), 4);
    }

    public static void HorseBow(Gouache brush)
    {
        brush.Ink(Hex("#E9C98A"), 4, (-36, 42), (26, -14));
        brush.Rod(Red, 9, (-38, 42), (-24, -2), (10, -28));
        brush.Puffs(Cream, (-14, -22, 8), (-6, -32, 9), (5, -39, 8));
        // Goes over the end of the rod at (10, −28).
        brush.Fill(Shape.Closed((2, -20), (8, -36), (17, -48, 1), (23, -37, 1), (46, -20), (38, -8), (20, -14)), Light(Wood));
        brush.Dot(22, -27, 3.4f, Plum);
    }

    public static void MoonBow(Gouache brush)
    {
        brush.Ink(Glass, 3.6f, (-30, 38), (38, -32));
        brush.Fill(Shape.Closed((-32, 42, 1), (-28, -24), (42, -34, 1), (-10, -10)), Hex("#B9B4E6"));
        brush.Star(22, 22, 14, Gold, 4);
    }

    public static void KitchenBellows(Gouache brush)
    {
        using var aslant = brush.At(0, 0, 45);
        brush.Rod(Gold, 7, (0, -24), (0, -54));
        foreach (int side in Sides)
            brush.Rod(Wood, 8, (side * 6, 24), (side * 12, 50));
        brush.Fill(Shape.Drop(0, 6, 27), Leather);
        brush.Fill(Shape.Drop(0, 6, 16), Light(Wood));
    }

    public static void Organ(Gouache brush)
    {
        // Pipes 12 wide at a step of 13 leave gaps of one unit. The middle top is at y = −46, the
        // outermost at −46 + 2 * 9 = −28.
        for (int i = -2; i <= 2; i++)
            brush.Fill(Shape.Box(i * 13 - 6, -46 + Math.Abs(i) * 9, 12, 50, 4), Gold);
        // The bellows come last, over the lower part of the pipes.
        using (brush.At(0, 18, scale: .9f))
            PropIcons.Bellows(brush);
    }

    public static void BatonUmbrella(Gouache brush)
    {
        using var aslant = brush.At(0, 0, 38);
        brush.Rod(Gold, 6, (0, 20), (0, 44), (-8, 52), (-16, 44));
        brush.Rod(Cream, 5, (0, -36), (0, -56));
        brush.Fill(Shape.Polygon((0, -46), (18, 24), (7, 18), (0, 26), (-7, 18), (-18, 24)), Navy);
        brush.Note(0, 2, .6f, Cream);
    }
}
