/*
 * Records an icon frame id and its insertion time as text.
 */
namespace Korvane.Network.Apis;

public sealed partial class PlayerProfileIconFrame
{
    public string inserted_at = "";
    public int profile_icon_frame_id;
}
