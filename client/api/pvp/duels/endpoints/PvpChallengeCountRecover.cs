/*
 * Requests the recovery of challenge attempts and gets back the new counts, changed items and
 * achieved missions. The recover_quantity field stays at zero until the caller sets it.
 */
namespace Korvane.Network.Apis;

public sealed partial class PvpChallengeCountRecoverRequest : ApiRequest<PvpChallengeCountRecoverRequest, PvpChallengeCountRecoverResponse>
{
    public int recover_quantity;

    public override string GetPath => "/api/pvp/challenge_count/recover";
}

public sealed partial class PvpChallengeCountRecoverResponse
    : ApiResponse<PvpChallengeCountRecoverRequest, PvpChallengeCountRecoverResponse>
{
    public MissionAchievedEntity[] achieved_missions = [];
    public PvpOverview pvp_challenge = new();
    public ItemUpdatedItem[] updated_items = [];
}
