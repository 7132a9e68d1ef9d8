/*
 * Answers the boss's two ranking lists and promises the prizes for the player's place in each.
 * Both lists come from an EventRanking that sets the player's stored score against a formula for
 * the townsfolk. PromisePrizes is called after fights, once the new scores are in EventProgress,
 * because it reads the places from there.
 */
namespace Korvane.Services;

/// <summary>The Deep-Sea Guest's two rankings: by points, and by the best damage done alone.</summary>
static class GuestRankingHandlers
{
    static readonly Words ByPoints = new("Deep-Sea Guest, by points", "沖の珍客のポイント番付");
    static readonly Words ByDamage = new("Deep-Sea Guest, Solo", "沖の珍客のひとり番付");

    public static GameEventRaidBossRankingListResponse Points(GameEventRaidBossRankingListRequest request, Call call)
    {
        var boss = Engagement.Of(call, RaidType.raid_boss, request.raid_boss_id);
        var ranking = PointRanking(boss);
        return new()
        {
            aggregation_status = (int)StatusOf(boss),
            point = (int)ranking.Score,
            rank = ranking.Place,
            ranking_groups = ranking.Groups(),
            ranking_groups_for_reward = ranking.Borders(Tables.RaidBossRankingRewardGroup.Select(range => range.ToRank)),
        };
    }

    public static GameEventRaidBossDamageRankingListResponse Damage(GameEventRaidBossDamageRankingListRequest request, Call call)
    {
        var boss = Engagement.Of(call, RaidType.raid_boss, request.raid_boss_id);
        var ranking = DamageRanking(boss);
        return new()
        {
            aggregation_status = (int)StatusOf(boss),
            damage = ranking.Score,
            rank = ranking.Place,
            ranking_groups = ranking.Groups(),
            ranking_groups_for_reward = ranking.Borders(Tables.RaidBossDamageRankingRewardGroup.Select(range => range.ToRank)),
        };
    }

    internal static void PromisePrizes(Engagement boss)
    {
        var (player, end) = (boss.Call.Player, boss.Row.EndAt!.Value);
        // The townsfolk's points are taken as of the end of the event, so the place is the one the
        // player would hold without scoring again. Their damage does not grow with time and needs
        // no date.
        var (byPoints, byDamage) = (PointRanking(boss, end).Place, DamageRanking(boss).Place);
        // Both ends of a range belong to it. A place outside the ranges still reaches Promise,
        // with no goods.
        PlacePrizes.Promise(player, ByPoints, end, byPoints, Tables.RaidBossRankingRewardGroup
            .Where(range => range.RaidBossId == boss.Id && range.FromRank <= byPoints && byPoints <= range.ToRank)
            .SelectMany(range => range.Rewards).ToGoods());
        PlacePrizes.Promise(player, ByDamage, end, byDamage, Tables.RaidBossDamageRankingRewardGroup
            .Where(range => range.RaidBossId == boss.Id && range.FromRank <= byDamage && byDamage <= range.ToRank)
            .SelectMany(range => range.Rewards).ToGoods());
    }

    /// <summary>
    /// Non-aggregated only strictly between the end and the end plus the counting time. Without an
    /// EndAt both comparisons are false, which gives aggregated.
    /// </summary>
    static RankingStatus StatusOf(Engagement boss) =>
        boss.Row.EndAt < boss.Call.Now && boss.Call.Now < boss.Row.EndAt + PlacePrizes.Counting
            ? RankingStatus.non_aggregated
            : RankingStatus.aggregated;

    static EventRanking PointRanking(Engagement boss, DateTimeOffset? at = null) =>
        new(boss.Call, boss.Progress.Points, person => DeepSeaGuest.PointsOf(boss, person, at));

    static EventRanking DamageRanking(Engagement boss) =>
        new(boss.Call, boss.Progress.BestDamageAlone, person => DeepSeaGuest.DamageOf(boss, person));
}
