/*
 * Turns the shared articles into what one player sees: pages by tag, front-page banners, full
 * texts and the greeting at the start of a session. Lists and texts go through ToEntry and Print,
 * which fill in dates and picture addresses in the player's language. The only state is
 * ArticlesReadAt on the player, which Read writes and IsNew compares with the time of the last
 * printing.
 */
using System.Globalization;
using System.Text.RegularExpressions;

namespace Korvane.Services;

public sealed partial class Player
{
    /// <summary>By the article's id.</summary>
    public Dictionary<int, DateTimeOffset> ArticlesReadAt { get; init; } = [];
}

/// <summary>The announcements as one player gets them: in that player's language, and new until they have been read.</summary>
sealed partial class Gazette(Call call)
{
    const int PageSize = 10;
    const int DaysOfNews = 4;

    /// <summary>
    /// The picture is found by the article's name, so an article on the front page needs a name and
    /// a picture called after it with "_front".
    /// </summary>
    public AnnouncementAnnouncementBanner[] Banners => [.. Article.All.Where(article => article.IsOnFrontPage).Select(article =>
        new AnnouncementAnnouncementBanner
        {
            announcement_id = article.Id, has_notification = IsNew(article), resource_url = PictureUrl($"{article.Name}_front"),
        })];

    bool IsJapanese => call.Player.Language == LanguageType.japanese;

    /// <summary>
    /// Articles come back on days of their own, so the latest printing has to be sought among them
    /// all.
    /// </summary>
    public static DateTimeOffset UpdatedAt(DateTimeOffset now) => Article.All.Max(article => article.PrintedAt(now));

    /// <summary>Adds the news to the answer that begins a session, unless the player has had enough of them for today.</summary>
    public void Greet(PlayerInitializeResponse response, string confirmedAt)
    {
        var isFirstDay = call.Now.DaysSince(call.Player.StartedAt) == 0;
        // Set before the check below, so the popup comes even on days when the news is left out.
        // Without a picture the list is empty.
        response.popup_images = !isFirstDay && PictureUrl(IsJapanese ? "extra_ja" : "extra_en") is { Length: > 0 } url
            ? [new() { resource_url = url, start_at = call.Now.DayStart.ToISOString(), end_at = call.Now.EndOfDays(1).ToISOString() }]
            : [];
        // A confirmation from the start of today or later leaves the announcement fields
        // untouched.
        if (ServerDateTime.ParseOrDefault(confirmedAt) >= call.Now.DayStart)
            return;
        var top = Top();
        response.announcement_banners = Banners;
        response.announcements = new()
        {
            tag_all = top.tag_all,
            tag_event_and_campaign = top.tag_event_and_campaign,
            tag_update = top.tag_update,
            tag_important = top.tag_important,
        };
    }

    public AnnouncementTopResponseAnnouncements Top() => new()
    {
        tag_all = Page(0),
        tag_event_and_campaign = Page(0, AnnouncementTag.Event, AnnouncementTag.Campaign),
        tag_update = Page(0, AnnouncementTag.Update),
        tag_important = Page(0, AnnouncementTag.Important),
    };

    /// <param name="tags">None for all.</param>
    public AnnouncementAnnouncementsByTag Page(int offset, params AnnouncementTag[] tags)
    {
        // Counted before the page is cut, so total_count covers all matching articles; an offset
        // past the end gives an empty page with the same total.
        var articles = Article.NewestFirst(call.Now).Where(article => tags is [] || tags.Contains(article.Tag)).ToList();
        return new() { total_count = articles.Count, announcements = [.. articles.Skip(offset).Take(PageSize).Select(ToEntry)] };
    }

    public AnnouncementAnnouncementText Read(Article article)
    {
        // The time is kept rather than a mere mark, so that the article is new again when it is
        // next printed.
        call.Player.ArticlesReadAt[article.Id] = call.Now;
        var entry = ToEntry(article);
        return new()
        {
            title = entry.title, content_tag = entry.content_tag, updated_at = entry.updated_at, body_text = Print(article, article.Body),
        };
    }

    /// <summary>
    /// For an article printed on 10 May, {day+3} becomes "13 May", or "5月13日" in Japanese. The days
    /// count from the last printing, so the dates move along each time the article returns.
    /// </summary>
    public string Print(Article article, Words words) =>
        Placeholder().Replace(words.In(call.Player.Language), match => match.Groups["picture"].Success
            ? PictureUrl(match.Groups["picture"].Value)
            : article.PrintedAt(call.Now).GameDate.AddDays(int.Parse(match.Groups["days"].Value))
                .ToString(IsJapanese ? "M月d日" : "d MMM", CultureInfo.InvariantCulture));

    AnnouncementAnnouncement ToEntry(Article article) => new()
    {
        id = article.Id,
        title = Print(article, article.Title),
        content_tag = (int)article.Tag,
        updated_at = article.PrintedAt(call.Now).ToISOString(),
        has_notification = IsNew(article),
        is_important = article.Tag == AnnouncementTag.Important,
    };

    /// <summary>
    /// New takes both: a printing fewer than four days old, and no reading since. An article never
    /// read has the default date, which is before any printing. One read on its second day is new
    /// again at its next printing, 14 days after the last.
    /// </summary>
    bool IsNew(Article article) => article.PrintedAt(call.Now) is var printedAt && call.Now.DaysSince(printedAt) < DaysOfNews
        && call.Player.ArticlesReadAt.GetValueOrDefault(article.Id) < printedAt;

    // Clients keep a picture under what follows the last slash, and only if that begins with a recent month.
    public string PictureUrl(string name) => call.UrlOf($"Textures/News/{name}.image") is { Length: > 0 } url
        ? $"{url}?/{call.Now.ToString("yyyyMM", CultureInfo.InvariantCulture)}_{Path.GetFileName(url)}"
        : "";

    /// <summary>
    /// The sign is required, so the day of printing itself is {day+0}; {day3} would stay in the
    /// text as it is.
    /// </summary>
    [GeneratedRegex(@"\{(day(?<days>[+-]\d+)|picture (?<picture>\w+))\}")]
    private static partial Regex Placeholder();
}
