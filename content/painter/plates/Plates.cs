namespace Korvane.Painter;

/// <summary>The two plates that every performer has in their own quarter: in full song, and at table with a friend.</summary>
static class Plates
{
    /// <summary>Neighbours in the Scrapbook never sing in the same way.</summary>
    public static void Song(Stagehand set, Performer singer, string quarter, Air air, string friend, string other)
    {
        var side = singer.Number % 2 == 0 ? 1 : -1;
        float X(float fromMiddle) => Places.Width / 2 + side * fromMiddle;

        switch (singer.Number % 4)
        {
            case 0:
                set.OverTheRoofs(air, X(-150), 300, 170);
                set.Roof(330, 1000, 640);
                set.Tune((X(0), 300), (X(260), 20), (X(620), 220));
                set.Put(singer.Id, X(-150), 640, .66f, strikes: true);
                set.Put(friend, X(250), 640, .5f, Mood.Blink, lean: -5 * side);
                break;
            case 1:
                set.OnTheGroundOf(quarter, air, zoom: 1.35f, across: (1 - side) / 2f);
                set.Light(X(-250), 400, 520);
                set.Tune((X(-120), 250), (X(250), -20), (X(620), 200), count: 16);
                set.Put(singer.Id, X(-250), 720, .68f, lean: -3 * side, strikes: true);
                set.Thing("suitcase", X(70), 670, 130, 4 * side);
                set.Line("coin coin coin", X(40), X(104), 606, 38);
                set.Put(friend, X(290), 710, .46f);
                set.Put(other, X(520), 800, .56f, Mood.Blink);
                break;
            case 2:
                set.In(quarter, air, zoom: 2, across: (1 + side) / 2f, down: .55f);
                set.Light(X(-230), 380, 620, .8f);
                set.Tune((X(40), 560), (X(760), 420), (X(240), 70), count: 14, firstSize: 50, lastSize: 110);
                set.Put(singer.Id, X(-270), 360 - singer.Bust.MidY * 1.25f, 1.25f, lean: -3 * side, isAloft: true);
                break;
            default:
                set.In("theatre", zoom: 1.15f, down: .5f);
                set.Dim();
                set.Beam((X(-300), -20), (667, 600), 640);
                set.Tune((520, 330), (300, 60), (110, 260), count: 8);
                set.Tune((820, 330), (1030, 60), (1220, 260), count: 8);
                set.Put(singer.Id, 667, 600, .62f, strikes: true);
                set.Put(friend, 150, 960, .66f, lean: 6);
                set.Put(other, 1190, 960, .66f, Mood.Blink, lean: -6, mirrored: true);
                break;
        }
    }

    /// <summary>Two friends out of their working clothes, across a table, and the thing that they are talking about.</summary>
    public static void Table(Stagehand set, Performer host, Performer friend, string thing, Mood friendsMood)
    {
        var brush = set.Brush;
        set.Light(667, 440, 560, .5f);
        set.Scenery.Lanterns(-20, 6, 1354, 6, 50, 9, 1.2f);
        Seat(brush, host, 330, lean: 4, Mood.Happy);
        Seat(brush, friend, 1000, lean: -4, friendsMood);

        var cloth = Shape.Polygon((130, 660), (1204, 660), (1324, 790), (10, 790));
        brush.Fill(cloth, Hex("#FFF0CF"));
        using (brush.Within(cloth))
        {
            for (var stripe = -7; stripe <= 7; stripe++)
                brush.Line(Shape.Open((667 + stripe * 76, 655), (667 + stripe * 94, 790)), host.Look.Main, 26, .35f, Gouache.Unbroken);
        }
        brush.Glow(667, 580, 190, Hex("#FFF6DC"), .6f);
        brush.Ground(667, 700, 120, 20);
        set.Thing(thing, 667, 600, 230);
        set.Line("mug mug", 440, 890, 682, 100);
        string[] dishes = ["bun", "cake", "pie", "soup", "kettle", "basket", "sweet"];
        set.Thing(dishes[host.Number % dishes.Length], 240, 704, 96);
        set.Thing(dishes[(host.Number + 3) % dishes.Length], 1080, 702, 104);
    }

    // Children are given a higher chair.
    static void Seat(Gouache brush, Performer guest, float x, float lean, Mood mood)
    {
        const float Scale = .84f, HighestFeet = 730, FaceHeight = 400;
        using (brush.At(x, Math.Max(HighestFeet, FaceHeight - guest.Bust.MidY * Scale), lean))
            Portraits.Stand(brush, guest.InOtherOutfit(), 0, 0, Scale, mood, shadow: false);
    }
}
