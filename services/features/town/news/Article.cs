using System.Globalization;

namespace Korvane.Services;

/// <summary>An announcement of the Harbour Gazette. It comes back every season, like the events that it speaks of.</summary>
sealed record Article(int Id, string Name, AnnouncementTag Tag, int Day, TimeSpan Time, bool IsOnFrontPage, Words Title, Words Body)
{
    const int SeasonDays = 14;

    public static List<Article> All { get; } = Sheets.Read("Articles").ConvertAll(line => new Article(
        line.Whole("Id"), line["Name"], Enum.Parse<AnnouncementTag>(line["Tag"]), line.Whole("Day"),
        TimeSpan.Parse(line["Time"], CultureInfo.InvariantCulture), line["Front"] != "", line.Words("Title"),
        line["Name"] is "" ? line.Words("Body") : BodyOf(line["Name"])));

    public static IEnumerable<Article> NewestFirst(DateTimeOffset now) => All.OrderByDescending(article => article.PrintedAt(now));

    /// <summary>The last time, as of now.</summary>
    public DateTimeOffset PrintedAt(DateTimeOffset now)
    {
        var thisSeason = Season.CurrentStart.DayStart.AddDays(Day) - GameDay.ChangeDayClock + Time;
        return thisSeason.AddDays(Math.Floor((now - thisSeason).TotalDays / SeasonDays) * SeasonDays);
    }

    static Words BodyOf(string name) => new(Sheets.Text($"{name}.en.html"), Sheets.Text($"{name}.ja.html"));
}
