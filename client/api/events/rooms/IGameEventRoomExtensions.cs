namespace Korvane.Network.Apis;

public static class IGameEventRoomExtensions
{
    /// <summary>The sender of this kind's room requests.</summary>
    public static IGameEventRoomProxy RoomProxy(this RaidType raidType, int eventId) => raidType switch
    {
        RaidType.guild_event => new GameEventGuildEventRoomProxy(),
        RaidType.raid_boss => new GameEventRaidBossRoomProxy(eventId),
        _ => new GameEventRoomProxy(),
    };

    public static void Join(
        this IGameEventRoom room, RaidType raidType, Action<IGameEventRoom>? onResponse, Action<ErrorData>? onError,
        string password = "") => raidType.RoomProxy(0).Join(room, onResponse, onError, password);

    public static void Leave(this IGameEventRoom room, RaidType raidType, Action? onResponse, Action<ErrorData>? onError) =>
        raidType.RoomProxy(0).Leave(room, onResponse, onError);

    public static void Start(
        this IGameEventRoom room, int raidId, RaidType raidType, Action<IGameEventBattleResponse>? onResponse,
        Action<ErrorData>? onError) => raidType.RoomProxy(raidId).Start(room, onResponse, onError);

    public static void StartAsMember(
        this IGameEventRoom room, int raidId, RaidType raidType, Action<IGameEventBattleResponse>? onResponse) =>
        raidType.RoomProxy(raidId).StartAsMember(room, onResponse);

    public static GameEventRoomRoomMember? GetOwner(this IGameEventRoom room) =>
        room.SortedMembers.FirstOrDefault(member => member.is_owner) ?? room.SortedMembers.FirstOrDefault();

    public static string GetRoomName(this IGameEventRoom room) => room.GetOwner()?.GetRoomName() ?? "";

    public static bool RequiredPassword(this IGameEventRoom room) => room.Condition.is_password_required;

    public static bool IsReady(this IGameEventRoom room) => room.SortedMembers.All(member => member.is_ready);

    public static long TotalBattlePoint(this IGameEventRoom room) => room.SortedMembers.Sum(member => member.deck_total_battle_point);
}
