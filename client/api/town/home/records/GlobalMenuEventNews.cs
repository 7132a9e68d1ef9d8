/*
 * Carries one entry of the event_news array in the global menu answer; its start_at and end_at
 * stay unparsed text, empty by default.
 */
namespace Korvane.Network.Apis;

public sealed partial class GlobalMenuEventNews
{
    public string banner_resource_name = "";
    public int banner_tag_type;
    public int banner_type;
    public string end_at = "";
    public int id;
    public bool is_display_in_closed;
    public string param1 = "";
    public string param2 = "";
    public int priority;
    public string resource_url = "";
    public string start_at = "";
    public string text = "";
}
