/*
 * Lets guild and player rows of a raid ranking share one way to read their place.
 */
namespace Korvane.Network.Apis;

/// <summary>
/// What else a row shows comes from IGuild or IOtherPlayerProfile.
/// </summary>
public interface IGuildRaidRanking
{
    int Ranking { get; }
}

public partial class GuildRaidGuildRankingEntity : IGuildRaidRanking, IGuild
{
    public int Ranking => ranking;
    public long GuildId => guild_id;
    public int IconId => guild_icon_id;
    public int IconBackGroundId => guild_icon_background_id;
}

public partial class GuildRaidPlayerRankingEntity : IGuildRaidRanking, IOtherPlayerProfile
{
    public int Ranking => ranking;
    public string PlayerName => player_name;
    public int Rank => player_rank;
}
