/*
 * Paints round marks in two families. Element marks lay a cream sign on a Seal in the colour that
 * Elements gives, and weapon marks set a picture from PropIcons on a paper disc through OnPaper.
 * Star and Sparkle use neither. The method names have to match the game data, so a value added
 * there needs a method here.
 */
namespace Korvane.Painter;

/// <summary>Seals for the corners of a portrait: element, weapon and kind of performer, named after the values of the game data.</summary>
static class MarkIcons
{
    public static void ElementFire(Gouache brush)
    {
        Seal(brush, Elements.ColourOf("fire"));
        brush.Flat(Shape.Closed((2, -32, 1), (20, -6), (20, 16), (0, 29), (-20, 16), (-19, -10, 1), (-9, -2, 1), (-6, -18)), Cream);
        // Seal darkens the colour a little, so this drop is not quite the shade of the ground.
        brush.Flat(Shape.Drop(1, 14, 8), Elements.ColourOf("fire"));
    }

    public static void ElementIce(Gouache brush)
    {
        Seal(brush, Elements.ColourOf("ice"));
        // Three waves, at -16, 1 and 18; the last one needs the <=.
        for (int y = -16; y <= 18; y += 17)
            brush.Ink(Cream, 8, (-25, y + 2), (-12, y - 5), (10, y + 4), (25, y - 3));
    }

    public static void ElementWind(Gouache brush)
    {
        Seal(brush, Elements.ColourOf("wind"));
        brush.Ink(Cream, 8, (-27, -5), (8, -5), (19, -15), (8, -25), (0, -19));
        brush.Ink(Cream, 8, (-21, 10), (14, 9), (24, 18), (13, 26));
    }

    public static void ElementThunder(Gouache brush)
    {
        Seal(brush, Elements.ColourOf("thunder"));
        brush.Flat(Shape.Polygon((10, -33), (5, -8), (22, -8), (-10, 33), (-4, 7), (-22, 7)), Cream);
    }

    public static void ElementLight(Gouache brush)
    {
        Seal(brush, Elements.ColourOf("light"));
        brush.Dot(0, 0, 14, Cream);
        // Each ray is drawn upwards and turned by a multiple of 45 degrees. The turn is undone
        // before the next, so the angles do not add up.
        for (int i = 0; i < 8; i++)
            using (brush.At(0, 0, i * 45))
                brush.Ink(Cream, 7, (0, -22), (0, -29));
    }

    public static void ElementDark(Gouache brush)
    {
        Seal(brush, Elements.ColourOf("dark"));
        // Cutting a circle of 23, shifted up and right, out of one of 28 leaves a crescent that is
        // thickest at the lower left.
        brush.Flat(Shape.Circle(-1, 0, 28).Op(Shape.Circle(13, -8, 23), SKPathOp.Difference), Cream);
    }

    public static void WeaponSword(Gouache brush) => OnPaper(brush, PropIcons.Blade);

    public static void WeaponAxe(Gouache brush) => OnPaper(brush, PropIcons.Bellpole);

    public static void WeaponSpear(Gouache brush) => OnPaper(brush, PropIcons.Lamppole);

    public static void WeaponBow(Gouache brush) => OnPaper(brush, PropIcons.Bow);

    public static void WeaponGun(Gouache brush) => OnPaper(brush, PropIcons.Bellows);

    public static void WeaponStaff(Gouache brush) => OnPaper(brush, PropIcons.Umbrella);

    public static void WeaponUnique(Gouache brush) => OnPaper(brush, PropIcons.Pot);

    public static void Star(Gouache brush)
    {
        // A five-pointed star of 42 reaches 42 up but only about 34 down, so moving it by 4
        // centres it in the box.
        using (brush.At(0, 4))
        {
            // The line goes under the star, which leaves its outer half as a rim.
            brush.Line(Shape.Star(43, 5, .5f), Plum, 13, 1, Gouache.Unbroken);
            brush.Fill(Shape.Star(42, 5, .5f), Hex("#FFD45A"), .6f, 0);
        }
    }

    public static void Sparkle(Gouache brush) => brush.Star(0, 0, 48, Hex("#FFE08A"), 4);

    /// <summary>
    /// The cream disc is 7 wider than the coloured one all round and shows as a ring.
    /// </summary>
    static void Seal(Gouache brush, SKColor colour)
    {
        brush.Disc(0, 0, 47, Cream);
        brush.Fill(Shape.Circle(0, 0, 40), Mix(colour, Shade(colour), .4f), .6f, 0);
    }

    /// <summary>
    /// Calls the painter directly and not through Icons.Draw, so LineWidth and Streak stay as set
    /// for the mark. At .78 a picture 100 wide shrinks to 78 and fits the disc of 94.
    /// </summary>
    static void OnPaper(Gouache brush, Action<Gouache> icon)
    {
        brush.Fill(Shape.Circle(0, 0, 47), Cream, .4f);
        using (brush.At(0, 0, scale: .78f))
            icon(brush);
    }
}
