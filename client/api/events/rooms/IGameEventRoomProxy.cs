namespace Korvane.Network.Apis;

/// <summary>The room requests of one kind of event, so that the room screens need not know the kind.</summary>
public interface IGameEventRoomProxy
{
    void RoomList(
        int raidId, RaidType raidType, RaidMode raidMode, int questId,
        Action<IGameEventRoomListResponse>? onResponse, Action<ErrorData>? onError);

    void Create(
        int raidId, RaidType raidType, RaidMode raidMode, int questId, GameEventRoomEditCondition editCondition,
        Action<IGameEventRoom>? onResponse, Action<ErrorData>? onError);

    void Join(IGameEventRoom room, Action<IGameEventRoom>? onResponse, Action<ErrorData>? onError, string password = "");

    void QuickJoin(
        int raidId, RaidType raidType, RaidMode raidMode, int questId, Action<IGameEventRoom>? onResponse, Action<ErrorData>? onError);

    void Leave(IGameEventRoom room, Action? onResponse, Action<ErrorData>? onError);

    /// <summary>For the owner.</summary>
    void Start(IGameEventRoom room, Action<IGameEventBattleResponse>? onResponse, Action<ErrorData>? onError);

    /// <summary>Fetches a member's own result of the battle that the owner has started.</summary>
    void StartAsMember(IGameEventRoom room, Action<IGameEventBattleResponse>? onResponse);
}
