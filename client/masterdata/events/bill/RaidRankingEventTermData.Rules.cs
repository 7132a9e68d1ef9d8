namespace MasterData;

public sealed partial class RaidRankingEventTermData : IRankingEventExternalLink, IGameEventChallengeCountAddable
{
    /// <summary>
    /// Both ends count, whereas FindTermFromNow leaves the end out.
    /// </summary>
    public bool IsWithin(DateTimeOffset date) => StartAt <= date && date <= EndAt;
}
