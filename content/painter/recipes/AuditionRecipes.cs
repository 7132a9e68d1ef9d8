/*
 * Lists the pictures and movies for the auditions and the tombola. All joins StageDoor, Auditions
 * and Tubs, whose loops turn the tables at the top into recipes; Picture gives those a shared
 * folder and source list. Movies pairs a still from Backdrop with a function that paints over it
 * for a given time. Table order and ids end up in file names, so reordering a table can rename
 * pictures.
 */
using static Korvane.Painter.Easel;

namespace Korvane.Painter;

/// <summary>The pictures and movies of the auditions and the tombola, under the names that the local services give.</summary>
static class AuditionRecipes
{
    const string Art = "posters/AuditionArt.cs";

    /// <summary>
    /// Backdrop paints, overlays and returns its sheet at this one density, and PartCurtain paints
    /// its cloth at it too.
    /// </summary>
    const float MovieDensity = .75f;

    /// <summary>The tombola that can be emptied for good: its host then looks into the churn.</summary>
    const int LostProperty = 8;

    static readonly Place Corridor = new(AuditionArt.Corridor, Air.Night, 7, ShowsIcons: true);

    /// <summary>By the number of the menu: its cloth, and a performer or an icon.</summary>
    static readonly (string Cloth, string Subject)[] Posters =
    [
        ("#A93A4E", "odile"), ("#2F6A78", "tuuli"), ("#8A5A2E", "morwenna"), ("#4C4486", "box"), ("#5F6E3E", "oilskin"),
        ("#7A3E62", "tails"), ("#35688F", "tick"), ("#9A4A32", "dot"), ("#3E7A62", "wren"),
    ];

    /// <summary>
    /// Each cast is split on single spaces and every piece goes to World.Who, so a doubled space
    /// would ask for an empty name.
    /// </summary>
    static readonly (string Name, string Cast)[] Companies =
    [
        ("103", "lysander ottoline"), ("106", "tolliver minnow"), ("108", "tuuli tallow"), ("114", "acerbo lysander"),
        ("115", "presto bodkin"), ("queue", "kofi crumb selka tuuli plumb"), ("encore", "dagna heron bombardo noor saffi"),
        ("twins", "semly tick tock pell"),
    ];

    static readonly (string Name, string Icon, string Above, string Below)[] Ribbons =
    [
        ("daily_en", "auditionTicket", "One call a day", "is free"), ("daily_ja", "auditionTicket", "一日一回", "無料でよべます"),
        ("steps_en", "star", "On step 5", "for certain"), ("steps_ja", "star", "5段目で", "かならず来ます"),
    ];

    static readonly string[] Backgrounds = ["props", "street", "backstage"];

    static readonly (int Id, string Cloth, string Icon, string Place, string Host)[] Tombolas =
        [(7, "#35688F", "brolly1", "market", "tolliver"), (LostProperty, "#6A4F8E", "suitcase", "flats", "docket")];

    public static IEnumerable<Recipe> All() => [.. StageDoor(), .. Auditions(), .. Tubs()];

    /// <summary>
    /// Result has the corridor with its shut door as the still, and the curtain parts over it.
    /// </summary>
    public static IEnumerable<Movie> Movies() =>
    [
        new(Backdrop("Result", Corridor, ShutDoor), 1.5f, PartCurtain()),
        new(Backdrop("Spotlights", Places.All["theatre"], _ => { }), 3, (brush, _, time) => Spotlights(brush, time)),
    ];

    static IEnumerable<Recipe> StageDoor() =>
    [
        Picture("Door", new(Places.Width, Places.Height), [], brush => Lay(brush, Corridor)),
        Picture("Lamp", new(64, 64), [], AuditionArt.Lamp),
        Icon("Textures/ItemThumbnail/41", "letter"),
        Icon("Textures/ItemThumbnail/42", "medal"),
        Icon("Textures/ItemThumbnail/43", "oil"),
    ];

    static IEnumerable<Recipe> Auditions()
    {
        // Posters means the table in this class, which hides the Posters class that ActorRecipes
        // uses. Its first entry becomes Banner/1.image.
        foreach (var (index, (cloth, subject)) in Posters.Index())
        {
            // Icons are asked first: a subject that is an icon gets no host, so Poster receives
            // null and the subject's name. Any other subject has to be known to World.Who.
            Actor[] host = Icons.Exists(subject) ? [] : [World.Who(subject)];
            yield return Picture(
                $"Banner/{index + 1}.image", AuditionArt.PosterSize, host,
                brush => AuditionArt.Poster(brush, Hex(cloth), host.FirstOrDefault(), subject));
        }
        foreach (var (name, cast) in Companies)
        {
            Actor[] actors = [.. cast.Split(' ').Select(World.Who)];
            yield return Picture($"Pickup/{name}.image", AuditionArt.StageSize, actors, brush => AuditionArt.Company(brush, actors));
        }
        yield return Picture(
            "Pickup/gilded.image", AuditionArt.StageSize, [], brush => AuditionArt.Display(brush, ["moonBow", "tails", "shell"]));
        yield return Picture("Pickup/tub.image", AuditionArt.StageSize, [], brush => AuditionArt.Tombola(brush, 460, 310, .72f));
        foreach (var (name, icon, above, below) in Ribbons)
            yield return Picture($"Bonus/{name}.image", AuditionArt.RibbonSize, [], brush => AuditionArt.Ribbon(brush, icon, above, below));
        foreach (var (index, place) in Backgrounds.Index())
            yield return Scene($"Textures/Gacha/Background/{index + 1}.image", Places.All[place], []);
    }

