/*
 * Lets the room screens handle rooms, room lists and changed conditions through interfaces,
 * whichever response class brought them. The classes map each property straight onto a field, so a
 * read shows the field's present value.
 */
namespace Korvane.Network.Apis;

/// <summary>A room of any kind of event. One that is polled by version has no time stamp.</summary>
public interface IGameEventRoom
{
    long RoomId { get; }
    string? LastUpdatedAt { get; }
    GameEventRoomViewCondition Condition { get; }
    GameEventRoomRoomMember[] SortedMembers { get; }
}

public interface IGameEventRoomListResponse
{
    IGameEventRoom[] Rooms { get; }
}

public interface IGameEventRoomChangeConditionResponse
{
    GameEventRoomViewCondition UpdatedCondition { get; }
}

public partial class GameEventRoom : IGameEventRoom
{
    public long RoomId => room_id;
    public string LastUpdatedAt => last_updated_at;
    public GameEventRoomViewCondition Condition => condition;
    /// <summary>
    /// The array itself, in the order it holds; GetOwner falls back on its first entry.
    /// </summary>
    public GameEventRoomRoomMember[] SortedMembers => members;
}

public partial class GameEventRoomListResponse : IGameEventRoomListResponse
{
    /// <summary>
    /// Array covariance lets a GameEventRoom array serve as this type; storing another kind of room
    /// in it would throw.
    /// </summary>
    public IGameEventRoom[] Rooms => rooms;
}

public partial class GameEventRoomChangeConditionResponse : IGameEventRoomChangeConditionResponse
{
    public GameEventRoomViewCondition UpdatedCondition => new_condition;
}
