/*
 * Answers four guild festival requests: entry to the realtime server, two rankings inside a battle
 * group, and the league ranking. Each handler builds its view with Festival.Of(call) and fills a
 * response from the festival's state and the game tables, without writing to that state itself.
 * The first three resolve the requested group through GroupOf, which refuses an unknown id. The
 * rankings share one pattern: the festival supplies placed rows, and names and guild details are
 * looked up per row.
 */
namespace Korvane.Services;

static class FestivalHandlers
{
    const int ServerLevel = 1;

    /// <summary>
    /// The checks run in order and fail differently. A closed map, or a Monday before the draw
    /// ends, gives a normal answer with allowed false, while shut doors throw a Refusal that
    /// carries a message key. Only after both is the group looked up, since the week's groups are
    /// not out during the draw.
    /// </summary>
    public static GvgGetServerResponse Server(GvgGetServerRequest request, Call call)
    {
        var (festival, player, broker) = (Festival.Of(call), call.Player, call.Services.Realtime);
        if (!festival.Hours.IsMapOpen || festival.Hours.IsDrawing(call.Now))
            return new() { allowed = false };
        if (festival.Hours.AreDoorsShut(call.Now))
            throw new Refusal("Korvane.Gvg.DuringScalingPeriodError");
        var group = GroupOf(festival, request.battle_group_id);
        // 0 means that the player's present guild is not in the requested group; the token is
        // issued all the same, with that 0 in it.
        var guildId = group.GuildOf(player.GuildId)?.Id ?? 0;
        return new()
        {
            allowed = true,
            ipv4_address = broker.Address,
            tcp_port = broker.Port,
            token = broker.Issue(new(player.AccountId, player.WorldId, player.Id, group.Id, guildId, call.Now)),
            guild_list_in_battle_group =
                [.. group.Guilds.Select(guild => new GuildMinimumGuildInfo { guild_id = guild.Id, name = festival.NameOf(guild.Id) })],
            is_matching_current_guild_equals = festival.State.GuildId == player.GuildId,
            server_level = ServerLevel,
            site_group_id = Tables.GvgSiteGroup[0].Id,
        };
    }

    public static GvgBattleGroupRankingSiteResponse SiteRanking(GvgBattleGroupRankingSiteRequest request, Call call)
    {
        var festival = Festival.Of(call);
        var group = GroupOf(festival, request.battle_group_id);
        // This week's sites are read off the map by present host, last week's from the ids stored
        // with each contender. Both lists are ranked by WeekPoints.
        return new()
        {
            current_ranking = Rows(group.Guilds, guild => group.Squares.Where(square => square.HostId == guild.Id).Select(held => held.Id)),
            lastweek_ranking = Rows(group.LastWeek, guild => guild.SiteIds),
        };

        // ToLookup groups the site ids by size and yields an empty group for a size that is
        // missing, so a guild without sites counts 0 three times.
        GvgBattleGroupRankingSite[] Rows(List<Contender> guilds, Func<Contender, IEnumerable<int>> siteIds) =>
        [
            .. from row in Festival.Places(guilds, guild => guild.WeekPoints)
               let sizes = siteIds(row.Item).ToLookup(id => Tables.GvgSite.Row(id).SiteType)
               let guild = festival.GuildOf(row.Item.Id)
               select new GvgBattleGroupRankingSite
               {
                   // A guild that can no longer be found keeps its row: it gets icon 1 and is
                   // marked as not alive, and its name comes from the festival instead of the
                   // guild.
                   order = row.Place, guild_id = row.Item.Id, guild_name = festival.NameOf(row.Item.Id), guild_world_id = call.WorldId,
                   guild_icon_id = guild?.IconId ?? 1, is_guild_alive = guild is not null, gained_tour_point = row.Item.WeekPoints,
                   occupied_site_counter = new()
                   {
                       normal = sizes[GvgSiteType.Small].Count(),
                       big = sizes[GvgSiteType.Medium].Count(),
                       dome = sizes[GvgSiteType.Large].Count(),
                   },
               },
        ];
    }

    public static GvgBattleGroupRankingGuildResponse GuildRanking(GvgBattleGroupRankingGuildRequest request, Call call)
    {
        var festival = Festival.Of(call);
        var group = GroupOf(festival, request.battle_group_id);
        return new() { current_ranking = Rows(group.Guilds), lastweek_ranking = Rows(group.LastWeek) };

        // Places ranks by SeasonPoints here, not by the week's points as in SiteRanking. Headcount
        // and capacity fall back to 0 when the guild is gone.
        GvgBattleGroupRankingGuild[] Rows(List<Contender> guilds) =>
        [
            .. from row in Festival.Places(guilds, guild => guild.SeasonPoints)
               let guild = festival.GuildOf(row.Item.Id)
               select new GvgBattleGroupRankingGuild
               {
                   order = row.Place, guild_id = row.Item.Id, guild_name = festival.NameOf(row.Item.Id), guild_world_id = call.WorldId,
                   guild_icon_id = guild?.IconId ?? 1, is_guild_alive = guild is not null,
                   tour_point = row.Item.SeasonPoints, guild_class_type = (int)row.Item.League,
                   number_of_guild_members = guild is null ? 0 : call.Player.Headcount(guild),
                   guild_member_capacity = guild?.LevelRow.MaxMemberNumber ?? 0,
               },
        ];
    }

    public static GvgLeagueRankingResponse League(GvgLeagueRankingRequest request, Call call)
    {
        var festival = Festival.Of(call);
        var state = festival.State;
        // The filter compares class groups, so several leagues may share one table. Points and
        // Leagues are read by indexer, so each guild in the table needs an entry in both or the
        // request fails. The battle group id is 0 while the map is closed or when the guild is in
        // no group.
        var rows = festival.Table(league => (int)league.ToClassGroupType() == request.guild_class_group_type).Select(row =>
            new GvgLeagueRanking
            {
                order = row.Place, guild_id = row.GuildId, guild_name = festival.NameOf(row.GuildId), guild_world_id = call.WorldId,
                guild_class = (int)state.Leagues[row.GuildId], total_point = state.Points[row.GuildId],
                battle_group_id = festival.Hours.IsMapOpen ? festival.GroupOf(row.GuildId)?.Id ?? 0 : 0,
            });
        return new() { ranking = [.. rows] };
    }

    /// <summary>
    /// An id that matches no group, such as one kept from an earlier week, ends the request as
    /// outdated instead of returning null.
    /// </summary>
    static BattleGroup GroupOf(Festival festival, int id) =>
        festival.State.Groups.Find(group => group.Id == id) ?? throw Refusal.Outdated($"There is no battle group {id}.");
}
