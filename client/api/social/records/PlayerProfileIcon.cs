/*
 * Records a profile icon id and its insertion time as text.
 */
namespace Korvane.Network.Apis;

public sealed partial class PlayerProfileIcon
{
    public string inserted_at = "";
    public int profile_icon_id;
}
