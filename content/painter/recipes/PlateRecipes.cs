/*
 * Makes the recipes for the full-size plates with their thumbnails, and a gallery background for
 * each performer. Each row of Lives gives three plates and one background through OfPerformer,
 * while the town's plates come straight from TownPlates. A plate is a delegate that arranges a
 * Stagehand; Paint supplies that Stagehand on a fresh sheet and finishes it afterwards. All plates
 * share one list of sources and one text of looks, so a changed actor changes the key of each.
 */
using System.Reflection;
using static Korvane.Painter.Easel;

namespace Korvane.Painter;

/// <summary>The town's plates from 1 on, and each performer's song, wish and table, numbered performer × 10 + 1, 2 and 3.</summary>
static class PlateRecipes
{
    /// <summary>
    /// In pixels before Fine is applied; the scale in Plate divides it by a place's width, so the
    /// height follows.
    /// </summary>
    const float ThumbnailWidth = 320;

    /// <summary>
    /// Who must be known to World and also name a method of Wishes. Friend is the one at the table,
    /// and appears in the song together with Other.
    /// </summary>
    static readonly (string Who, string Quarter, string Friend, string Other, string Thing, Mood FriendsMood)[] Lives =
    [
        ("neri", "street", "tallow", "pim", "letter", Mood.Happy),
        ("bram", "quay", "skerry", "dot", "boat", Mood.Shocked),
        ("odile", "pier", "ottoline", "morwenna", "rosette", Mood.Shocked),
        ("pim", "street", "neri", "minnow", "soup", Mood.Happy),
        ("corvin", "street", "wren", "selka", "sheet", Mood.Happy),
        ("zuri", "market", "tolliver", "plumb", "fish", Mood.Shocked),
        ("tallow", "street", "neri", "ansgar", "hourglass", Mood.Blink),
        ("ansgar", "light", "tallow", "skerry", "lastLamp", Mood.Blink),
        ("skerry", "quay", "ansgar", "bram", "anchorline", Mood.Happy),
        ("dot", "quay", "bram", "minnow", "boat", Mood.Shocked),
        ("minnow", "market", "dot", "pim", "news", Mood.Shocked),
        ("ottoline", "pier", "odile", "lysander", "flower", Mood.Shocked),
        ("lysander", "pier", "ottoline", "quist", "palette", Mood.Blink),
        ("quist", "pier", "lysander", "morwenna", "cork", Mood.Blink),
        ("morwenna", "pier", "odile", "quist", "gavel", Mood.Shocked),
        ("tolliver", "market", "zuri", "docket", "fog", Mood.Shocked),
        ("docket", "flats", "tolliver", "heron", "nobodysUmbrella", Mood.Blink),
        ("heron", "flats", "docket", "plumb", "shell", Mood.Happy),
        ("plumb", "flats", "heron", "zuri", "pearl", Mood.Shocked),
        ("wren", "street", "corvin", "tam", "notes", Mood.Happy),
        ("tam", "street", "wren", "kofi", "horn", Mood.Blink),
        ("kofi", "quay", "tam", "selka", "pie", Mood.Happy),
        ("selka", "hill", "kofi", "corvin", "starMap", Mood.Blink),
        ("tick", "hill", "tock", "dagna", "fastWatch", Mood.Blink),
        ("tock", "hill", "tick", "semly", "pie", Mood.Shocked),
        ("semly", "hill", "tock", "crumb", "greatBell", Mood.Shocked),
        ("crumb", "hill", "semly", "pell", "basket", Mood.Happy),
        ("pell", "hill", "crumb", "bodkin", "potion", Mood.Shocked),
        ("bodkin", "street", "pell", "dagna", "reel", Mood.Shocked),
        ("dagna", "guildHall", "bodkin", "tick", "anvil", Mood.Shocked),
        ("rumble", "street", "isobel", "presto", "drum", Mood.Shocked),
        ("isobel", "hill", "rumble", "tansy", "umbrella", Mood.Shocked),
        ("tansy", "street", "isobel", "noor", "kite", Mood.Happy),
        ("noor", "guildHall", "tansy", "saffi", "thumbLamp", Mood.Happy),
        ("saffi", "market", "noor", "acerbo", "legalTea", Mood.Shocked),
        ("acerbo", "pier", "saffi", "bombardo", "star", Mood.Blink),
        ("bombardo", "pier", "acerbo", "tuuli", "megaphone", Mood.Shocked),
        ("tuuli", "light", "bombardo", "ruta", "foghorn", Mood.Happy),
        ("ruta", "street", "tuuli", "presto", "button", Mood.Happy),
        ("presto", "street", "ruta", "rumble", "gull", Mood.Shocked),
    ];

