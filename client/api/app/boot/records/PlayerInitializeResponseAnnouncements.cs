/*
 * Holds announcements split into four groups by tag, each starting as a new object rather than
 * null.
 */
namespace Korvane.Network.Apis;

public sealed partial class PlayerInitializeResponseAnnouncements
{
    public AnnouncementAnnouncementsByTag tag_all = new();
    public AnnouncementAnnouncementsByTag tag_event_and_campaign = new();
    public AnnouncementAnnouncementsByTag tag_important = new();
    public AnnouncementAnnouncementsByTag tag_update = new();
}
