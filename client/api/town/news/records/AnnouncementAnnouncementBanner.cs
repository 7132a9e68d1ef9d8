/*
 * Holds one banner, tied to its announcement by announcement_id.
 */
namespace Korvane.Network.Apis;

public sealed partial class AnnouncementAnnouncementBanner
{
    public int announcement_id;
    public bool has_notification;
    public string resource_url = "";
}
