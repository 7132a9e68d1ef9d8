/*
 * Buys extra raid challenges with an item, which is named by type and id together. The raid is
 * given by id, mode and type as in the coin purchase, and the shared base supplies the whole
 * reply.
 */
namespace Korvane.Network.Apis;

public sealed partial class GameEventChallengeCountPurchaseByItemRequest
    : ApiRequest<GameEventChallengeCountPurchaseByItemRequest, GameEventChallengeCountPurchaseByItemResponse>
{
    public int item_id;
    public int item_type;
    public int quantity;
    public int raid_id;
    public int raid_mode;
    public int raid_type;

    public override string GetPath => "/api/game_event/challenge_count/purchase_by_item";
}

public sealed partial class GameEventChallengeCountPurchaseByItemResponse
    : GameEventChallengeCountPurchaseResponse<GameEventChallengeCountPurchaseByItemRequest, GameEventChallengeCountPurchaseByItemResponse>;
