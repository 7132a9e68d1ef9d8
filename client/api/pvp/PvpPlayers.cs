/*
 * Gives typed views of the plain PvP ladder's raw records, parsing times and casting numbers to
 * enums on each read.
 */
namespace Korvane.Network.Apis;

public partial class PvpPvpPlayer
{
    public DateTimeOffset LastSyncAt => ServerDateTime.ParseOrDefault(last_sync_at);
    public PvpRankingType RankingType => (PvpRankingType)ranking_type;
}

public partial class PvpRankingPlayer : IPvpRankingPlayer
{
    public string PlayerName => name;
    public int EmblemId => emblem_id;
    public long TotalPower => deck_total_battle_point;
    public int Rank => rank;
    public bool IsNpc => is_npc;
    public bool IsJoinedGuild => is_join_guild;
    public string GuildName => guild_name;
    public int Ranking => ranking;
    public GameMode GameMode => GameMode.pvp_defense;
}

public partial class PvpRankingChange
{
    public PvpRankingType BeforeRankingType => (PvpRankingType)before_attacker_ranking_type;
    public PvpRankingType AfterRankingType => (PvpRankingType)after_attacker_ranking_type;

    /// <summary>
    /// A changed type counts by itself. With equal types the position matters only when both are
    /// ranked: ranked 120 to ranked 95 is a change, but differing numbers within another type are
    /// not.
    /// </summary>
    public bool IsChangeRanking =>
        BeforeRankingType != AfterRankingType
            || (AfterRankingType == PvpRankingType.ranked && after_attacker_ranking != before_attacker_ranking);
}
