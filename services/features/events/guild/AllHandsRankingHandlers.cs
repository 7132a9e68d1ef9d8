namespace Korvane.Services;

/// <summary>The guilds' places in All Hands.</summary>
static class AllHandsRankingHandlers
{
    static readonly Words Name = new("All Hands", "ギルド総出");

    public static GameEventGuildEventRankingIndexResponse Ranking(GameEventGuildEventRankingIndexRequest request, Call call)
    {
        var (allHands, player) = (Engagement.Of(call, RaidType.guild_event, request.raid_id), call.Player);
        GameEventGuildEventRankingEntity[] guilds = [.. player.Guilds
            .Select(guild => new GameEventGuildEventRankingEntity
            {
                guild_id = guild.Id,
                guild_icon_id = guild.IconId,
                name = guild.Name.In(player.Language),
                world_id = player.WorldId,
                point = AllHands.PointsOf(allHands, guild.Id),
                guild_rank = AllHands.RankOf(allHands, guild.Id),
            })
            .OrderBy(guild => guild.guild_rank)];
        var isInGuild = player.GuildId != 0;
        return new()
        {
            aggregation_status = (int)StatusOf(allHands),
            group_name = Townsfolk.GuildOf(player).name,
            group_point = isInGuild ? AllHands.PointsOf(allHands, player.GuildId) : 0,
            group_rank = isInGuild ? AllHands.RankOf(allHands, player.GuildId) : 0,
            ranking_groups = [new() { ranking_entities = guilds }],
        };
    }

    /// <summary>The places are counted while the doors are shut for the night.</summary>
    internal static AggregationStatus StatusOf(Engagement allHands) =>
        allHands.IsInterval ? AggregationStatus.non_aggregated : AggregationStatus.aggregated;

    internal static void PromisePrizes(Engagement allHands)
    {
        var (player, end) = (allHands.Call.Player, allHands.Row.EndAt!.Value);
        var place = allHands.Progress.Points > 0 ? AllHands.RankOf(allHands, player.GuildId, end) : 0;
        PlacePrizes.Promise(player, Name, end, place,
            from range in Tables.RaidGuildEventRankingRewardRange
            where range.GuildEventId == allHands.Id && range.FromRanking <= place && place <= range.ToRanking
            from prize in range.Rewards
            select new Goods(prize.ItemType, prize.ItemId, prize.ItemQuantity));
    }
}
