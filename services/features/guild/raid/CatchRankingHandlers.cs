/*
 * Serves the Big Catch rankings of guilds and of players for a chosen period, and the places
 * already paid but not yet shown. The lists and the single places share one path: CatchesIn
 * gathers the turns, BigCatch.Ranked sums and sorts them, and GuildLines or PlayerLines numbers
 * them. Nothing is stored, so a ranking is worked out anew at each request. Result is different:
 * it reads the places kept on the player by CatchPrizes and clears them.
 */
namespace Korvane.Services;

static class CatchRankingHandlers
{
    public static GuildRaidRankingGuildListResponse Guilds(GuildRaidRankingGuildListRequest request, Call call)
    {
        // The whole ranking is built before it is cut to the asked ranks, both ends included.
        // Places therefore do not depend on the range, and the guild's own line is found even when
        // it lies outside.
        var lines = GuildLines(CatchesIn(request.ranking_period, call), call.Player);
        return new()
        {
            ranking_period = request.ranking_period,
            info = OwnGuild(lines, call),
            rankings = Array.FindAll(lines, line => line.ranking >= request.from_rank && line.ranking <= request.to_rank),
        };
    }

    public static GuildRaidRankingPlayerListResponse Players(GuildRaidRankingPlayerListRequest request, Call call)
    {
        var lines = PlayerLines(CatchesIn(request.ranking_period, call), call.Player);
        return new()
        {
            ranking_period = request.ranking_period,
            info = Own(lines, call.Player),
            rankings = Array.FindAll(lines, line => line.ranking >= request.from_rank && line.ranking <= request.to_rank),
        };
    }

    public static GuildRaidRankingGuildInfoResponse GuildPlace(GuildRaidRankingGuildInfoRequest request, Call call) =>
        new() { info = OwnGuild(GuildLines(CatchesIn(request.ranking_period, call), call.Player), call) };

    public static GuildRaidRankingPlayerInfoResponse PlayerPlace(GuildRaidRankingPlayerInfoRequest request, Call call) =>
        new() { info = Own(PlayerLines(CatchesIn(request.ranking_period, call), call.Player), call.Player) };

    public static GuildRaidRankingResultResponse Result(GuildRaidRankingResultRequest request, Call call)
    {
        var player = call.Player;
        // Both places are copied into the reply before they are cleared, so they are told once.
        // Status shows its ranking dialog from the same two fields, which ends with this call.
        var response =
            new GuildRaidRankingResultResponse { daily = Told(player.UnseenDailyPlaces), weekly = Told(player.UnseenWeeklyPlaces) };
        (player.UnseenDailyPlaces, player.UnseenWeeklyPlaces) = (null, null);
        return response;
    }

    /// <summary>
    /// A period without unseen places gives an empty result rather than null.
    /// </summary>
    static GuildRaidFinalizedRanking Told(CatchPlaces? places) => places is null ? new() : new()
    {
        player_ranking_result = new() { ranking = places.Own, player_reward_group_id = places.OwnPrizeId },
        guild_ranking_result = new() { ranking = places.Guild, player_reward_group_id = places.GuildPrizeId },
    };

    static List<Catch> CatchesIn(int period, Call call)
    {
        call.Player.OwnGuild();
        // The period is cast unchecked, and In refuses a number it does not know.
        return new BigCatch(call.Player, call.Now).In((GuildRaidRankingPeriod)period);
    }

    /// <summary>
    /// Join keeps the order of the scores but drops a guild that is not among the player's Guilds.
    /// Numbering comes after it, so no gap is left: of 900, 700 and 500 with the second unknown,
    /// 500 takes place 2.
    /// </summary>
    static GuildRaidGuildRankingEntity[] GuildLines(List<Catch> catches, Player player) => [.. BigCatch.Ranked(catches, one => one.GuildId)
        .Join(player.Guilds, line => line.Key, guild => guild.Id, (line, guild) => (line.Score, Guild: guild))
        .Select((line, index) => new GuildRaidGuildRankingEntity
        {
            ranking = index + 1,
            score = line.Score,
            guild_id = line.Guild.Id,
            guild_name = line.Guild.Name.In(player.Language),
            guild_rank = line.Guild.Level,
            guild_icon_id = line.Guild.IconId,
            guild_icon_background_id = line.Guild.BackgroundId,
        })];

    /// <summary>
    /// A key that matches no townsperson is the player's own, and the person's details then come
    /// from the player. Someone without a guild gets an empty guild name.
    /// </summary>
    static GuildRaidPlayerRankingEntity[] PlayerLines(List<Catch> catches, Player player) => [..
        from line in BigCatch.Ranked(catches, one => one.Who).Index()
        let person = Townsfolk.People.FirstOrDefault(person => person.Number == line.Item.Key)
        let profile = person?.Profile ?? player.Profile
        select new GuildRaidPlayerRankingEntity
        {
            // Equal scores still get different places. The sort is stable and the turns list
            // townsfolk before the player, so the player stands behind a townsperson with the same
            // score.
            ranking = line.Index + 1,
            score = line.Item.Score,
            player_id = person?.Id ?? player.Id,
            world_id = player.WorldId,
            player_name = person?.Name.In(player.Language) ?? player.Name,
            player_rank = person?.Rank ?? player.Rank,
            guild_name = (person is null ? player.Guild : player.GuildOf(person))?.Name.In(player.Language) ?? "",
            profile_icon_id = profile.IconId,
            profile_icon_frame_id = profile.IconFrameId,
        }];

    static GuildRaidGuildRankingInfo OwnGuild(GuildRaidGuildRankingEntity[] lines, Call call)
    {
        var guild = call.Player.OwnGuild();
        // A guild without a turn in the period has no line. The empty one stands in for it, while
        // the name and icons below still come from the guild itself.
        var line = Array.Find(lines, line => line.guild_id == guild.Id) ?? new();
        return new()
        {
            ranking = line.ranking,
            score = line.score,
            guild_name = guild.Name.In(call.Player.Language),
            guild_admin_name = call.LeaderOf(guild),
            guild_icon_id = guild.IconId,
            guild_icon_background_id = guild.BackgroundId,
        };
    }

    static GuildRaidPlayerRankingInfo Own(GuildRaidPlayerRankingEntity[] lines, Player player)
    {
        // Searched by the player's id, which PlayerLines gives to the line without a townsperson.
        // With no turn in the period the empty line is used.
        var line = Array.Find(lines, line => line.player_id == player.Id) ?? new();
        return new()
        {
            ranking = line.ranking,
            score = line.score,
            player_name = player.Name,
            guild_name = Townsfolk.GuildOf(player).name,
            emblem_id = player.Profile.EmblemId,
            profile_icon_id = player.Profile.IconId,
            profile_icon_frame_id = player.Profile.IconFrameId,
        };
    }
}
