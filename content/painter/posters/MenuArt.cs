/*
 * Paints menu cards and contest bills, each as a ground, a picture clipped to a rounded outline,
 * and a border on top. Card leaves the picture to a callback that draws around the card's middle;
 * the methods from Performers onwards have the shape of such a callback. They neither clip nor
 * frame the whole, and rely on their caller for both.
 */
namespace Korvane.Painter;

/// <summary>The pictures on the cards and bills of the three menus.</summary>
static class MenuArt
{
    public static readonly SKSize TallCard = new(232, 346),
        LowCard = new(232, 180),
        NarrowBill = new(422, 266),
        WideBill = new(638, 286);

    /// <summary>Beams in a frame, and a subject drawn around the origin.</summary>
    public static void Card(Gouache brush, SKSize size, SKColor colour, Action<Gouache> subject)
    {
        // Two units in from the edge, so that the border, which reaches 1.3 to either side of this
        // line, stays on the sheet.
        var outline = Shape.Box(2, 2, size.Width - 4, size.Height - 4, 13);
        Elements.Ground(brush, outline, colour);
        // Clips first, then moves the origin to the middle, so subjects may reach beyond the card.
        // The border follows once both are undone, and covers the cut edge.
        using (brush.Within(outline))
        using (brush.At(size.Width / 2, size.Height / 2))
            subject(brush);
        brush.Line(outline, Contour(colour), 2.6f, hole: Gouache.Unbroken);
    }

    /// <summary>Who leads a contest, at the right of calm cloth.</summary>
    public static void Bill(Gouache brush, SKSize size, SKColor colour, Actor host, Mood mood)
    {
        var (width, height) = (size.Width, size.Height);
        var outline = Shape.Box(2, 2, width - 4, height - 4, 20);
        brush.Fill(outline, colour, .7f, 0);
        using (brush.Within(outline))
        {
            brush.Rays(width - 110, height * .6f, width, colour, 14);
            // Lays the cloth's own colour back over the rays from the left, fading out at three
            // quarters of the width, so that words have a calm ground. It has to come after the
            // rays and before the lamplight.
            brush.Glow(0, height * .3f, width * .75f, colour, 1, SKBlendMode.SrcOver);
            brush.Glow(width - 110, height * .6f, 190, Lamplight, .4f);
            Portraits.Bust(brush, host, SKRect.Create(width - 204, height - 196, 180, 180), mood);
        }
        brush.Line(outline, Gold, 4, hole: Gouache.Unbroken);
        brush.Line(Shape.Box(8, 8, width - 16, height - 16, 14), Cream, 1.4f, .7f);
    }

    /// <summary>
    /// The largest comes last, in front of the other two. The outer busts start at -136 and end at
    /// 138, past the 116 of half a card, and count on its clip.
    /// </summary>
    public static void Performers(Gouache brush)
    {
        Portraits.Bust(brush, World.Who("bram"), SKRect.Create(-136, -96, 150, 150));
        Portraits.Bust(brush, World.Who("zuri"), SKRect.Create(-12, -92, 150, 150), Mood.Happy);
        Portraits.Bust(brush, World.Who("neri"), SKRect.Create(-100, -30, 200, 200), Mood.Happy);
    }

    /// <summary>
    /// The third stands lowest and is drawn largest and last, which puts him in front.
    /// </summary>
    public static void Cast(Gouache brush)
    {
        Portraits.Stand(brush, World.Who("corvin"), -62, 96, .26f);
        Portraits.Stand(brush, World.Who("odile"), 60, 100, .26f);
        Portraits.Stand(brush, World.Who("pim"), 0, 146, .3f);
    }

    public static void PropRoom(Gouache brush)
    {
        Icons.Draw(brush, "umbrella", 46, -66, 130);
        Icons.Draw(brush, "blade", -46, -70, 130);
        Icons.Draw(brush, "chest", 0, 30, 190);
    }

    public static void WhosWho(Gouache brush)
    {
        // The third picture overlaps both others and so is painted last.
        foreach (var (id, x, y, degrees) in new[] { ("selka", -58, -84, -9), ("tam", 54, -90, 8), ("tick", 2, -112, 1) })
        {
            using (brush.At(x, y, degrees))
            {
                // Centred on the origin, so that each picture tilts around its own middle.
                var frame = Shape.Box(-39, -39, 78, 78, 10);
                Portraits.Thumbnail(brush, World.Who(id), frame);
                brush.Line(frame, Gold, 4, hole: Gouache.Unbroken);
            }
        }
        Icons.Draw(brush, "who", 0, 48, 176);
    }

    public static void PropBook(Gouache brush)
    {
        Icons.Draw(brush, "armour", -54, -92, 100);
        Icons.Draw(brush, "ring", 54, -100, 88);
        Icons.Draw(brush, "propbook", 0, 48, 176);
    }
}
