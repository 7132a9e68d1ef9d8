/*
 * Answers the client's requests for announcements, leaving the choice, order and wording of
 * articles to a Gazette made for each call. Read and Text look up the article themselves and
 * refuse an id that leads nowhere. Only Read marks an article as read; the lists and Text leave
 * its badge alone.
 */
namespace Korvane.Services;

static class AnnouncementHandlers
{
    public static AnnouncementTopResponse Top(AnnouncementTopRequest request, Call call)
    {
        var gazette = new Gazette(call);
        return new() { announcement_banners = gazette.Banners, announcements = gazette.Top() };
    }

    /// <summary>
    /// An empty list of tags is no filter, so it brings articles of every tag.
    /// </summary>
    public static AnnouncementTopListResponse List(AnnouncementTopListRequest request, Call call) =>
        new() { announcements = new Gazette(call).Page(request.offset, [.. request.content_tags.Select(tag => (AnnouncementTag)tag)]) };

    /// <summary>
    /// The search comes first, so an unknown id is refused before anything is recorded for the
    /// player.
    /// </summary>
    public static AnnouncementGetAnnouncementTextResponse Read(AnnouncementGetAnnouncementTextRequest request, Call call) =>
        Article.All.Find(article => article.Id == request.announcement_id) is { } found
            ? new() { announcement_text = new Gazette(call).Read(found) }
            : throw new Refusal("Korvane.Announcement.AnnouncementNotFoundError");

    /// <summary>A text's id is the name of an article, or the key of an audition's or an event's notes.</summary>
    public static AnnouncementGetTextResponse Text(AnnouncementGetTextRequest request, Call call) =>
        Article.All.Find(article => article.Name != "" && article.Name == request.body_text_id) is { } found
            ? new() { body_text = new Gazette(call).Print(found, found.Body) }
            : (call.Player.NotesOrNull(request.body_text_id) ?? EventNotes.Find(request.body_text_id, call)) is { } notes
                ? new() { body_text = notes }
            : throw new Refusal("Korvane.Announcement.BodyTextNotFoundError");
}
