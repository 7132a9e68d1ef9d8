/*
 * Holds a list of announcements beside total_count, a separate number that need not equal the
 * array's length.
 */
namespace Korvane.Network.Apis;

public sealed partial class AnnouncementAnnouncementsByTag
{
    public AnnouncementAnnouncement[] announcements = [];
    public int total_count;
}
