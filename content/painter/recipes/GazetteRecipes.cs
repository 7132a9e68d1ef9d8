/*
 * Makes two pictures for each article, a front with the first of its cast and a strip with the
 * whole cast, and then an extra in each language. All yields them one by one and looks up actors
 * and places as it goes, while Picture gives them their common path and sources.
 */
using static Korvane.Painter.Easel;

namespace Korvane.Painter;

/// <summary>The pictures of the announcements, which the local services hand out by their web address.</summary>
static class GazetteRecipes
{
    static readonly (string Name, string Cloth, string Place, string Cast)[] Articles =
    [
        ("weather", "#35688F", "quayDay", "isobel minnow"),
        ("umbrellas", "#2B6A74", "street", "neri pim"),
        ("odile", "#A93A4E", "theatre", "odile"),
        ("welcome", "#4C4486", "quay", "bram neri"),
    ];

    static readonly (string Language, string[] Lines)[] Extras =
    [
        ("en", ["Now on Lantern Row", "Eighty-Eight", "Umbrellas", "Every evening, rain or shine"]),
        ("ja", ["ランタン横丁で上演中", "かさ、", "八十八本", "晴れても、降っても、毎晩"]),
    ];

    public static IEnumerable<Recipe> All()
    {
        foreach (var (name, cloth, placeName, cast) in Articles)
        {
            Actor[] actors = [.. cast.Split(' ').Select(World.Who)];
            var place = Places.All[placeName];
            yield return Picture(
                $"{name}_front", Clippings.FrontSize, actors, place, brush => Clippings.Front(brush, actors[0], Hex(cloth)));
            yield return Picture(name, Clippings.StripSize, actors, place, brush => Clippings.Strip(brush, place, actors));
        }
        var (host, street) = (World.Who("isobel"), Places.All["street"]);
        foreach (var (language, lines) in Extras)
            yield return Picture(
                $"extra_{language}", Clippings.ExtraSize, [host], street, brush => Clippings.Extra(brush, street, host, lines));
    }

    /// <summary>
    /// The subject holds just the actors. Cloth colours and lines are not in it, but they are
    /// written in this file, which Drawn adds to the sources because it is called from here.
    /// </summary>
    static Recipe Picture(string name, SKSize size, Actor[] actors, Place place, Action<Gouache> draw) => Drawn(
        $"Textures/News/{name}.image", size,
        ["posters/Clippings.cs", .. ActorRecipes.SourcesOf(actors), .. place.Sources],
        string.Join(' ', actors.AsEnumerable()),
        draw);
}
