/*
 * Answers questions about a room from its members and condition alone, so the same calls work on
 * any IGameEventRoom.
 */
namespace Korvane.Network.Apis;

public static class IGameEventRoomExtensions
{
    /// <summary>
    /// Without a flagged owner the first member counts as one. A room with no members gives null,
    /// which GetRoomName turns into an empty name.
    /// </summary>
    public static GameEventRoomRoomMember? GetOwner(this IGameEventRoom room) =>
        room.SortedMembers.FirstOrDefault(member => member.is_owner) ?? room.SortedMembers.FirstOrDefault();

    /// <summary>0 for a room that goes by its id alone.</summary>
    public static int Key(this IGameEventRoom room) => (room as IGameEventRaidBossRoom)?.RoomKey ?? 0;

    public static string GetRoomName(this IGameEventRoom room) => room.GetOwner()?.GetRoomName() ?? "";

    public static bool RequiredPassword(this IGameEventRoom room) => room.Condition.is_password_required;

    /// <summary>
    /// All is true for an empty sequence, so a room without members counts as ready.
    /// </summary>
    public static bool IsReady(this IGameEventRoom room) => room.SortedMembers.All(member => member.is_ready);

    public static long TotalBattlePoint(this IGameEventRoom room) => room.SortedMembers.Sum(member => member.deck_total_battle_point);
}
