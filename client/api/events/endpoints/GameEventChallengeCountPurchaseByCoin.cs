/*
 * Buys extra raid challenges with coins. The raid is named by id, mode and type together, and the
 * reply adds the count bought by coin to what the shared purchase base already carries.
 */
namespace Korvane.Network.Apis;

public sealed partial class GameEventChallengeCountPurchaseByCoinRequest
    : ApiRequest<GameEventChallengeCountPurchaseByCoinRequest, GameEventChallengeCountPurchaseByCoinResponse>
{
    public int quantity;
    public int raid_id;
    public int raid_mode;
    public int raid_type;

    public override string GetPath => "/api/game_event/challenge_count/purchase_by_coin";
}

public sealed partial class GameEventChallengeCountPurchaseByCoinResponse
    : GameEventChallengeCountPurchaseResponse<GameEventChallengeCountPurchaseByCoinRequest, GameEventChallengeCountPurchaseByCoinResponse>
{
    public int purchased_challenge_count_by_coin;
}
