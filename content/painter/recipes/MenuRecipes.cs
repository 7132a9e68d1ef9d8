/*
 * Lists the recipes for the cards and bills under Textures/Menu. All goes through the tables and
 * calls Card or Bill, which wrap the matching MenuArt method in a delegate; both then go through
 * Picture, where the path, the sources and the subject are put together. The actors serve twice
 * there: their source files and their looks both enter the recipe, so that its key changes with
 * either.
 */
using static Korvane.Painter.Easel;

namespace Korvane.Painter;

/// <summary>The cards and bills of the Town's menus.</summary>
static class MenuRecipes
{
    /// <summary>
    /// The icon's name is also the picture's file name, so "gem" gives Textures/Menu/gem; renaming
    /// one moves the other.
    /// </summary>
    static readonly (string Icon, string Colour)[] Services =
    [
        ("gem", "#3F7FA6"), ("calendar", "#C9704E"), ("gear", "#7A5A78"), ("suitcase", "#4F8A72"), ("letter", "#B9616A"),
        ("purse", "#8A6A3C"), ("board", "#3F6E98"), ("scroll", "#6E5C9C"), ("key", "#4E7F86"), ("door", "#A05A4A"),
    ];

    public static IEnumerable<Recipe> All() =>
    [
        Card("performers", MenuArt.TallCard, "#C9704E", MenuArt.Performers, "bram", "zuri", "neri"),
        Card("casts", MenuArt.TallCard, "#3F6E98", MenuArt.Cast, "corvin", "odile", "pim"),
        Card("propRoom", MenuArt.TallCard, "#4F8A72", MenuArt.PropRoom),
        Card("whosWho", MenuArt.TallCard, "#B9616A", MenuArt.WhosWho, "selka", "tam", "tick"),
        Card("propBook", MenuArt.TallCard, "#6E5C9C", MenuArt.PropBook),
        .. Services.Select(card => Card(card.Icon, MenuArt.LowCard, card.Colour, brush => Icons.Draw(brush, card.Icon, 0, 0, 132))),
        Bill("duels", MenuArt.NarrowBill, "#35688F", "kofi", Mood.Happy),
        Bill("cup", MenuArt.NarrowBill, "#6A4F8E", "selka", Mood.Normal),
        Bill("events", MenuArt.NarrowBill, "#B4503F", "presto", Mood.Happy),
        Bill("lampRound", MenuArt.WideBill, "#3E7A62", "skerry", Mood.Normal),
        Bill("festival", MenuArt.WideBill, "#A8662E", "semly", Mood.Normal),
    ];

    static Recipe Card(string name, SKSize size, string colour, Action<Gouache> subject, params string[] cast) =>
        Picture(name, size, [.. cast.Select(World.Who)], brush => MenuArt.Card(brush, size, Hex(colour), subject));

    static Recipe Bill(string name, SKSize size, string colour, string host, Mood mood) =>
        Picture(name, size, [World.Who(host)], brush => MenuArt.Bill(brush, size, Hex(colour), World.Who(host), mood));

    /// <summary>
    /// With no actors the subject is an empty text, and the picture depends on its path and sources
    /// alone.
    /// </summary>
    static Recipe Picture(string name, SKSize size, Actor[] actors, Action<Gouache> draw) => Drawn(
        $"Textures/Menu/{name}", size, ["posters/MenuArt.cs", "icons", "marks", .. ActorRecipes.SourcesOf(actors)],
        string.Join(' ', actors.AsEnumerable()), draw);
}
