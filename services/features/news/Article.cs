using System.Globalization;

namespace Korvane.Services;

/// <summary>An announcement of the Harbour Gazette. It is dated by its age, so that the paper never grows old.</summary>
sealed record Article(int Id, string Name, AnnouncementTag Tag, int Age, TimeSpan Time, bool IsOnFrontPage, Words Title, Words Body)
{
    /// <summary>The newest first.</summary>
    public static List<Article> All { get; } = Sheets.Read("Articles").ConvertAll(line => new Article(
        line.Whole("Id"), line["Name"], Enum.Parse<AnnouncementTag>(line["Tag"]), line.Whole("Age"),
        TimeSpan.Parse(line["Time"], CultureInfo.InvariantCulture), line["Front"] != "", line.Words("Title"),
        line["Name"] is "" ? line.Words("Body") : BodyOf(line["Name"])));

    public DateTimeOffset PrintedAt(DateTimeOffset now) => now.DayStart.AddDays(-Age) - GameDay.ChangeDayClock + Time;

    static Words BodyOf(string name) => new(Sheets.Text($"{name}.en.html"), Sheets.Text($"{name}.ja.html"));
}
