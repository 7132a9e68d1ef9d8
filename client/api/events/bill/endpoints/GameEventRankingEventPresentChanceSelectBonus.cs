/*
 * Chooses a present bonus in a ranking event and names the item to pay with; the answer returns
 * the present chance and the changed items.
 */
namespace Korvane.Network.Apis;

public sealed partial class GameEventRankingEventPresentChanceSelectBonusRequest
    : ApiRequest<GameEventRankingEventPresentChanceSelectBonusRequest, GameEventRankingEventPresentChanceSelectBonusResponse>
{
    public ItemEntity payment_item = new();
    public int present_bonus_id;
    public int ranking_event_id;

    public override string GetPath => "/api/game_event/ranking_event/present_chance/select_bonus";
}

public sealed partial class GameEventRankingEventPresentChanceSelectBonusResponse
    : ApiResponse<GameEventRankingEventPresentChanceSelectBonusRequest, GameEventRankingEventPresentChanceSelectBonusResponse>
{
    public GameEventPresentChance present_chance = new();
    /// <summary>
    /// Booked into the item entities when the answer finishes.
    /// </summary>
    public ItemUpdatedItem[] updated_items = [];
}
