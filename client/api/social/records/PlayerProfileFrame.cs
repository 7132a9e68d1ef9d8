/*
 * Records a profile frame id and its insertion time as text.
 */
namespace Korvane.Network.Apis;

public sealed partial class PlayerProfileFrame
{
    public string inserted_at = "";
    public int profile_frame_id;
}
