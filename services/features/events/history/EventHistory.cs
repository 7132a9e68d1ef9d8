/*
 * Keeps a player's finished event fights and finds them again for lists and replays. Keep puts a
 * new record at the front of the progress of the fight's event and cuts off the tail, while Of
 * reads that list back, filtered by mode. Find needs just the id, because it looks through the
 * progress of all the season's events. Log, scene and members lie packed as bytes in the record
 * until Find unpacks them.
 */
using Korvane.Services.Battles;

namespace Korvane.Services;

/// <summary>The latest fights of each event, to be watched again.</summary>
static class EventHistory
{
    const int Kept = 10;

    /// <param name="opponentId">The face in the list, for a kind whose quests name none.</param>
    public static void Keep(
        Engagement engagement, int questId, GameEventBattleResult result, GameEventHistoryRoomMember[] members, int opponentId = 0)
    {
        var (call, history) = (engagement.Call, engagement.Progress.History);
        // Record leaves OpponentId at 0, so it is filled in here.
        history.Insert(0, Record(call.Player, engagement.Mode, questId, call.Now, result, members) with { OpponentId = opponentId });
        // With 11 fights this removes one from index 10; with 4 it removes none from index 4,
        // which RemoveRange accepts. Fights of different modes share the limit, as they share the
        // list.
        history.RemoveRange(Math.Min(Kept, history.Count), Math.Max(0, history.Count - Kept));
    }

    public static PastFight Record(
        Player player, RaidMode mode, int questId, DateTimeOffset at, GameEventBattleResult result, GameEventHistoryRoomMember[] members) =>
        new(player.NextId(), mode, questId, OpponentId: 0, at, result.IsWin, result.battle_score,
            Recordings.Pack<Recording>(new() { log = result.battle_log, resource = result.battle_resource, members = members }));

    /// <summary>Newest first.</summary>
    public static IEnumerable<PastFight> Of(Call call, RaidType type, int id, RaidMode? mode = null) =>
        Engagement.Of(call, type, id, mode).Progress.History.Where(fight => fight.Mode == (mode ?? fight.Mode));

    /// <summary>
    /// A fight that Keep has trimmed away is refused like an id that never existed.
    /// </summary>
    public static (PastFight Fight, Recording Recording) Find(Call call, long id)
    {
        var fight = call.Player.Season.Events.Values.SelectMany(progress => progress.History).FirstOrDefault(past => past.Id == id)
            ?? throw new Refusal(ErrorCodes.ShowNotKept, $"The player has no fight {id} to look back on.");
        return (fight, Recordings.Unpack<Recording>(fight.Packed));
    }

    public sealed class Recording
    {
        public BattleBattleResult log = new();
        public BattleBattleResource resource = new();
        public GameEventHistoryRoomMember[] members = [];
    }
}

public sealed record PastFight(int Id, RaidMode Mode, int QuestId, int OpponentId, DateTimeOffset At, bool IsWin, int Score, byte[] Packed);

public sealed partial class EventProgress
{
    public List<PastFight> History { get; init; } = [];
}
