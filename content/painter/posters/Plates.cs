/*
 * Composes whole scenes from an enlarged place, performers and props, painted from back to front.
 * Song and Table both begin with Backdrop, which zooms the place and sets its floor near Ground,
 * and then add light, figures and things. What varies from plate to plate, such as the side or the
 * view, follows from a performer's number, so the same cast gives the same arrangement.
 */
namespace Korvane.Painter;

/// <summary>The Scrapbook's plates: scenes in which something happens, seen from nearer than the places are elsewhere.</summary>
static class Plates
{
    const float Ground = 730;

    /// <summary>A performer in full song, with the notes going up over the roofs to two who have stopped to listen.</summary>
    public static void Song(Gouache brush, Place place, Performer singer, Performer[] audience)
    {
        // An even number puts the singer left of the middle, an odd one right. X mirrors the
        // distances, and the backdrop shows the singer's end of the place.
        var side = singer.Number % 2 == 0 ? 1 : -1;
        float X(float fromMiddle) => Places.Width / 2 + side * fromMiddle;

        Backdrop(brush, place, zoom: 1.35f, towards: -side);
        brush.Glow(X(-250), 400, 520, Hex("#FFC766"), .6f);
        // Seeded, so that the notes fall alike each time. Each note draws its height and then its
        // tilt; another draw in between would move all that follow.
        var dice = new Random(singer.Number);
        for (var note = 0; note < 16; note++)
        {
            var along = note / 15f;
            // The notes climb from y = 250 to about 100 at note 9 and sink to about 173 at the
            // last, each up to 45 off that curve.
            var (x, y) = (X(-120 + 740 * along), 250 - 150 * MathF.Sin(along * 2.6f) + dice.Next(-45, 45));
            brush.Glow(x, y, 60, Lamps[note % Lamps.Length], .55f);
            using (brush.At(x, y, dice.Next(-25, 25)))
                brush.Note(0, 0, .5f + .5f * along, Lamps[note % Lamps.Length]);
        }
        // The lean turns around the feet, because the singer stands at the origin of the moved
        // brush. The pose is changed on a copy.
        using (brush.At(X(-250), Ground - 10, degrees: -3 * side))
            Portraits.Stand(brush, singer with { Pose = Pose.Strike }, 0, 0, .68f, Mood.Happy);

        Icons.Draw(brush, "suitcase", X(70), Ground - 60, 130, 4 * side);
        foreach (var coin in new[] { -30, 4, 34 })
            Icons.Draw(brush, "coin", X(70) + coin, Ground - 122 - Math.Abs(coin) % 9, 38, coin);
        // Needs two listeners. The second stands lower and larger, and so seems nearer.
        Portraits.Stand(brush, audience[0], X(290), Ground - 20, .46f, Mood.Happy);
        Portraits.Stand(brush, audience[1], X(520), Ground + 70, .56f, Mood.Blink);
    }

    /// <summary>Two friends out of their working clothes, across a table, and the thing that they are talking about.</summary>
    public static void Table(Gouache brush, Place place, Performer host, Performer friend, string thing, Mood friendsMood)
    {
        Backdrop(brush, place, zoom: 1.6f, towards: host.Number % 3 - 1);
        brush.Glow(Places.Width / 2, 440, 560, Hex("#FFC766"), .5f);
        Garland(brush);
        // Both are seated before the cloth is painted, so that it hides what is below the table's
        // edge.
        Seat(brush, host, 330, lean: 4, Mood.Happy);
        Seat(brush, friend, 1000, lean: -4, friendsMood);

        var cloth = Shape.Polygon(new(130, 660), new(1204, 660), new(1324, 790), new(10, 790));
        brush.Fill(cloth, Hex("#FFF0CF"));
        using (brush.Within(cloth))
        {
            for (var stripe = -7; stripe <= 7; stripe++)
            {
                // Spaced 76 at the far edge and 94 at the near one, so the stripes spread towards
                // the viewer as the cloth does: the first runs from 135 to 9.
                var line = Shape.Open(new(667 + stripe * 76, 655), new(667 + stripe * 94, 790));
                brush.Line(line, host.Look.Main, 26, .35f, Gouache.Unbroken);
            }
        }
        brush.Glow(667, 580, 190, Hex("#FFF6DC"), .6f);
        brush.Ground(667, 700, 120, 20);
        Icons.Draw(brush, thing, 667, 600, 230);
        Icons.Draw(brush, "mug", 440, 680, 100);
        Icons.Draw(brush, "mug", 890, 684, 100);
        Icons.Draw(brush, "bun", 240, 706, 90);
        Icons.Draw(brush, "cake", 1080, 700, 104);
    }

    // Children are given a higher chair.
    static void Seat(Gouache brush, Performer guest, float x, float lean, Mood mood)
    {
        const float Scale = .84f, HighestFeet = 730, FaceHeight = 400;
        // Brings the face to y = 400, but never lifts the feet above 730. With a bust at -500 the
        // feet go to 820; with one at -300 they stay at 730 and the face is at 478.
        using (brush.At(x, Math.Max(HighestFeet, FaceHeight - guest.Bust.MidY * Scale), lean))
            Portraits.Stand(brush, guest.InOtherOutfit(), 0, 0, Scale, mood, shadow: false);
    }

    static void Backdrop(Gouache brush, Place place, float zoom, int towards)
    {
        var (width, height) = (Places.Width * zoom, Places.Height * zoom);
        using var painted = place.Paint(brush.Density);
        // Puts the place's footing at y = 710, unless that would bare the top or bottom of the
        // picture. The limits are in order only for a zoom of at least 1.
        var top = Math.Clamp(Ground - 20 - place.Footing * zoom, Places.Height - height, 0);
        // Of the surplus width, -1 shows the left end, 0 the middle and 1 the right end.
        brush.Lay(painted, SKRect.Create((Places.Width - width) * (1 + towards) / 2, top, width, height));
    }

    static void Garland(Gouache brush)
    {
        brush.Ink(Hex("#3B2145"), 4, new(-20, 10), new(340, 62), new(667, 76), new(994, 62), new(1354, 10));
        for (var lamp = 0; lamp < 9; lamp++)
        {
            // A parabola that follows the cord: the middle lamp hangs at (667, 98), the outer ones
            // at about y = 44.
            var (x, y) = (75 + 148 * lamp, 98 - 3.4f * (lamp - 4) * (lamp - 4));
            brush.Glow(x, y, 90, Lamps[lamp % Lamps.Length], .6f);
            brush.Fill(Shape.Oval(x, y, 21, 26), Lamps[lamp % Lamps.Length]);
        }
    }
}
