/*
 * Holds the player's overall and best character places as pairs of current and previous, so that a
 * result can show the change. Index and ranking answers set both halves of a pair to the same
 * place, while battle answers shift the current place into the previous one. Because a later index
 * answer would wipe out that difference, SnapshotRanking can copy the previous places into
 * RankingHolder, which the GetPrev methods read while its IsFromGameEventTop is set.
 */
namespace Korvane.Network.Entities;

// The player's places in a ranking event. After a battle each pair holds before and after, otherwise twice the same.
public sealed partial class GameEventEntity
{
    public GameEventRankingEventMyRanking? OverallMyRanking { get; set; }
    public GameEventRankingEventMyRanking? PrevOverallMyRanking { get; set; }
    public GameEventRankingEventMyRanking? BestCharacterMyRanking { get; set; }
    public GameEventRankingEventMyRanking? PrevBestCharacterMyRanking { get; set; }
    public bool IsDirtyMyRanking { get; set; }
    public GameEventRankingHolder RankingHolder { get; } = new();

    /// <summary>
    /// While the flag is set this returns the holder's place even if that is null; it does not fall
    /// back to the entity's own.
    /// </summary>
    public GameEventRankingEventMyRanking? GetPrevOverallMyRanking() =>
        RankingHolder.IsFromGameEventTop ? RankingHolder.PrevOverallMyRanking : PrevOverallMyRanking;

    public GameEventRankingEventMyRanking? GetPrevBestCharacterMyRanking() =>
        RankingHolder.IsFromGameEventTop ? RankingHolder.PrevBestCharacterMyRanking : PrevBestCharacterMyRanking;

    /// <summary>
    /// Has to run after the battle answer and before the next index or ranking answer, which
    /// overwrites the previous places.
    /// </summary>
    public void SnapshotRanking() => RankingHolder.Setup(PrevOverallMyRanking, PrevBestCharacterMyRanking);

    public void UpdateMyRankings(GameEventRankingEventIndexResponse response)
    {
        PrevOverallMyRanking = OverallMyRanking = WithStatus(response.my_overall_ranking, response.overall_ranking_status);
        BestCharacterMyRanking = WithStatus(response.my_best_character_ranking, response.best_character_ranking_status);
        PrevBestCharacterMyRanking = BestCharacterMyRanking;
    }

    public void UpdateOverallMyRanking(GameEventRankingEventOverallRankingResponse response) =>
        PrevOverallMyRanking = OverallMyRanking = WithStatus(response.my_ranking, response.status);

    public void UpdateBestCharacterMyRanking(GameEventRankingEventBestCharacterRankingResponse response) =>
        PrevBestCharacterMyRanking = BestCharacterMyRanking = WithStatus(response.my_ranking, response.status);

    public void UpdateRankingFromBattleResponse(GameEventQuestQuickStartResponse response)
    {
        // The places move on even when Find returns no event for the present chance.
        MoveOn(response.my_overall_ranking, response.my_best_character_ranking);
        Find(response)?.UpdatePresentChance(response.present_chance);
    }

    public void UpdateRankingFromBattleResponse(GameEventRoomStartResponse response)
    {
        MoveOn(response.my_overall_ranking, response.my_best_character_ranking);
        Find(response)?.UpdatePresentChance(response.present_chance);
    }

    /// <summary>A guest is told of no Fair Wind: the index has it, for which the panel asks now.</summary>
    public void UpdateRankingFromBattleResponse(GameEventRoomMemberBattleResponse response) =>
        MoveOn(response.my_overall_ranking, response.my_best_character_ranking);

    /// <summary>
    /// Writes the status into the answer's own object and returns that same object, so the ranking
    /// must not be null.
    /// </summary>
    static GameEventRankingEventMyRanking WithStatus(GameEventRankingEventMyRanking ranking, int status)
    {
        ranking.RankingStatus = (RankingStatus)status;
        return ranking;
    }

    /// <summary>
    /// The right side is read before either property is written. With 120 held and 95 arriving,
    /// previous becomes 120 and current 95.
    /// </summary>
    void MoveOn(GameEventRankingEventMyRanking overall, GameEventRankingEventMyRanking bestCharacter)
    {
        (PrevOverallMyRanking, OverallMyRanking) = (OverallMyRanking, overall);
        (PrevBestCharacterMyRanking, BestCharacterMyRanking) = (BestCharacterMyRanking, bestCharacter);
        IsDirtyMyRanking = true;
    }
}
