/*
 * Buys back cup challenges, sending the quantity wanted along with the item cost and the current
 * holding.
 */
namespace Korvane.Network.Apis;

public sealed partial class PvpExChallengeCountRecoverRequest
    : ApiRequest<PvpExChallengeCountRecoverRequest, PvpExChallengeCountRecoverResponse>
{
    public ItemEntity consume_item_info = new();
    public ItemEntity current_item_info = new();
    public int recover_quantity;

    public override string GetPath => "/api/pvp_ex/challenge_count/recover";
}

public sealed partial class PvpExChallengeCountRecoverResponse
    : ApiResponse<PvpExChallengeCountRecoverRequest, PvpExChallengeCountRecoverResponse>
{
    public MissionAchievedEntity[] achieved_missions = [];
    /// <summary>
    /// The full challenge state comes back and goes to UpdateChallenge, so nothing is added up
    /// locally from recover_quantity.
    /// </summary>
    public PvpExChallenge pvp_ex_challenge = new();
    public ItemUpdatedItem[] updated_items = [];
}
