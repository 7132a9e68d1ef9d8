/*
 * Shows how the player's guilds stand in the guild event, and promises the prizes for the place of
 * the player's own guild. Points and places come from GuildScores, which takes the moment to
 * reckon them for: the list asks for now, the promise for the end. AllHands calls PromisePrizes
 * after it has sent the prizes for the guild's total.
 */
namespace Korvane.Services;

/// <summary>The guilds' places in All Hands.</summary>
static class AllHandsRankingHandlers
{
    static readonly Words Name = new("All Hands", "ギルド総出");

    public static GameEventGuildEventRankingIndexResponse Ranking(GameEventGuildEventRankingIndexRequest request, Call call)
    {
        var (allHands, player) = (Engagement.Of(call, RaidType.guild_event, request.raid_id), call.Player);
        var scores = AllHands.ScoresOf(allHands);
        GameEventGuildEventRankingEntity[] guilds = [.. player.Guilds
            .Select(guild => new GameEventGuildEventRankingEntity
            {
                guild_id = guild.Id,
                guild_icon_id = guild.IconId,
                name = guild.Name.In(player.Language),
                world_id = player.WorldId,
                point = scores.PointsOf(guild.Id, call.Now),
                guild_rank = scores.RankOf(guild.Id, call.Now),
            })
            .OrderBy(guild => guild.guild_rank)];
        // Without a guild, points and rank are answered as 0 instead of being looked up under
        // guild id 0.
        var isInGuild = player.GuildId != 0;
        return new()
        {
            aggregation_status = (int)StatusOf(allHands),
            group_name = Townsfolk.GuildOf(player).name,
            group_point = isInGuild ? scores.PointsOf(player.GuildId, call.Now) : 0,
            group_rank = isInGuild ? scores.RankOf(player.GuildId, call.Now) : 0,
            ranking_groups = [new() { ranking_entities = guilds }],
        };
    }

    /// <summary>The places are counted while the doors are shut for the night.</summary>
    internal static AggregationStatus StatusOf(Engagement allHands) =>
        allHands.IsInterval ? AggregationStatus.non_aggregated : AggregationStatus.aggregated;

    /// <summary>Until the end the place may change without a fight of the player's, when others join their guild.</summary>
    internal static void PromisePrizes(GuildScores scores, DateTimeOffset now)
    {
        var end = scores.EndsAt;
        // Once the end is past, the promise already made is left as it is.
        if (end < now)
            return;
        // Reckoned for the end and not for now, so the promise fits the place the guild should
        // hold when the event closes.
        var place = scores.RankOf(scores.Player.GuildId, end);
        // Both ends of a range count: place 10 belongs to a range from 4 to 10.
        PlacePrizes.Promise(scores.Player, Name, end, place,
            from range in Tables.RaidGuildEventRankingRewardRange
            where range.GuildEventId == scores.Row.Id && range.FromRanking <= place && place <= range.ToRanking
            from prize in range.Rewards
            select new Goods(prize.ItemType, prize.ItemId, prize.ItemQuantity));
    }
}
