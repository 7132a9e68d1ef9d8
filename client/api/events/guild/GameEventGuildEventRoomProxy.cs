/*
 * Routes room actions for guild events to their own endpoints while callers keep working with the
 * common room interfaces. Each override packs its arguments into a guild event request and passes
 * it, with the callbacks, to Send. Raid mode and type travel as plain ints, and existing rooms are
 * named by id alone.
 */
namespace Korvane.Network.Apis;

/// <summary>The same requests on other routes; only leaving takes the common one.</summary>
public sealed class GameEventGuildEventRoomProxy : GameEventRoomProxy
{
    /// <summary>
    /// The four values together select the list: the quest alone doesn't say which raid, mode or
    /// type is meant.
    /// </summary>
    public override void RoomList(
        int raidId, RaidType raidType, RaidMode raidMode, int questId,
        Action<IGameEventRoomListResponse>? onResponse, Action<ErrorData>? onError) => Send(
        new GameEventGuildEventRoomListRequest
        {
            quest_id = questId, raid_id = raidId, raid_mode = (int)raidMode, raid_type = (int)raidType,
        },
        onResponse, onError);

    public override void Create(
        int raidId, RaidType raidType, RaidMode raidMode, int questId, GameEventRoomEditCondition editCondition,
        Action<IGameEventRoom>? onResponse, Action<ErrorData>? onError) => Send(
        new GameEventGuildEventCreateRequest
        {
            condition = editCondition, quest_id = questId, raid_id = raidId, raid_mode = (int)raidMode, raid_type = (int)raidType,
        },
        onResponse, onError);

    /// <summary>
    /// C# takes a default argument from the static type, so this empty password applies to calls
    /// made through this class; calls through the base use the base's own default.
    /// </summary>
    public override void Join(IGameEventRoom room, Action<IGameEventRoom>? onResponse, Action<ErrorData>? onError, string password = "") =>
        Send(new GameEventGuildEventJoinRequest { password = password, room_id = (int)room.RoomId }, onResponse, onError);

    public override void QuickJoin(
        int raidId, RaidType raidType, RaidMode raidMode, int questId,
        Action<IGameEventRoom>? onResponse, Action<ErrorData>? onError) => Send(
        new GameEventGuildEventQuickJoinRequest
        {
            quest_id = questId, raid_id = raidId, raid_mode = (int)raidMode, raid_type = (int)raidType,
        },
        onResponse, onError);

    public override void Start(IGameEventRoom room, Action<IGameEventBattleResponse>? onResponse, Action<ErrorData>? onError) =>
        Send(new GameEventGuildEventStartRequest { room_id = (int)room.RoomId }, onResponse, onError);

    /// <summary>
    /// The signature offers no error callback, so null is passed and the caller gets no failure
    /// notice through this method.
    /// </summary>
    public override void StartAsMember(IGameEventRoom room, Action<IGameEventBattleResponse>? onResponse) =>
        Send(new GameEventGuildEventMemberBattleRequest { room_id = (int)room.RoomId }, onResponse, onError: null);
}
