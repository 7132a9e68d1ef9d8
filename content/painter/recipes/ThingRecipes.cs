/*
 * Turns lists of icon names into recipes, one for each texture path. All joins the results of
 * Things, Battle and Profile, and each of these walks its lists and builds a path from an entry's
 * place plus a fixed offset. Order is therefore data: a name put in the middle of a list moves the
 * later pictures to other numbers, while a name added at the end leaves them alone. Spread
 * flattens the grouped lists before they are numbered, and Badge wraps drawings made of more than
 * a bare icon.
 */
using static Korvane.Painter.Easel;

namespace Korvane.Painter;

/// <summary>Which icon stands for which row of the game data. Each list is in the order of the rows' picture numbers.</summary>
static class ThingRecipes
{
    /// <summary>Parts share the folder of the other things, so their numbers begin beyond those.</summary>
    const int FirstParts = 401;

    /// <summary>
    /// Read twice by Things: the 37 names become EquipmentThumbnail/1 to 37 and, as parts,
    /// ItemThumbnail/401 to 437. "baguette" at index 1 is thus both EquipmentThumbnail/2 and
    /// ItemThumbnail/402.
    /// </summary>
    static readonly string[] Equipment =
    [
        "letterOpener", "baguette", "needle", "bellpole", "gavel", "greatBell", "snuffer", "lamppole", "lastLamp", "squeakyBow", "horseBow",
        "moonBow", "kitchenBellows", "foghorn", "organ", "ferryUmbrella", "indoorUmbrella", "batonUmbrella", "potForForty", "keenSwordfish",
        "stageDoor", "frock", "oilskin", "scarves", "cape", "patchwork", "promptersJacket", "lighthouseCoat", "tails", "tideRobe", "button",
        "stub", "luckyTeaspoon", "fastWatch", "cork", "thumbLamp", "shell",
    ];

    /// <summary>
    /// Fills ItemThumbnail/1 to 39. The medals begin at 301 in the same folder, so this list can
    /// grow to 300 names before two recipes claim one path.
    /// </summary>
    static readonly string[] Consumables =
    [
        "polish", "beeswax", "knottedScroll", "plank", "notes", "fatNotes", "spareKey", "surpriseBox", "basket", "pickOneBox", "paint",
        "finaleTicket", "marathonTicket", "thimble", "moondrop", "cloth", "reel", "anchorline", "auditionTicket", "penny", "soup", "pie",
        "treeLamp", "sweet", "voucher", "forgetMeLots", "duetSheet", "luckyBag", "moonCloth", "eventTicket", "raffleTicket", "coupon",
        "swapSlip", "makersMark", "mightDrop", "graceDrop", "witDrop", "foundersPatter", "foundersRed",
    ];

    /// <summary>
    /// Fills ItemThumbnail/301 to 323, with room for 100 names before the parts at 401.
    /// </summary>
    static readonly string[] Medals =
    [
        "bun", "bootPolish", "mittens", "cake", "anvil", "kite", "top", "dancingShoes", "feather", "fireflies", "legalTea", "starMap",
        "crossword", "bishop", "nobodysUmbrella", "sheet", "mug", "seat", "pierToken", "guildButton", "chit", "flower", "lanternTag",
    ];

    /// <summary>
    /// The numbers have gaps, so they are written out instead of counted. One icon may serve
    /// several rows: "amber" gives four recipes, 1010 to 1013.
    /// </summary>
    static readonly (string Icon, int[] Numbers)[] Currencies =
    [
        ("amber", [1010, 1011, 1012, 1013]), ("gem", [1020, 1021, 1022, 1023]), ("crate", [1024]), ("coin", [1102]), ("pearl", [1106]),
        ("offcuts", [1140]), ("goldleaf", [1160]), ("rosette", [1210]), ("passport", [1250]), ("errandPass", [1270]),
        ("seasonTicket", [1280]),
    ];

    /// <summary>
    /// Numbering runs on across the groups: Red takes 1 to 7, so "lock", the first of Violet, is
    /// BattleSkillThumbnail/8. The total, now 18, has to stay within 100 because the knacks start
    /// at 101.
    /// </summary>
    static readonly (SKColor Colour, string[] Icons)[] Songs =
    [
        (Red, ["note", "party", "drum", "target", "needle", "burst", "greatBell"]), (Violet, ["lock", "megaphone", "feather"]),
        (Blue, ["horn", "brolly1", "fog", "blade", "kitchenBellows"]), (Green, ["soup", "pie", "broom"]),
    ];

    static readonly string[] Knacks =
    [
        "anvil", "shoe", "notes", "heart", "duel", "target", "boat", "burst", "spoon", "house", "feather", "oil", "watch", "sheet",
        "needle", "kettle", "suitcase", "coat", "hourglass", "parcel", "sweat",
    ];

    /// <summary>
    /// Signs return in later groups because the order of rows counts, not the sign. The four groups
    /// before it hold 4, 6, 9 and 1 icons, so "shell" is StatusEffectThumbnail/21; merging the
    /// groups of equal sign would renumber it.
    /// </summary>
    static readonly (int Change, string[] Icons)[] States =
    [
        (1, ["blade", "shield", "feather", "burst"]), (-1, ["blade", "shield", "armour", "note", "target", "feather"]),
        (0, ["peel", "megaphone", "sad", "top", "sweat", "greenEye", "bun", "note", "swirl"]), (-1, ["burst"]), (0, ["shell"]),
        (1, ["heart"]),
    ];

