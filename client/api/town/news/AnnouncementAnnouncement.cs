/*
 * Gives screens typed, read-only views over the raw announcement fields, computed anew at each
 * read, so a change to a field shows at once.
 */
namespace Korvane.Network.Apis;

public enum AnnouncementTag { Event = 1, Campaign, Information, Important, Update }

public partial class AnnouncementAnnouncement
{
    public int Id => id;
    public string Title => title;
    /// <summary>
    /// The cast does not check its input: 2 becomes Campaign, while 0 or 6 becomes a value without
    /// a name.
    /// </summary>
    public AnnouncementTag Tag => (AnnouncementTag)content_tag;
    public bool IsNewBadge => has_notification;
    public bool IsImportantBadge => is_important;

    /// <summary>A reading of the server's wall clock.</summary>
    public DateTime UpdatedAt => ServerDateTime.ParseOrDefault(updated_at).DateTime;
}
