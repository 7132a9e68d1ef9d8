namespace Korvane.Network.Entities;

/// <summary>Keeps the places from before a battle through later index answers, until the result has been shown.</summary>
public sealed class GameEventRankingHolder
{
    public bool IsFromGameEventTop { get; private set; }
    public GameEventRankingEventMyRanking? PrevOverallMyRanking { get; private set; }
    public GameEventRankingEventMyRanking? PrevBestCharacterMyRanking { get; private set; }

    public void Setup(GameEventRankingEventMyRanking? prevOverall, GameEventRankingEventMyRanking? prevBestCharacter) =>
        (PrevOverallMyRanking, PrevBestCharacterMyRanking) = (prevOverall, prevBestCharacter);

    public void SetOnFromEventTop() => IsFromGameEventTop = true;

    public void Clear() => (IsFromGameEventTop, PrevOverallMyRanking, PrevBestCharacterMyRanking) = (false, null, null);
}