    static readonly string[] Emblems = ["suitcase", "pot", "brolly0", "sheet", "cork", "clock", "oil", "cup"];
    static readonly string[] Crests = ["oil", "anchorline", "gull", "fish", "drum", "kettle", "units", "star"];
    static readonly string[] HomeButtons = ["quest", "calendar", "rosette", "kettle", "cup", "rocket", "drum", "chest"];
    /// <summary>
    /// Serves both as the guild backs, in this order, and as the grounds of the emblems, so a
    /// change here shows in both.
    /// </summary>
    static readonly SKColor[] Cloths = [Blue, Red, Green, Violet, Amber, Navy];

    // Equipment has nine grades and five kinds of frame.
    static readonly int[] WorthOfGrade = [0, 1, 1, 2, 2, 3, 3, 4, 4];

    /// <summary>
    /// The spreads run at once, so each call builds the whole list of recipes anew.
    /// </summary>
    public static IEnumerable<Recipe> All() => [.. Things(), .. Battle(), .. Profile()];

    static IEnumerable<Recipe> Things() =>
        [
            .. Consumables.Select((icon, i) => Icon($"Textures/ItemThumbnail/{i + 1}", icon)),
            .. Medals.Select((icon, i) => Icon($"Textures/ItemThumbnail/{i + 301}", icon)),
            .. Currencies.SelectMany(currency =>
                currency.Numbers.Select(number => Icon($"Textures/ItemThumbnail/{number}", currency.Icon))),
            .. Equipment.Select((icon, i) => Icon($"Textures/EquipmentThumbnail/{i + 1}", icon)),
            .. Equipment.Select((icon, i) => Badge($"ItemThumbnail/{i + FirstParts}", icon, brush => Badges.Fragment(brush, icon))),
            .. WorthOfGrade.Select((worth, i) => Badge($"EquipmentBase/{i + 1}", null, brush => Frames.Ground(brush, worth))),
            .. WorthOfGrade.Select((worth, i) => Badge($"EquipmentFrame/{i + 1}", null, brush => Frames.Frame(brush, worth))),
            .. HomeButtons.Select((icon, i) => Icon($"Textures/HomeButton/{i + 1}", icon)),
            .. new[]
            {
                ("ProfileFrame", "passport"), ("Emblem", "rosette"), ("Equipment", "duel"), ("EquipmentSetFragment", "offcuts"),
                ("Costume", "tails"), ("Hairstyle", "feather"), ("Movie", "film"), ("Still", "palette"), ("Voice", "mouth"),
                ("MemoriaFragment", "letter"), ("Archive", "album"),
            }.Select(symbol => Icon($"Textures/Symbol/{symbol.Item1}", symbol.Item2)),
        ];

    static IEnumerable<Recipe> Battle() =>
        [
            .. Spread(Songs)
                .Select((song, i) => Badge($"BattleSkillThumbnail/{i + 1}", song.Icon, brush => Badges.Skill(brush, song.Kind, song.Icon))),
            .. Knacks.Select((icon, i) => Badge($"BattleSkillThumbnail/{i + 101}", icon, brush => Badges.Skill(brush, Teal, icon))),
            .. Spread(States)
                .Select(
                    (state, i) => Badge($"StatusEffectThumbnail/{i + 1}", state.Icon, brush => Badges.State(brush, state.Icon, state.Kind))
                ),
        ];

    /// <summary>
    /// There are eight emblems but six cloths, so the remainder starts the colours again: emblem 7
    /// is Blue like emblem 1. The PvpExFrame numbers run against the worth of the frames, 5 -
    /// number giving number 1 the frame of worth 4 and number 4 that of worth 1.
    /// </summary>
    static IEnumerable<Recipe> Profile() =>
        [
            .. Emblems.Select((icon, i) => Badge($"Emblem/{i + 1}", icon, brush => Badges.Emblem(brush, Cloths[i % Cloths.Length], icon))),
            .. Crests.Select((icon, i) => Badge($"GuildThumbnail/Fore{i + 1}", icon, brush => Icons.Draw(brush, icon, 48, 46, 54))),
            .. Cloths.Select((colour, i) => Badge($"GuildThumbnail/Back{i + 1}", null, brush => Badges.Shield(brush, colour))),
            .. Enumerable.Range(1, 4).Select(number => Badge($"ProfileFrame/{number}", null, brush => Badges.IconFrame(brush, number))),
            .. Enumerable.Range(1, 4).Select(number => Badge($"PvpExFrame/{number}", null, brush => Frames.Frame(brush, 5 - number))),
            .. new[] { "bun", "cake" }.Select((icon, i) => Icon($"Textures/GuildThumbnail/{i + 1}", icon)),
        ];

    /// <summary>
    /// Keeps the order of the groups and of the icons inside them, which the callers rely on when
    /// they number the result.
    /// </summary>
    static IEnumerable<(T Kind, string Icon)> Spread<T>((T Kind, string[] Icons)[] groups) =>
        groups.SelectMany(group => group.Icons.Select(icon => (group.Kind, icon)));

    /// <summary>
    /// A null icon means that the drawing uses none, and then "icons" is left out of the list
    /// handed to Drawn.
    /// </summary>
    static Recipe Badge(string path, string? icon, Action<Gouache> draw) =>
        Drawn($"Textures/{path}", new(Frames.Size, Frames.Size), icon == null ? ["marks"] : ["marks", "icons"], icon, draw);
}
