/*
 * Fits raid boss rooms, the room list and the condition change to the interfaces shared by event
 * rooms, mostly by forwarding raw fields.
 */
namespace Korvane.Network.Apis;

public interface IGameEventRaidBossRoom : IGameEventRoom
{
    int RoomKey { get; }

    /// <summary>Counts the room's changes.</summary>
    int Version { get; }

    /// <summary>
    /// Raid boss rooms give no update time; code that handles rooms in general must accept null.
    /// </summary>
    string? IGameEventRoom.LastUpdatedAt => null;
}

public partial class GameEventRaidBossRoom : IGameEventRaidBossRoom
{
    public long RoomId => room_id;
    public int RoomKey => room_key;
    public int Version => version;
    public GameEventRoomViewCondition Condition => condition;
    public GameEventRoomRoomMember[] SortedMembers => members;
}

public partial class GameEventRaidBossRoomListResponse : IGameEventRoomListResponse
{
    /// <summary>
    /// The same array under its interface type, so changes to it show in rooms.
    /// </summary>
    public IGameEventRoom[] Rooms => rooms;
}

public partial class GameEventRaidBossRoomChangeConditionResponse : IGameEventRoomChangeConditionResponse
{
    public GameEventRoomViewCondition UpdatedCondition => new_condition;
}