    static IEnumerable<Recipe> Tubs()
    {
        yield return Picture("Churn", new(400, 480), [], AuditionArt.Churn);
        yield return Picture("Lots", new(AuditionArt.Window.Width, 236), [], AuditionArt.Lots);
        yield return Picture("Lid", new(280, 72), [], AuditionArt.Lid);
        yield return Picture("Crank", new(200, 200), [], brush =>
        {
            using var axle = brush.At(100, 100);
            AuditionArt.Crank(brush);
        });
        foreach (var (id, cloth, icon, place, name) in Tombolas)
        {
            var host = World.Who(name);
            yield return Picture(
                $"TombolaBanner/{id}.image", AuditionArt.PosterSize, [], brush => AuditionArt.Poster(brush, Hex(cloth), null, icon));
            yield return Ground($"{id}", brush => Portraits.Stand(brush, host, 430, 660, .5f, Mood.Happy));
            // So tombola 8 yields three pictures and tombola 7 yields two.
            if (id == LostProperty)
            {
                yield return Ground($"{id}_empty", brush =>
                {
                    using var lean = brush.At(612, 398, 12);
                    Portraits.Stand(brush, host, 0, 0, .5f, Mood.Sad, shadow: false);
                });
            }

            // Captures the host and place of the current turn of the loop. The host goes on last,
            // over both the place and the glow.
            Recipe Ground(string picture, Action<Gouache> drawHost) =>
                Picture($"Tombola/{picture}.image", new(Places.Width, Places.Height), [host], brush =>
                {
                    Lay(brush, Places.All[place]);
                    brush.Glow(620, 420, 420, Lamplight, .4f);
                    drawHost(brush);
                });
        }
    }

    /// <summary>
    /// The actors' files and text forms go into the recipe beside the drawing; an empty list still
    /// brings in the five shared files from SourcesOf.
    /// </summary>
    static Recipe Picture(string name, SKSize size, Actor[] actors, Action<Gouache> draw) => Drawn(
        $"Textures/Gacha/{name}", size, [Art, "places", "icons", .. ActorRecipes.SourcesOf(actors)],
        string.Join(' ', actors.AsEnumerable()), draw);

    /// <summary>
    /// What over draws becomes part of the still itself and is not repeated for each frame; life
    /// comes out of the painting and travels with the sheet.
    /// </summary>
    static Recipe Backdrop(string name, Place place, Action<Gouache> over) =>
        Of($"Movies/Gacha/{name}.usm", [Art, "places", "icons", "recipes/EntranceRecipes.cs"], null, () =>
        {
            var sheet = place.Paint(MovieDensity, out var life);
            Sheet.Over(sheet, MovieDensity, over);
            return new(sheet, MovieDensity, life);
        });

    static void Lay(Gouache brush, Place place)
    {
        // The painting is disposed when the method returns, so its pixels have to be laid before
        // then.
        using var painting = Backlot.Fetch(place, brush.Density);
        brush.Lay(painting.Pixels, SKRect.Create(Places.Width, Places.Height));
    }

    // Where the layout puts it.
    static void ShutDoor(Gouache brush)
    {
        using var place = brush.At(425.5f, 88, scale: 1.15f);
        EntranceRecipes.ShutDoor(brush);
    }

    static Action<Gouache, Life[], float> PartCurtain()
    {
        const float Half = Places.Width / 2f;
        // Lazy paints the curtain for the first frame that needs it and hands the same bitmap to
        // the frames after.
        var curtain = new Lazy<SKBitmap>(() => Places.All["curtain"].Paint(MovieDensity));
        return (brush, _, time) =>
        {
            var share = Grain.Step(.05f, .9f, time);
            foreach (int side in Sides)
            {
                // Clip and picture move together, so each half keeps its own cloth as it slides.
                // At share 0 the halves meet in the middle and show the whole curtain; at share 1
                // the left clip spans -Half to 0 and the right one begins at the full width, so
                // nothing is left in view.
                using var half = brush.Within(Shape.Box(Half + (side < 0 ? -Half : 0) + side * Half * share, 0, Half, Places.Height));
                brush.Lay(curtain.Value, SKRect.Create(side * Half * share, 0, Places.Width, Places.Height));
            }
        };
    }

    static void Spotlights(Gouache brush, float time)
    {
        foreach (var (index, colour) in Lamps.Take(3).Index())
        {
            // The three glows run a third of a turn apart round an ellipse. Time 1 adds one whole
            // turn, so it looks the same as time 0 and the movie can repeat without a jump.
            var angle = (time + index / 3f) * MathF.Tau;
            brush.Glow(610 + MathF.Sin(angle) * 260, 430 + MathF.Cos(angle) * 60, 240, colour, .6f);
        }
    }
}
