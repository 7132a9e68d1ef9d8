/*
 * Describes one player in the DebugPlayerGet answer, with rank, world and profile picture ids.
 */
namespace Korvane.Network.Apis;

public sealed partial class DebugPlayer
{
    public int emblem_id;
    public string name = "";
    public string player_id = "";
    public int profile_icon_frame_id;
    public int profile_icon_id;
    public int rank;
    public int world_id;
}
