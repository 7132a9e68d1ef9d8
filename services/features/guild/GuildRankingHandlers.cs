/*
 * Builds the guild ranking from the player's own list of guilds and picks out the line of the
 * guild they belong to. The order is worked out afresh on each call from the members' Presence,
 * and the player's own summary is copied from the finished lines, so the two agree.
 */
namespace Korvane.Services;

static class GuildRankingHandlers
{
    public static GuildRankingResponse Ranking(GuildRankingRequest request, Call call)
    {
        var type = (GuildRankingType)request.ranking_type;
        if (!Enum.IsDefined(type))
            throw Refusal.Impossible($"There is no ranking {request.ranking_type}.");
        // For guild_level the level decides and Presence breaks ties; for other types the first
        // part is 0 throughout, so Presence alone decides. Level 4 with 2000 thus ranks below
        // level 5 with 900 in the former and above it in the latter. Equal guilds still get
        // different ranks, in list order. The sum is taken as long, so large guilds do not
        // overflow int.
        GuildRankingGuildRanking[] lines = [.. call.Player.Guilds
            .Select(guild => (Guild: guild, Presence: call.MembersOf(guild).Sum(member => (long)member.Presence)))
            .OrderByDescending(entry => (type == GuildRankingType.guild_level ? entry.Guild.Level : 0, entry.Presence))
            .Select((entry, index) => new GuildRankingGuildRanking
            {
                rank = index + 1,
                guild_id = entry.Guild.Id,
                guild_name = entry.Guild.Name.In(call.Player.Language),
                guild_level = entry.Guild.Level,
                guild_icon_id = entry.Guild.IconId,
                guild_icon_background_id = entry.Guild.BackgroundId,
                current_member_number = call.Player.Headcount(entry.Guild),
                invite_message = entry.Guild.Motto.In(call.Player.Language),
                total_battle_point = entry.Presence,
            })];
        // Without a guild no line matches, and is_guild_member stays false.
        if (Array.Find(lines, line => line.guild_id == call.Player.GuildId) is not { } own)
            return new() { ranking_list = lines };
        return new()
        {
            ranking_list = lines,
            is_guild_member = true,
            personal_ranking =
                new() { ranked_in = true, rank = own.rank, guild_level = own.guild_level, total_battle_point = own.total_battle_point },
            guild = new()
            {
                guild_id = own.guild_id,
                guild_name = own.guild_name,
                guild_level = own.guild_level,
                guild_icon_id = own.guild_icon_id,
                guild_icon_background_id = own.guild_icon_background_id,
                current_member_number = own.current_member_number,
            },
        };
    }
}
