/*
 * Holds one room's raw fields, which callers read through IGameEventRoom.
 */
namespace Korvane.Network.Apis;

public sealed partial class GameEventRoom
{
    public GameEventRoomViewCondition condition = new();
    public string last_updated_at = "";
    public GameEventRoomRoomMember[] members = [];
    public int room_id;
}
