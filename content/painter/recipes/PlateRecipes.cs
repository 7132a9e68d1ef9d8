using static Korvane.Painter.Easel;

namespace Korvane.Painter;

/// <summary>Two plates for each performer, numbered performer × 10 + 1 and 2, and those of the town from 7 on.</summary>
static class PlateRecipes
{
    const float ThumbnailWidth = 320;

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
        ("bodkin", "props", "pell", "dagna", "reel", Mood.Shocked),
        ("dagna", "props", "bodkin", "tick", "anvil", Mood.Shocked),
        ("rumble", "street", "isobel", "presto", "drum", Mood.Shocked),
        ("isobel", "hill", "rumble", "tansy", "umbrella", Mood.Shocked),
        ("tansy", "props", "isobel", "noor", "kite", Mood.Happy),
        ("noor", "props", "tansy", "saffi", "thumbLamp", Mood.Happy),
        ("saffi", "market", "noor", "acerbo", "legalTea", Mood.Shocked),
        ("acerbo", "pier", "saffi", "bombardo", "star", Mood.Blink),
        ("bombardo", "pier", "acerbo", "tuuli", "megaphone", Mood.Shocked),
        ("tuuli", "light", "bombardo", "ruta", "foghorn", Mood.Happy),
        ("ruta", "street", "tuuli", "presto", "button", Mood.Happy),
        ("presto", "street", "ruta", "rumble", "gull", Mood.Shocked),
    ];

    static readonly (string Place, string Cast)[] TownPlates =
        [("quayDay", "zuri bram neri pim odile"), ("light", "ansgar tallow neri wren")];

    static readonly Air[] Hours = [Air.Day, Air.Rose, Air.Night, Air.Dusk, Air.Gold];

    public static IEnumerable<Recipe> All() => [.. Lives.SelectMany(OfPerformer), .. TownPlates.SelectMany(OfTown)];

    static IEnumerable<Recipe> OfPerformer((string Who, string Quarter, string Friend, string Other, string Thing, Mood FriendsMood) life)
    {
        var (who, friend, other) = (World.Who(life.Who), World.Who(life.Friend), World.Who(life.Other));
        Place QuarterAt(int hour) =>
            Places.All[life.Quarter] with { Air = Hours[(who.Number + hour) % Hours.Length], Seed = who.Number + hour };
        return
        [
            .. Plate(who.Number * 10 + 1, life, [who, friend, other], brush => Plates.Song(brush, QuarterAt(0), who, [friend, other])),
            .. Plate(who.Number * 10 + 2, life, [who, friend], brush =>
                Plates.Table(brush, QuarterAt(2), who, friend, life.Thing, life.FriendsMood)),
        ];
    }

    static IEnumerable<Recipe> OfTown((string Place, string Cast) plate, int index)
    {
        Actor[] cast = [.. plate.Cast.Split(' ').Select(World.Who)];
        return Plate(7 + index, plate, cast, brush => Posters.Tableau(brush, Places.Width, Places.All[plate.Place], Mood.Happy, cast));
    }

    static IEnumerable<Recipe> Plate(int number, object story, Actor[] cast, Action<Gouache> draw)
    {
        string[] sources = ["posters/Plates.cs", "posters/Posters.cs", "places", "icons", .. ActorRecipes.SourcesOf(cast)];
        var subject = (story, string.Join(' ', cast.AsEnumerable()));
        Painting Paint(float density) => new(Sheet.Plain(Places.Width, Places.Height, density, draw), density);
        yield return Of($"Textures/Still/{number}.webp", sources, subject, () => Paint(1.25f));
        yield return Of($"Textures/StillThumbnail/{number}", sources, subject, () => Paint(Fine * ThumbnailWidth / Places.Width));
    }
}
