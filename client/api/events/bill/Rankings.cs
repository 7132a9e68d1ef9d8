/*
 * Gives the two families of ranking records, those of ranking events and those of other rankings,
 * common interfaces, so that code can read either without knowing which it holds. The properties
 * only forward the raw fields.
 */
namespace Korvane.Network.Apis;

/// <summary>A ranked player. The profile's Rank is the place in the ranking; the level is PlayerRank.</summary>
public interface IRankingEntity : IOtherPlayerProfile
{
    int PlayerRank { get; }
    long Score { get; }
}

/// <summary>The score at a place where the rewards change.</summary>
public interface IRankingForReward
{
    int Rank { get; }
    long Score { get; }
}

/// <summary>A block of consecutive places.</summary>
public interface IRankingGroup
{
    IRankingEntity[] Entities { get; }
}

public partial class GameEventRankingEventRankingEntity : IRankingEntity
{
    public string PlayerName => player_name;
    public int EmblemId => emblem_id;
    public int Rank => rank;
    /// <summary>
    /// Kept apart from Rank: a level 80 player in third place has Rank 3 and PlayerRank 80.
    /// </summary>
    public int PlayerRank => player_rank;
    public long Score => score;
}

public partial class GameEventRankingRankingEntity : IRankingEntity
{
    public string PlayerName => player_name;
    public int EmblemId => emblem_id;
    public int Rank => rank;
    public int PlayerRank => player_rank;
    public long Score => score;
}

public partial class GameEventRankingEventRankingForReward : IRankingForReward
{
    public int Rank => rank;
    public long Score => score;
}

public partial class GameEventRankingRankingForReward : IRankingForReward
{
    public int Rank => rank;
    public long Score => score;
}

public partial class GameEventRankingEventRankingGroup : IRankingGroup
{
    /// <summary>
    /// The same array seen through its interface, not a copy. Storing another kind of entity in it
    /// would throw at run time.
    /// </summary>
    public IRankingEntity[] Entities => ranking_entities;
}

public partial class GameEventRankingRankingGroup : IRankingGroup
{
    public IRankingEntity[] Entities => ranking_entities;
}

public partial class GameEventRankingEventMyRanking
{
    /// <summary>
    /// Not derived from the raw fields; it keeps its default until someone sets it.
    /// </summary>
    public RankingStatus RankingStatus { get; set; }
}
