/*
 * Fetches a guild ranking of the given type: the list, whose rows can draw emblems through IGuild,
 * and the entries for the own guild and player.
 */
namespace Korvane.Network.Apis;

public sealed partial class GuildRankingRequest : ApiRequest<GuildRankingRequest, GuildRankingResponse>
{
    public int ranking_type;

    public override string GetPath => "/api/guild/ranking";
}

public sealed partial class GuildRankingResponse : ApiResponse<GuildRankingRequest, GuildRankingResponse>
{
    public GuildRankingGuild guild = new();
    public bool is_guild_member;
    public GuildRankingPersonalGuildRanking personal_ranking = new();
    public GuildRankingGuildRanking[] ranking_list = [];
}
