/*
 * Paints the festival decorations and the league emblems. Both flags start from Banner and add
 * their own sign, while the leagues differ only in the metal, ribbon and icon name they pass to
 * League. League fetches its middle picture through Icons by that name, so a misspelt one fails
 * only when the emblem is painted.
 */
namespace Korvane.Painter;

/// <summary>What is hung up for the Square Festival, and the emblems of its leagues.</summary>
static class FestivalIcons
{
    /// <summary>Pale, to be tinted in a guild's colour.</summary>
    public static void Bunting(Gouache brush)
    {
        brush.Ink(Plum, 1.6f, (-48, -8), (0, 3), (48, -8));
        // Seven flags follow the sag of the cord: flag 0 hangs at y 3, while flags -3 and 3 hang
        // at x -40.2 and 40.2, y 3 - 8.1 = -5.1, turned by 12 degrees in opposite directions.
        for (int flag = -3; flag <= 3; flag++)
        {
            using (brush.At(flag * 13.4f, 3 - flag * flag * .9f, -flag * 4))
                brush.Fill(Shape.Polygon((-6.2, 0), (6.2, 0), (0, 17)), Hex("#FFFFFF"), .3f, .4f);
        }
    }

    public static void StringLamp(Gouache brush)
    {
        // The glow comes first, or it would veil the lamp.
        brush.Glow(0, 8, 48, Lamplight, .8f, SKBlendMode.SrcOver);
        brush.Fill(Shape.Oval(0, 10, 23, 27), Lamplight);
        brush.Fill(Shape.Box(-11, -22, 22, 10, 3), Red);
    }

    public static void DareBanner(Gouache brush)
    {
        Banner(brush, Red);
        brush.Ink(Cream, 8, (2, -32), (2, -16));
        brush.Dot(2, -4, 4.5f, Cream);
    }

    public static void OwnFlag(Gouache brush)
    {
        Banner(brush, Teal);
        brush.Star(0, -18, 14, Gold);
    }

    public static void LeagueBronze(Gouache brush) => League(brush, Hex("#C98A56"), Green, "drum");

    public static void LeagueSilver(Gouache brush) => League(brush, Steel, Blue, "horn");

    public static void LeagueGold(Gouache brush) => League(brush, Gold, Red, "star");

    public static void LeagueDiamond(Gouache brush) => League(brush, Glass, Violet, "gem");

    public static void LeagueLantern(Gouache brush) => League(brush, Amber, Navy, "oil");

    static void Banner(Gouache brush, SKColor colour)
    {
        brush.Fill(Shape.Polygon((-26, -42), (44, -40), (30, -18), (44, 6), (-26, 6)), colour);
        brush.Rod(Wood, 7, (-28, -44), (-28, 46));
    }

    /// <summary>
    /// The ribbon tails come first, so that the star hides their upper ends. Star, disc and icon
    /// are all centred on y -8 and must move together. The icon's 44 fits inside the disc, which is
    /// 54 across.
    /// </summary>
    static void League(Gouache brush, SKColor metal, SKColor ribbon, string icon)
    {
        foreach (int side in Sides)
            brush.Fill(Shape.Polygon((side * 4, 10), (side * 26, 4), (side * 36, 44), (side * 22, 38), (side * 14, 48)), ribbon);
        using (brush.At(0, -8))
            brush.Fill(Shape.Star(40, 14, .84f), metal);
        brush.Disc(0, -8, 27, ribbon);
        Icons.Draw(brush, icon, 0, -8, 44);
    }
}
