/*
 * Describes a link out of a gacha screen and whether it is enabled.
 */
namespace Korvane.Network.Apis;

public sealed partial class GachaLinkInfo
{
    public bool is_enabled;
    public int link_type;
    public int menu_id;
    public string param1 = "";
}
