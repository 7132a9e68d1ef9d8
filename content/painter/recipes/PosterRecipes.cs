/*
 * Builds the recipes for stickers, banners, posters, backdrops, movie thumbnails, masks, help
 * pages and profile cards. Four iterators yield them in groups, and most go through Poster, which
 * adds the poster code and the actors' files and looks to the recipe; Card and Tableau are shorter
 * ways into it. Places and hosts are picked by number through World and Places. The drawing
 * delegates are kept in the recipes and can run long after the loops have ended, so each must
 * capture variables that no longer change.
 */
using static Korvane.Painter.Easel;

namespace Korvane.Painter;

/// <summary>Stickers, photographs, banners, backdrops and help pages, by their numbers in the game data.</summary>
static class PosterRecipes
{
    /// <summary>The paths of the game data fold every id onto so many pictures ("{0:of40}").</summary>
    const int Announcements = 40,
        Backdrops = 12;

    /// <summary>
    /// The position decides both the sticker's number and its performer, the first entry being
    /// Textures/ChatStamp/1 for World.Performers[0]. An entry put in the middle gives all later
    /// performers another sticker, and there must be at least as many performers as entries.
    /// </summary>
    static readonly (Mood Mood, string Icon)[] Stickers =
    [
        (Mood.Happy, "oil"), (Mood.Normal, "menu"), (Mood.Happy, "flower"), (Mood.Happy, "soup"), (Mood.Sad, "fog"), (Mood.Happy, "fish"),
        (Mood.Blink, "elementDark"), (Mood.Normal, "notes"), (Mood.Happy, "boat"), (Mood.Normal, "blade"), (Mood.Shocked, "news"),
        (Mood.Normal, "sheet"), (Mood.Happy, "heart"), (Mood.Blink, "cork"), (Mood.Happy, "burst"), (Mood.Happy, "gavel"),
        (Mood.Normal, "hourglass"), (Mood.Shocked, "key"), (Mood.Normal, "anchorline"), (Mood.Sad, "sweat"), (Mood.Happy, "sheet"),
        (Mood.Blink, "mug"), (Mood.Happy, "star"), (Mood.Shocked, "clock"),
    ];

    public static IEnumerable<Recipe> All() => [.. Keepsakes(), .. Announced(), .. Tips(), .. Cards()];

    static IEnumerable<Recipe> Keepsakes()
    {
        foreach (var (index, (mood, icon)) in Stickers.Index())
            yield return Poster(
                $"Textures/ChatStamp/{index + 1}",
                new(128, 128),
                [World.Performers[index]],
                [Icons.SourceOf(icon)],
                brush => Posters.Sticker(brush, World.Performers[index], mood, icon));
    }

    static IEnumerable<Recipe> Announced()
    {
        // The tutorial's movies share this one.
        yield return Tableau("Textures/MovieThumbnail/0", 320, Places.Numbered(1), Mood.Happy, World.Numbered(1));
        for (int number = 1; number <= Announcements; number++)
        {
            // Declared inside the loop, so each delegate below keeps its own host and place;
            // number itself is shared by all rounds and is used only for the paths.
            var (host, place) = (World.Numbered(number), Places.Numbered(number));
            // The same banner goes out under two paths, since a path that ends in ".image" is
            // delivered as a plain file.
            yield return Poster($"Textures/Banner/{number}", Posters.BannerSize, [host], [], brush => Posters.Banner(brush, host));
            yield return Poster($"Textures/Banner/{number}.image", Posters.BannerSize, [host], [], brush => Posters.Banner(brush, host));
            // The size follows the footing: the lower in the picture the host stands, the nearer
            // and larger he appears.
            yield return Scene(
                $"Textures/Poster/{number}.image",
                place,
                ActorRecipes.SourcesOf(host),
                host,
                brush => Portraits.Stand(brush, host, 270, place.Footing, place.Footing / 1060, Mood.Happy));
        }
        for (int number = 1; number <= Backdrops; number++)
        {
            // A backdrop shows the bare place, so it has no actor among its sources.
            yield return Scene($"Textures/Backdrop/{number}/Backdrop", Places.Numbered(number), []);
            yield return Tableau($"Textures/MovieThumbnail/{number}", 320, Places.Numbered(number), Mood.Happy, World.Numbered(number));
        }
        yield return Scene("Textures/Map/1", Places.All["map"], []);
        // IsExact makes Painting.Encode write these without loss; the JPEG used for other opaque
        // pictures would alter the numbers in a mask. The pattern is not in the subject, but each
        // has a path of its own, which the key includes.
        foreach (var (rule, pattern) in new[] { (101, "Iris"), (998, "Brush"), (999, "BrushBack") })
            yield return Of(
                $"Textures/ArchiveRule/{rule}",
                ["marks/Masks.cs"],
                null,
                () => new(Masks.Paint(pattern), 1) { IsExact = true });
    }

    /// <summary>
    /// One page for each tip in each language. The subject leaves out the language, as the path
    /// already tells the pages apart.
    /// </summary>
    static IEnumerable<Recipe> Tips() =>
        from tip in World.Tips
        from language in Words.Languages
        let guide = World.Who(tip.Guide)
        select Drawn(
            $"Textures/Tips/{tip.Number}_{language}",
            TipPages.Size,
            ["posters/TipPages.cs", "icons", "places", .. ActorRecipes.SourcesOf(guide)],
            (guide, tip.Place, string.Join(' ', tip.Steps.AsEnumerable())),
            brush => TipPages.Page(brush, tip, language));

    static IEnumerable<Recipe> Cards()
    {
        // Frames and doors share one form of name, so they stay apart only while no performer is
        // numbered 1 to 6.
        foreach (string language in Words.Languages)
        {
            for (int frame = 1; frame <= 6; frame++)
            {
                // The loop has a single frame variable for all rounds; without this copy, every
                // delegate that runs after the loop would ask for frame 7.
                int number = frame;
                yield return Card($"{number}_{language}", ["places", "icons"], brush => Posters.CardFrame(brush, number));
            }
            // The performer is also passed as an actor, which brings the look into the key. Unlike
            // the loop above, foreach has a new variable in each round, so no copy is needed.
            foreach (var who in World.Performers)
                yield return Card($"{who.Number}_{language}", [], brush => Posters.CardDoor(brush, who, language), who);
        }
        yield return Card("3_Front", ["places"], Posters.CardFront);
    }

    static Recipe Card(string name, string[] sources, Action<Gouache> draw, params Actor[] actors) =>
        Poster($"Textures/ProfileCardFrame/{name}", Posters.CardSize, actors, sources, draw);

    /// <summary>
    /// The height keeps the proportions of a place and is rounded down to a whole unit.
    /// </summary>
    static Recipe Tableau(string path, float width, Place place, Mood mood, params Actor[] actors) =>
        Poster(
            path,
            new(width, MathF.Floor(width * Places.Height / Places.Width)),
            actors, place.Sources,
            brush => Posters.Tableau(brush, width, place, mood, actors));

    /// <summary>
    /// Callers name only what is special to their picture; the poster code and the actors' files
    /// are added here.
    /// </summary>
    static Recipe Poster(string path, SKSize size, Actor[] actors, string[] sources, Action<Gouache> draw) =>
        Drawn(
            path, size,
            ["posters/Posters.cs", .. ActorRecipes.SourcesOf(actors), .. sources],
            string.Join(' ', actors.AsEnumerable()),
            draw);
}
