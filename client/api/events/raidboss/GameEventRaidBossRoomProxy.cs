/*
 * Sends each room action for a raid boss as its own request and routes the answer to the caller's
 * callbacks. Actions on an existing room need an IGameEventRaidBossRoom; for another kind of room
 * nothing is sent and neither callback runs. A battle answer is first stamped with eventId, then
 * booked into the shared GameEventEntity through Book, and only then handed on, so that onResponse
 * already sees the updated model.
 */
namespace Korvane.Network.Apis;

/// <summary>Its rooms are named by id and key, and its answers do not name the event, so the proxy books them for it.</summary>
public sealed class GameEventRaidBossRoomProxy(int eventId) : GameEventRoomProxy
{
    public int EventId => eventId;

    /// <summary>
    /// Only raidId reaches the request; type, mode and quest are there to fit the base signature.
    /// </summary>
    public override void RoomList(
        int raidId, RaidType raidType, RaidMode raidMode, int questId,
        Action<IGameEventRoomListResponse>? onResponse, Action<ErrorData>? onError) =>
        Send(new GameEventRaidBossRoomListRequest { raid_boss_id = raidId }, response =>
        {
            // Runs before onResponse, so the model already knows the number of rooms when the
            // caller draws the list: three rooms pass 3, none pass 0. Without a GameEventEntity it
            // is skipped, and onResponse still runs.
            EntityRepository.Get<GameEventEntity>()?.RaidBossEvents.Get(raidId).UpdateHasRecruitingFromRoomCount(response.rooms.Length);
            onResponse?.Invoke(response);
        }, onError);

    public override void Create(
        int raidId, RaidType raidType, RaidMode raidMode, int questId, GameEventRoomEditCondition editCondition,
        Action<IGameEventRoom>? onResponse, Action<ErrorData>? onError) =>
        Send(new GameEventRaidBossRoomCreateRequest { condition = editCondition, raid_boss_id = raidId }, onResponse, onError);

    public override void Join(IGameEventRoom room, Action<IGameEventRoom>? onResponse, Action<ErrorData>? onError, string password = "")
    {
        if (room is IGameEventRaidBossRoom { RoomId: var id, RoomKey: var key })
            Send(new GameEventRaidBossRoomJoinRequest { password = password, room_id = id, room_key = key }, onResponse, onError);
    }

    public override void QuickJoin(
        int raidId, RaidType raidType, RaidMode raidMode, int questId, Action<IGameEventRoom>? onResponse, Action<ErrorData>? onError) =>
        Send(new GameEventRaidBossRoomQuickJoinRequest { raid_boss_id = raidId }, onResponse, onError);

    public override void Leave(IGameEventRoom room, Action? onResponse, Action<ErrorData>? onError)
    {
        // The answer's contents are dropped; onResponse only tells that the request succeeded.
        if (room is IGameEventRaidBossRoom { RoomId: var id, RoomKey: var key })
            Send(new GameEventRaidBossRoomLeaveRequest { room_id = id, room_key = key }, _ => onResponse?.Invoke(), onError);
    }

    public override void Start(IGameEventRoom room, Action<IGameEventBattleResponse>? onResponse, Action<ErrorData>? onError)
    {
        if (room is not IGameEventRaidBossRoom { RoomId: var id, RoomKey: var key })
            return;
        Send(new GameEventRaidBossRoomStartRequest { room_id = id, room_key = key }, battle =>
        {
            // Must come before Book, which finds the model by RaidId. That property returns
            // RaidBossId, and it is 0 until set here.
            battle.RaidBossId = eventId;
            // These are totals and states after the battle, not what it added. When Book returns
            // null the update is skipped, but onResponse still runs.
            Book(battle)?.Update(battle.total_coop_point, battle.coop_rank, battle.total_raid_point,
                battle.max_damage, battle.recruiting_room_count, battle.is_relievable);
            onResponse?.Invoke(battle);
        }, onError);
    }

    /// <summary>
    /// The signature takes no error callback, so a failed request tells the caller nothing from
    /// here.
    /// </summary>
    public override void StartAsMember(IGameEventRoom room, Action<IGameEventBattleResponse>? onResponse)
    {
        if (room is not IGameEventRaidBossRoom { RoomId: var id, RoomKey: var key })
            return;
        Send(new GameEventRaidBossRoomMemberBattleRequest { room_id = id, room_key = key }, battle =>
        {
            // As in Start, the stamp has to precede Book.
            battle.RaidBossId = eventId;
            Book(battle)?.Update(battle.total_coop_point, battle.coop_rank, battle.total_raid_point,
                battle.max_damage, battle.recruiting_room_count, battle.is_relievable);
            onResponse?.Invoke(battle);
        }, onError: null);
    }

    // Takes the challenges that are left, and hands out the event's model for the rest.
    static RaidBossEventModel? Book(IGameEventResponse battle)
    {
        var events = EntityRepository.Get<GameEventEntity>();
        // Works from the general IGameEventResponse members, so it needs the event id to be in
        // place already.
        events?.Update(battle);
        return events?.RaidBossEvents.Get(battle.RaidId);
    }
}
