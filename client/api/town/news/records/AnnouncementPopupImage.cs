/*
 * Holds a popup image's resource_url and its start and end times as text.
 */
namespace Korvane.Network.Apis;

public sealed partial class AnnouncementPopupImage
{
    public string end_at = "";
    public string resource_url = "";
    public string start_at = "";
}
