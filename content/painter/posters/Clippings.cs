namespace Korvane.Painter;

/// <summary>The pictures of the town's newspaper.</summary>
static class Clippings
{
    public static readonly SKSize FrontSize = new(444, 292),
        StripSize = new(880, 250),
        ExtraSize = new(840, 472);

    /// <summary>Somebody looks in from the right; the game writes the headline on the left.</summary>
    public static void Front(Gouache brush, Actor actor, SKColor cloth)
    {
        var (width, height) = (FrontSize.Width, FrontSize.Height);
        brush.Fill(Shape.Box(-8, -8, width + 16, height + 16, 0), cloth, .7f, 0);
        brush.Glow(width - 110, height / 2, 230, Lamplight, .5f);
        using (brush.Within(Shape.Circle(width - 70, height / 2, 170)))
            brush.Rays(width - 110, height / 2, 320, cloth, 14);
        Portraits.Stand(brush, actor, width - 116, height + 128, .54f, Mood.Happy, shadow: false);
    }

    /// <summary>A wide cut through a place, with people in it from the waist up.</summary>
    public static void Strip(Gouache brush, Place place, Actor[] actors)
    {
        var (width, height) = (StripSize.Width, StripSize.Height);
        Backdrop(brush, place, width, top: -120);
        foreach (var (index, actor) in actors.Index())
            Portraits.Stand(
                brush, actor, width / 2 + (index - (actors.Length - 1) / 2f) * 330, height + 40, .37f, Mood.Happy, shadow: false);
    }

    /// <summary>A playbill that greets the player: a small line, two large ones, and a small one again.</summary>
    public static void Extra(Gouache brush, Place place, Actor host, string[] lines)
    {
        const float Middle = 604, Room = 410;
        Backdrop(brush, place, ExtraSize.Width, top: 0);
        brush.Glow(Middle, 230, 400, Plum, .9f, SKBlendMode.SrcOver);
        brush.Glow(190, 260, 260, Lamplight, .45f);
        Portraits.Stand(brush, host, 190, 452, .54f, Mood.Happy);
        brush.Write(lines[0], Middle, 132, 26, Lamplight, Plum, Room, strong: true);
        brush.Write(lines[1], Middle, 216, 68, Cream, Plum, Room);
        brush.Write(lines[2], Middle, 296, 68, Cream, Plum, Room);
        brush.Write(lines[3], Middle, 362, 24, Cream, Plum, Room, strong: true);
    }

    static void Backdrop(Gouache brush, Place place, float width, float top)
    {
        float scale = width / Places.Width;
        place.Lay(brush, SKRect.Create(0, top, width, Places.Height * scale));
    }
}
