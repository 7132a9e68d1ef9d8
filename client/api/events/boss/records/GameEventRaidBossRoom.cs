/*
 * Represents a raid boss room as the get, list and status replies return it.
 */
namespace Korvane.Network.Apis;

public sealed partial class GameEventRaidBossRoom
{
    public GameEventRoomViewCondition condition = new();
    public GameEventRoomRoomMember[] members = [];
    public long room_id;
    public int room_key;
    public int version;
}
