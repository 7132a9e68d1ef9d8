/*
 * Holds the canvas size and the table that joins each key to a painter, an Air and further
 * settings. One painter may serve several keys, as Quay does at dusk, day and night. Numbered
 * picks from a shorter list of keys and looks the result up in the same table.
 */
namespace Korvane.Painter;

/// <summary>The places behind the screens: calm in the middle, story at the edges.</summary>
static partial class Places
{
    /// <summary>
    /// Some painters write 1334, or 667 for the middle, as plain numbers, so a new size here does
    /// not reach them.
    /// </summary>
    public const int Width = 1334,
        Height = 750;

    public static readonly Dictionary<string, Place> All = new()
    {
        ["quay"] = new(Quay, Air.Dusk, 11),
        ["quayDay"] = new(Quay, Air.Day, 11),
        ["quayNight"] = new(Quay, Air.Night, 11),
        ["harbour"] = new(Title, Air.Dusk, 5),
        ["pier"] = new(Pier, Air.Rose, 41, Footing: 622),
        ["hall"] = new(Hall, Air.Night, 29),
        ["light"] = new(OldLight, Air.Night, 61),
        ["market"] = new(Market, Air.Gold, 17, ShowsIcons: true),
        ["street"] = new(Street, Air.Gold, 31),
        ["streetGrey"] = new(HushedStreet(sungLamps: 0), Air.Gold, 31),
        ["streetNine"] = new(HushedStreet(sungLamps: 9), Air.Gold, 31),
        ["hill"] = new(Hill, Air.Night, 53, Footing: 740),
        ["map"] = new(Map, Air.Gold, 12),
        ["seaMap"] = new(SeaMap, Air.Day, 14, ShowsIcons: true),
        ["guildHall"] = new(GuildHall, Air.Night, 37, ShowsIcons: true),
        ["arena"] = new(Arena, Air.Rose, 43, ShowsIcons: true),
        ["flats"] = new(Flats, Air.Sea, 47, ShowsIcons: true),
        ["theatre"] = new(Theatre, Air.Night, 23, Footing: 584),
        ["theatreDay"] = new(Theatre, Air.Day, 23, Footing: 584),
        ["curtain"] = new(Curtain, Air.Dusk, 4),
        ["backstage"] = new(Backstage, Air.Dusk, 31),
        ["props"] = new(Props, Air.Dusk, 31, ShowsIcons: true),
    };

    /// <summary>
    /// Each name must also be a key in All, or Numbered throws when it comes to it. The order
    /// decides which number gets which place: 1 gives quay, 12 gives flats, and 13 starts again at
    /// quay.
    /// </summary>
    static readonly string[] Backdrops =
        ["quay", "theatre", "pier", "market", "hall", "light", "street", "hill", "backstage", "quayDay", "arena", "flats"];

    /// <summary>A place for a number that counts from 1.</summary>
    public static Place Numbered(int number) => All[Backdrops[Math.Abs(number - 1) % Backdrops.Length]];
}
