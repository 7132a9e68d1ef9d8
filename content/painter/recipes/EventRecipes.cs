/*
 * Turns one table of events into pictures, four for each row, followed by a thumbnail for each
 * stray in World.Strays. PicturesOf looks up places and strays while the list is built, so an
 * unknown stray number throws there and not at painting, which waits in the lambdas. Backdrop and
 * Strip set out the same cast, the extra at both sides and the star last in the middle, with the
 * row's things spread among them.
 */
using static Korvane.Painter.Easel;

namespace Korvane.Painter;

/// <summary>Each event's poster and backdrop: its Stray in its place, with what flies about there.</summary>
static class EventRecipes
{
    const float Middle = 606;

    /// <summary>
    /// Star and Extra must be numbers found in World.Strays, and may be the same, as in event 12.
    /// Things is split at single spaces, so a double one would yield an empty icon name. A name
    /// given twice, as letter in event 4, turns up more often.
    /// </summary>
    static readonly Show[] Shows =
    [
        new(1, "#2F6A78", "theatre", 212, 202, "basket pie bun cake"),
        new(2, "#4C4486", "pier", 217, 202, "umbrella ferryUmbrella indoorUmbrella nobodysUmbrella"),
        new(3, "#A93A4E", "street", 215, 214, "rosette medal cup star"),
        new(4, "#35688F", "light", 221, 204, "letter key letter thumbLamp"),
        new(5, "#8A5A2E", "hall", 218, 209, "sheet quaver horn drum"),
        new(6, "#3A2F6B", "quayNight", 208, 206, "mug watch moondrop hourglass"),
        new(7, "#5F6E3E", "quay", 207, 203, "suitcase ticket passport boot"),
        new(8, "#3E7A62", "quayDay", 214, 210, "elementFire elementIce elementWind elementThunder elementLight elementDark"),
        new(9, "#1F5566", "flats", 219, 204, "kettle mug spoon luckyTeaspoon"),
        new(11, "#7A3E62", "market", 211, 211, "feather kite rosette button"),
        new(12, "#9A4A32", "backstage", 201, 201, "mittens boot shoe reel"),
    ];

    /// <summary>Where things fly: x, y, size and turn.</summary>
    static readonly (float X, float Y, float Size, float Turn)[] Swirl =
    [
        (360, 330, 92, -50), (400, 205, 72, 160), (480, 130, 64, -20), (575, 150, 88, 200), (690, 115, 62, 25), (780, 165, 84, -110),
        (870, 250, 88, -45), (815, 370, 76, 15),
    ];

    public static IEnumerable<Recipe> All() => [.. Shows.SelectMany(PicturesOf), .. World.Strays.Select(Thumbnail)];

    static Recipe[] PicturesOf(Show show) =>
    [
        Scene($"Textures/Events/{show.Id}/Backdrop", Places.All[show.Place], SourcesOf(show), show, brush => Backdrop(brush, show)),
        Scene($"Textures/Events/{show.Id}/Place", Places.All[show.Place], []),
        Drawn(
            $"Textures/News/event{show.Id}.image", Clippings.StripSize,
            [.. SourcesOf(show), .. Places.All[show.Place].Sources, "posters/Clippings.cs"], show, brush => Strip(brush, show)),
        Drawn(
            $"Textures/Events/Banner/{show.Id}.image", AuditionArt.PosterSize, [.. SourcesOf(show), "posters/AuditionArt.cs"], show,
            brush => AuditionArt.Poster(brush, Hex(show.Cloth), StrayOf(show.Star), "")),
    ];

    static Recipe Thumbnail(Stray stray) => Drawn(
        $"Textures/Events/Thumbnail/{stray.Number}.image", new(128, 128), ActorRecipes.SourcesOf(stray), stray,
        brush => Portraits.Thumbnail(brush, stray, Shape.Box(2, 2, 124, 124, 19)));

    static Stray StrayOf(int number) => World.Strays.First(stray => stray.Number == number);

    static string[] SourcesOf(Show show) => [.. ActorRecipes.SourcesOf(StrayOf(show.Star), StrayOf(show.Extra)), "icons"];

    static void Backdrop(Gouache brush, Show show)
    {
        var things = show.Things.Split(' ');
        brush.Glow(Middle, 400, 380, Hex("#FFC766"), .4f);
        // The names are dealt out in turn and start over when they run out: with four of them,
        // spots 0 and 4 both get the first; with six, spots 6 and 7 repeat the first two.
        foreach (var (index, spot) in Swirl.Index())
            Icons.Draw(brush, things[index % things.Length], spot.X, spot.Y, spot.Size, spot.Turn);
        // The extras come before the star so that it stands in front where they overlap. 350 and
        // 862 both lie 256 from the middle.
        Portraits.Stand(brush, StrayOf(show.Extra), 350, 600, .2f, Mood.Happy);
        Portraits.Stand(brush, StrayOf(show.Extra), 862, 606, .22f);
        Portraits.Stand(brush, StrayOf(show.Star), Middle, 622, .56f);
    }

    /// <summary>The picture over the event's notes.</summary>
    static void Strip(Gouache brush, Show show)
    {
        var (width, height, things) = (Clippings.StripSize.Width, Clippings.StripSize.Height, show.Things.Split(' '));
        // Gets no actors, since the strays are stood on the strip further down.
        Clippings.Strip(brush, Places.All[show.Place], []);
        // Only size and turn come from Swirl here. The things run in a zigzag from 60 to 816
        // across, at heights of 44 and 78 by turns.
        foreach (var (index, spot) in Swirl.Index())
            Icons.Draw(brush, things[index % things.Length], 60 + index * 108, 44 + index % 2 * 34, spot.Size * .7f, spot.Turn);
        Portraits.Stand(brush, StrayOf(show.Extra), width / 2 - 230, height - 8, .15f, Mood.Happy);
        Portraits.Stand(brush, StrayOf(show.Extra), width / 2 + 230, height - 6, .16f);
        Portraits.Stand(brush, StrayOf(show.Star), width / 2, height - 4, .27f);
    }

    /// <param name="Extra">The small Stray that stands to both sides of the star.</param>
    sealed record Show(int Id, string Cloth, string Place, int Star, int Extra, string Things);
}