    /// <summary>
    /// The steps 0, 2 and 3 used below differ modulo five, so a performer's song, table and
    /// background never share an air. With three airs, steps 0 and 3 would meet.
    /// </summary>
    static readonly Air[] Hours = [Air.Day, Air.Rose, Air.Night, Air.Dusk, Air.Gold];

    // Anybody may walk into a plate.
    static readonly string[] Sources = ["plates", "places", "icons", .. ActorRecipes.SourcesOf(World.Actors).Distinct()];
    /// <summary>
    /// Every actor's look as text, because the subject of a recipe is compared that way.
    /// </summary>
    static readonly string Looks = string.Join(' ', World.Actors.AsEnumerable());

    /// <summary>
    /// The town's plates count from 1, so they have to end before the lowest performer's number ×
    /// 10 + 1, or two recipes would claim one path.
    /// </summary>
    public static IEnumerable<Recipe> All() =>
        [.. Lives.SelectMany(OfPerformer), .. TownPlates.All.Select((compose, index) => Plate(index + 1, compose))];

    static IEnumerable<Recipe> OfPerformer((string Who, string Quarter, string Friend, string Other, string Thing, Mood FriendsMood) life)
    {
        var who = World.Who(life.Who);
        // Case is ignored because the rows are in lower case. The method must be public and static
        // and take a Stagehand; the delegate is made while the list is built, so a missing one
        // stops the whole list and not just its own plate.
        var wish = typeof(Wishes).GetMethod(life.Who, BindingFlags.Public | BindingFlags.Static | BindingFlags.IgnoreCase)!;
        // Performer 4 gets Gold for the song, Rose for the table (6 % 5 = 1) and Night for the
        // background (7 % 5 = 2).
        Air After(int hours) => Hours[(who.Number + hours) % Hours.Length];
        // Gives 0, .5 or 1, so neighbours in number look at different parts of a quarter. Dividing
        // by 2f matters: whole numbers would turn .5 into 0.
        var across = who.Number % 3 / 2f;
        return
        [
            Plate(who.Number * 10 + 1, set => Plates.Song(set, who, life.Quarter, After(0), life.Friend, life.Other)),
            Plate(who.Number * 10 + 2, wish.CreateDelegate<Action<Stagehand>>()),
            Plate(who.Number * 10 + 3, set =>
            {
                // The ground has to be set before the table, which is painted over it. The
                // background below uses the same part of the quarter at a smaller zoom.
                set.OnTheGroundOf(life.Quarter, After(2), zoom: 1.6f, across);
                Plates.Table(set, who, World.Who(life.Friend), life.Thing, life.FriendsMood);
            }),
            Of($"Textures/Gallery/{who.Number}/Background", Sources, null, () =>
                Paint(who.Number, set => set.OnTheGroundOf(life.Quarter, After(3), zoom: 1.2f, across), density: .75f)),
        ];
    }

    /// <summary>
    /// The plate's number serves as its path, its thumbnail's path and its seed, so renumbering a
    /// plate may also change what is in it.
    /// </summary>
    static Recipe Plate(int number, Action<Stagehand> compose) =>
        Of($"Textures/Still/{number}.image", Sources, Looks, () => Paint(number, compose, density: 1.25f)) with
        {
            Thumbnail = new(
                $"Textures/StillThumbnail/{number}", new(Places.Width, Places.Height), Fine * ThumbnailWidth / Places.Width),
        };

    static Painting Paint(int seed, Action<Stagehand> compose, float density)
    {
        var sheet = Sheet.Plain(Places.Width, Places.Height, density, brush =>
        {
            // Each painting gets its own Stagehand, so recipes share no state through it. Finish
            // comes last, when compose has placed everything.
            var set = new Stagehand(brush, seed);
            compose(set);
            set.Finish();
        });
        return new(sheet, density);
    }
}
