namespace Korvane.Painter;

/// <summary>
/// Square frames for portraits and things. Worth goes from 0 to 4: paper, wood, silver, gold, and gold with corner stars.
/// </summary>
static class Frames
{
    public const float Size = 96;

    /// <summary>The rarities of the game data, in the order of their worth.</summary>
    public static readonly string[] Rarities = ["N", "R", "Sr", "Ssr", "Ur"];

    static readonly SKColor[] Metals = [Hex("#D9B27C"), Hex("#A9724A"), Hex("#C3CBDA"), Hex("#F0B840"), Hex("#F6C450")];

    public static SKPath Outline(float inset = 1) => Shape.Box(inset, inset, Size - 2 * inset, Size - 2 * inset, 15 - inset);

    public static void Frame(Gouache brush, int worth)
    {
        Moulding(brush, Metals[worth]);
        if (worth == 4)
            Corners(brush, (x, y) => brush.Star(x, y, 8, Hex("#FFF0B8"), 4));
    }

    public static void Moulding(Gouache brush, SKColor colour)
    {
        brush.LineWidth = 2;
        brush.Line(Outline(4), Contour(colour), 7.6f, 1, Gouache.Unbroken);
        brush.Band(Outline(4), colour, 4.8f, 0, .9f);
        brush.Line(Outline(3), Light(colour), 1.3f, .9f);
    }

    public static void Corners(Gouache brush, Action<float, float> ornament)
    {
        foreach (int across in Sides)
        foreach (int down in Sides)
            ornament(Size / 2 + across * (Size / 2 - 8.5f), Size / 2 + down * (Size / 2 - 8.5f));
    }

    /// <summary>The paper behind a thing, with lamplight on it for the most precious.</summary>
    public static void Ground(Gouache brush, int worth)
    {
        brush.Streak = .03f;
        brush.Fill(Outline(), Hex("#FCE9C6"), .5f, 0, 0, .9f);
        if (worth >= 3)
            using (brush.Within(Outline()))
                brush.Glow(Size / 2, Size / 2, Size * .7f, Lamplight, worth == 4 ? .95f : .45f, SKBlendMode.SrcOver);
    }

    /// <summary>A row of stars, one more than the worth, in the middle of 80 × 20.</summary>
    public static void Stars(Gouache brush, int worth)
    {
        for (int i = 0; i <= worth; i++)
            using (brush.At(40 + (i - worth / 2f) * 14.5f, 10, scale: .19f))
                MarkIcons.Star(brush);
    }
}
