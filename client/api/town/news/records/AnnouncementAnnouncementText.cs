/*
 * Holds one announcement's title and body, with its update time as text.
 */
namespace Korvane.Network.Apis;

public sealed partial class AnnouncementAnnouncementText
{
    public string body_text = "";
    public int content_tag;
    public string title = "";
    public string updated_at = "";
}
