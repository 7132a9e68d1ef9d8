namespace Korvane.Network.Apis;

public partial class GameEventGuildEventCreateResponse : IGameEventRoom
{
    public long RoomId => room_id;
    public string LastUpdatedAt => last_updated_at;
    public GameEventRoomViewCondition Condition => condition;
    public GameEventRoomRoomMember[] SortedMembers => members;
}

public partial class GameEventGuildEventJoinResponse : IGameEventRoom
{
    public long RoomId => room_id;
    public string LastUpdatedAt => last_updated_at;
    public GameEventRoomViewCondition Condition => condition;
    public GameEventRoomRoomMember[] SortedMembers => members;
}

public partial class GameEventGuildEventQuickJoinResponse : IGameEventRoom
{
    public long RoomId => room_id;
    public string LastUpdatedAt => last_updated_at;
    public GameEventRoomViewCondition Condition => condition;
    public GameEventRoomRoomMember[] SortedMembers => members;
}

public partial class GameEventGuildEventRoomListResponse : IGameEventRoomListResponse
{
    public IGameEventRoom[] Rooms => rooms;
}
