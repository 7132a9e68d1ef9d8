/*
 * Gives a player a plausible record in the running events by really playing some quests with their
 * raid cast. Backdate picks the quests, the first of a regular raid and, for the keen, the lowest
 * landings of a tower as well. Remember then fights each one and writes to the same progress that
 * EventHistory reads.
 */
using Korvane.Services.Battles;

namespace Korvane.Services;

/// <summary>What a player who has a game behind them has already played of this season's events.</summary>
static class EventPast
{
    const int LandingsClimbed = 7;

    /// <param name="isKeen">They have not only looked in at the House Show, but are well up the tower too.</param>
    public static void Backdate(Player player, Call call, bool isKeen)
    {
        foreach (var engagement in Engagement.Listed(call).Where(one => one.IsRunning))
        {
            if (engagement.Type == RaidType.regular_raid)
                Remember(player, engagement, [.. engagement.RaidQuests.Take(isKeen ? 2 : 1).Select(EventQuest.Of)]);
            else if (engagement.Type == RaidType.tower && isKeen)
            {
                var landings = Tables.TowerStage.AllWith(stage => stage.TowerId, engagement.Id).Take(LandingsClimbed);
                Remember(player, engagement, [.. landings.Select(EventQuest.Of)]);
            }
        }
    }

    static void Remember(Player player, Engagement engagement, EventQuest[] quests)
    {
        var (progress, now) = (player.Season.ProgressOf(engagement.Type, engagement.Id), engagement.Call.Now);
        foreach (var (index, quest) in quests.Index())
        {
            // Three quests are dated 51, 34 and 17 minutes ago. The last one inserted at the front
            // is thus the latest, which keeps the history newest first.
            var at = now.AddMinutes(-17 * (quests.Length - index));
            var opponents = quest.OpponentsAt(Engagement.LevelOf(player));
            var log = Fight.Play(player.CastFor(GameMode.raid), opponents, quest.MaxTurn, seed: quest.Id);
            var result = new GameEventBattleResult { battle_log = log, battle_resource = Scene.Resource(player, GameMode.raid) };
            // A loss scores 0, and so does a win for which the quest has no grade.
            var grade = result.IsWin ? quest.GradeFor(log.turn_logs.Length)?.BattleScore ?? 0 : 0;
            result.battle_score = (int)grade;
            progress.History.Insert(0, EventHistory.Record(
                player, engagement.Mode, quest.Id, at, result, [Seats.Remember(player, player.LineupFor(GameMode.raid), at)]));
            // A win without a grade still counts as cleared, with the score 0.
            if (result.IsWin)
                progress.Cleared[quest.Id] = grade;
        }
    }
}
