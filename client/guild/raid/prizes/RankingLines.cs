/*
 * Turns four kinds of ranking record into the one RankingLine that lists draw, with place, name,
 * grouped score and a note. The Entity records compare ids to learn whether they are the viewer's
 * own, while the Info records stand for the viewer's own side and set IsMine outright.
 */
namespace Korvane.Town.Guild.GuildRaid;

/// <summary>The records of the Big Catch's rankings as lines of a list.</summary>
static class RankingLines
{
    public static RankingLine ToLine(this GuildRaidGuildRankingEntity guild) => new(guild.ranking, guild.guild_name, $"{guild.score:N0}")
    {
        Guild = guild,
        Note = LocalizationText.Format("catch.ranking.guild", guild.guild_id, guild.guild_rank),
        IsMine = guild.guild_id == GuildUtility.MyGuild.Guild.guild_id,
    };

    public static RankingLine ToLine(this GuildRaidPlayerRankingEntity one) => new(one.ranking, one.player_name, $"{one.score:N0}")
    {
        Player = one,
        Note = LocalizationText.Format("catch.ranking.player", one.player_rank, RichText.Escape(one.guild_name)),
        IsMine = Myself.Is(one.player_id, one.world_id),
    };

    /// <summary>
    /// The entity made here carries only the two icon ids for the crest; its guild_id is left
    /// unset, so it cannot serve for a detail request.
    /// </summary>
    public static RankingLine ToLine(this GuildRaidGuildRankingInfo own) => new(own.ranking, own.guild_name, $"{own.score:N0}")
    {
        Guild = new GuildRaidGuildRankingEntity
        {
            guild_icon_id = own.guild_icon_id, guild_icon_background_id = own.guild_icon_background_id,
        },
        Note = RichText.Escape(own.guild_admin_name),
        IsMine = true,
    };

    public static RankingLine ToLine(this GuildRaidPlayerRankingInfo own) =>
        new(own.ranking, own.player_name, $"{own.score:N0}") { Note = RichText.Escape(own.guild_name), IsMine = true };
}
