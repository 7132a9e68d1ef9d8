/*
 * Lists a heading strip for each calendar period in each language. All crosses Weeks with
 * Words.Languages and looks up the period's place, and Head paints a band of that place with the
 * title over it. Id and language form the file name, so each Id must be distinct.
 */
using static Korvane.Painter.Easel;

namespace Korvane.Painter;

/// <summary>The heads of the stage's weekday calendar, by the resource ids of its periods.</summary>
static class CalendarRecipes
{
    static readonly SKSize Size = new(1124, 200);

    static readonly (string Id, string Place, Words Title)[] Weeks =
    [
        ("Normal", "street", new("Something for Every Day", "曜日ごとのお楽しみ")),
        ("2", "quayNight", new("Festival Week: Everything, Every Day", "お祭り週間　毎日全部")),
    ];

    public static IEnumerable<Recipe> All() =>
        from week in Weeks
        from language in Words.Languages
        let place = Places.All[week.Place]
        select Drawn(
            $"Textures/Calendar/{week.Id}_{language}", Size, place.Sources, week.Title,
            brush => Head(brush, place, week.Title.In(language)));

    static void Head(Gouache brush, Place place, string title)
    {
        var scale = Size.Width / Places.Width;
        // The place is scaled to the full width and moved up 110, so the strip shows its rows from
        // 110 to 310.
        using (brush.Within(Shape.Box(0, 0, Size.Width, Size.Height, 14)))
            place.Lay(brush, SKRect.Create(0, -110, Size.Width, Places.Height * scale));
        brush.Write(title, Size.Width / 2, 122, 48, Hex("#FFE08A"), Hex("#4A2245"), Size.Width - 80);
    }
}
