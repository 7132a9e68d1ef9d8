namespace Korvane.Network.Apis;

public interface IPvpPlayerProfile : IOtherPlayerProfile
{
    bool IsJoinedGuild { get; }
    string GuildName { get; }
}

/// <summary>An opponent, or a row of either ladder's ranking.</summary>
public interface IPvpRankingPlayer : IPvpPlayerProfile
{
    int Ranking { get; }
    GameMode GameMode { get; }
}

/// <summary>A past fight on either ladder; the profile is the opponent's.</summary>
public interface IPvpBattleHistory : IPvpPlayerProfile
{
    int BattleDetailsId { get; }
    DateTimeOffset BattleStartedAt { get; }
    bool IsBattleAttack { get; }
    bool IsWin { get; }
    int ChangeRanking { get; }
    GameMode GameMode { get; }
}

/// <summary>A fight on either ladder. What may be null comes with the plain one alone.</summary>
public interface IPvpBattleResponse
{
    BattleBattleResult BattleResult { get; }
    PvpRankingChange? RankingChange { get; }
    PvpOverview? ChallengeOverview { get; }
    PvpRankingPlayer[]? OpponentPlayers { get; }
    ItemUpdatedItem[] UpdatedItems { get; }
}
