namespace Korvane.Painter;

/// <summary>Pictures that announce or decorate. They leave room for their words, which the game writes in the player's language.</summary>
static class Posters
{
    public static readonly SKSize BannerSize = new(380, 130),
        NameSize = new(360, 110),
        CardSize = new(480, 270);

    /// <summary>Calm cloth on the left, somebody looking in from the right.</summary>
    public static void Banner(Gouache brush, Actor actor)
    {
        var (width, height) = (BannerSize.Width, BannerSize.Height);
        // Dawn turns to mud when it is darkened.
        var colour = actor.Element == "light" ? Teal : Mix(Elements.ColourOf(actor.Element), Plum, .34f);
        var outline = Shape.Box(2, 2, width - 4, height - 4, 14);
        brush.LineWidth = 2.4f;
        brush.Fill(outline, colour, .7f, 0);
        using (brush.Within(outline))
        {
            brush.Glow(width - 76, height / 2, 150, Lamplight, .6f);
            using (brush.Within(Shape.Circle(width - 60, height / 2, 108)))
                brush.Rays(width - 76, height / 2, 200, colour, 14);
            Portraits.Bust(brush, actor, SKRect.Create(width - 146, 0, 140, 140), Mood.Happy);
        }
        brush.Band(outline, Gold, 3, .5f);
    }

    public static void Sticker(Gouache brush, Performer performer, Mood mood, string icon)
    {
        brush.Dot(64, 64, 60, SKColors.White);
        Portraits.Thumbnail(brush, performer, Shape.Circle(64, 64, 55), mood);
        brush.Dot(104, 104, 23, SKColors.White);
        Icons.Draw(brush, icon, 104, 104, 40, 10);
    }

    /// <summary>A name as on a playbill.</summary>
    public static void Name(Gouache brush, Actor actor, string language)
    {
        var edge = Contour(Elements.ColourOf(actor.Element));
        brush.Write(actor.Name.In(language), NameSize.Width / 2, 74, 60, Hex("#FFF6DC"), edge, NameSize.Width - 20);
    }

    /// <summary>Actors side by side in a place, on a sheet that may be smaller than the screen.</summary>
    public static void Tableau(Gouache brush, float width, Place place, Mood mood, params Actor[] actors)
    {
        float scale = width / Places.Width;
        place.Lay(brush, SKRect.Create(width, Places.Height * scale));
        float size = actors.Length > 2 ? .4f : .6f,
            apart = actors.Length > 2 ? 190 : 460;
        brush.Glow(width / 2, 430 * scale, 460 * scale, Hex("#FFC766"), .45f);
        foreach (var (index, actor) in actors.Index())
            Portraits.Stand(
                brush, actor,
                width / 2 + (index - (actors.Length - 1) / 2f) * apart * scale,
                place.Footing * scale,
                size * scale,
                mood);
    }

    /// <summary>The border of a calling card: a playbill, a curtain, footlights, a dressing-room door, gold leaf, a fish stall.</summary>
    public static void CardFrame(Gouache brush, int number)
    {
        var (width, height) = (CardSize.Width, CardSize.Height);
        var outline = Shape.Box(4, 4, width - 8, height - 8, 16);
        var scenery = new Scenery(brush, Air.Dusk, number);
        SKColor[] grounds = [Hex("#FBE4BC"), Hex("#7A3450"), Navy, Green, Gold, Teal];
        (brush.LineWidth, brush.Streak) = (2.4f, .05f);
        brush.Fill(outline, grounds[number - 1], .7f);
        using (brush.Within(outline))
        {
            if (number == 2)
                scenery.Curtains(width, height + 10, 56, 24);
            else if (number == 3)
                scenery.Lanterns(0, 4, width, 4, 16, 9, .45f);
            else if (number >= 5)
                Trim(brush, number == 5 ? "star" : "fish");
            else
                brush.Line(Shape.Box(16, 16, width - 32, height - 32, 8), number == 1 ? Red : Light(Green), 2.4f);
        }
        brush.Band(outline, number == 4 ? Wood : Gold, 4);
    }

    /// <summary>The dressing-room door, with a name on its plate, which hangs where an open card hides all of it.</summary>
    public static void CardDoor(Gouache brush, Actor actor, string language)
    {
        CardFrame(brush, 4);
        brush.Fill(Shape.Box(276, 112, 124, 44, 8), Gold);
        brush.Star(338, 84, 18, Gold);
        brush.Write(actor.Name.In(language), 338, 141, 21, Plum, SKColors.Empty, room: 108);
    }

    static void Trim(Gouache brush, string icon)
    {
        brush.Rays(CardSize.Width / 2, CardSize.Height / 2, CardSize.Width, Cream, 18);
        for (var x = 24; x < CardSize.Width; x += 27)
        {
            Icons.Draw(brush, icon, x, 15, 17);
            Icons.Draw(brush, icon, x, CardSize.Height - 15, 17);
        }
    }

    public static void CardFront(Gouache brush)
    {
        brush.LineWidth = 2.4f;
        new Scenery(brush, Air.Dusk, 1).Footlights(CardSize.Width - 5, CardSize.Height - 8);
    }
}
