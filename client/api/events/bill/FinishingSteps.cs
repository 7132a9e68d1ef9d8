/*
 * Passes finished ranking event answers to GameEventEntity, one update method per kind of ranking,
 * and does nothing if that entity is absent.
 */
namespace Korvane.Network.Apis;

public partial class GameEventRankingEventIndexResponse
{
    public override void OnFinishResponse() => EntityRepository.Get<GameEventEntity>()?.UpdateMyRankings(this);
}

public partial class GameEventRankingEventOverallRankingResponse
{
    public override void OnFinishResponse() => EntityRepository.Get<GameEventEntity>()?.UpdateOverallMyRanking(this);
}

public partial class GameEventRankingEventBestCharacterRankingResponse
{
    public override void OnFinishResponse() => EntityRepository.Get<GameEventEntity>()?.UpdateBestCharacterMyRanking(this);
}

public partial class GameEventRankingEventPresentChanceSelectBonusResponse
{
    /// <summary>
    /// Books only the items; the present_chance in the same answer is not passed on here.
    /// </summary>
    public override void OnFinishResponse() => updated_items.ToItemsUpdateEntity();
}
