/*
 * Makes the recipes for the signs of the stalls and for the wares, from one table each. The row
 * itself is the recipe's subject: its text carries number, colour, icon and count, so an edit to a
 * row changes the key of that picture alone, and Recipe finds the icon's source by the words in
 * it. Sign paints on the picture's own coordinates, whereas Pile works around a centre at 0, 0
 * inside a card.
 */
using static Korvane.Painter.Easel;

namespace Korvane.Painter;

/// <summary>The signs of the stalls and the pictures of bundles, by the numbers that the server gives them.</summary>
static class ShopRecipes
{
    static readonly SKSize SignSize = new(236, 94), WareSize = new(220, 130);

    /// <summary>
    /// The numbers leave gaps and form the paths, so the order of the rows does not matter.
    /// </summary>
    static readonly (int Number, string Colour, string Icon)[] Signs =
    [
        (1, "#A9623A", "basket"), (2, "#2F6A78", "soup"), (3, "#8A4A5E", "coat"), (4, "#4C4486", "rosette"), (5, "#5F6E3E", "shell"),
        (6, "#8A5A3C", "offcuts"), (7, "#35688F", "pierToken"), (8, "#3E7A62", "guildButton"), (9, "#8A4A5E", "chit"),
        (10, "#B4503F", "flower"), (11, "#5A4A8E", "makersMark"), (21, "#35688F", "gem"), (22, "#8A5A2E", "amber"),
        (23, "#8A4A5E", "parcel"),
    ];

    /// <summary>A heap of so many things, perhaps in front of what holds them.</summary>
    static readonly (int Number, string Colour, string Icon, int Count, string Holder)[] Wares =
    [
        (1, "#3F7FA6", "gem", 1, ""), (2, "#3F7FA6", "gem", 3, ""), (3, "#3F6E98", "gem", 6, ""), (4, "#4C5F9C", "gem", 4, "purse"),
        (5, "#5A4A8E", "gem", 6, "basket"), (6, "#6E4A8E", "gem", 8, "chest"),
        (7, "#7A4A5E", "amber", 2, ""), (8, "#7A4A5E", "amber", 6, ""), (9, "#6A3E5E", "amber", 6, "purse"),
        (11, "#B9616A", "auditionTicket", 2, "parcel"), (12, "#4F8A72", "polish", 2, "beeswax"), (13, "#C9704E", "fatNotes", 2, "suitcase"),
        (14, "#6E5C9C", "pickOneBox", 1, ""), (15, "#4E7F86", "luckyBag", 1, ""),
    ];

    // From the middle outwards, as far from the picture's centre; those further back come later and are drawn first.
    static readonly (float X, float Y)[] Heap = [(-30, 32), (30, 32), (0, -8), (-72, 36), (72, 36), (0, 40), (-54, 2), (54, 2)];

    public static IEnumerable<Recipe> All() =>
    [
        .. Signs.Select(
            sign => Picture($"Textures/Stall/{sign.Number}.image", SignSize, sign, brush => Sign(brush, Hex(sign.Colour), sign.Icon))),
        .. Wares.Select(ware => Picture($"Textures/Ware/{ware.Number}", WareSize, ware, brush =>
            MenuArt.Card(brush, WareSize, Hex(ware.Colour), inner => Pile(inner, ware.Icon, ware.Count, ware.Holder)))),
    ];

    /// <summary>
    /// The signs do not use MenuArt but list it as well, so a change there renews them too.
    /// </summary>
    static Recipe Picture(string path, SKSize size, object subject, Action<Gouache> draw) =>
        Drawn(path, size, ["posters/MenuArt.cs", "icons", "marks"], subject, draw);

    static void Sign(Gouache brush, SKColor colour, string icon)
    {
        // The icon sits at 190, 47, near the right end, and leaves the left side free.
        var (x, y) = (SignSize.Width - 46, SignSize.Height / 2);
        // Reaches 6 units past each edge, so the border of the shape falls outside the picture.
        brush.Fill(Shape.Box(-6, -6, SignSize.Width + 12, SignSize.Height + 12, 2), colour, .7f, 0);
        // The circle runs from 134 to 266 across and also beyond top and bottom, so only its left
        // curve shows as the limit of the rays.
        using (brush.Within(Shape.Circle(x + 10, y, 66)))
            brush.Rays(x, y, 120, colour, 12);
        brush.Glow(x, y, 70, Lamplight, .35f);
        Icons.Draw(brush, icon, x, y, 78);
    }

    static void Pile(Gouache brush, string icon, int count, string holder)
    {
        brush.Glow(0, 0, 100, Lamplight, .45f);
        // Drawn before the things, so that they lie in front of it.
        if (holder is not "")
            Icons.Draw(brush, holder, 0, -12, 100);
        // A single thing is drawn large in the middle and needs no heap.
        if (count == 1)
        {
            Icons.Draw(brush, icon, 0, 0, 96);
            return;
        }

        // With a holder, only the place at 0, -8 is left out, so that the upper part of the holder
        // stays in view.
        var places = holder is "" ? Heap.Take(count) : Heap.Where(place => place.Y > 0).Take(count);
        // Sorting by Y lets the nearer things cover those behind. Two without a holder stand side
        // by side at height 0. Two before a parcel go to -33 and 33 at height 26, each 48 in size
        // and tilted by 7.5 either way.
        foreach (var (x, y) in places.OrderBy(place => place.Y))
            Icons.Draw(brush, icon, holder is "" ? x : x * 1.1f, count == 2 && holder is "" ? 0 : y - 6, holder is "" ? 62 : 48, x / 4);
    }
}
