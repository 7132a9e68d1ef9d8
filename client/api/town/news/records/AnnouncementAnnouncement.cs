/*
 * Holds the raw announcement fields that the typed properties of the same class read.
 */
namespace Korvane.Network.Apis;

public sealed partial class AnnouncementAnnouncement
{
    public int content_tag;
    public bool has_notification;
    public int id;
    public bool is_important;
    public string title = "";
    public string updated_at = "";
}
