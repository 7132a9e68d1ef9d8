/*
 * Fetches the player's state in one tower: tries, cleared stages and the prohibited period.
 */
namespace Korvane.Network.Apis;

public sealed partial class GameEventTowerRequest : ApiRequest<GameEventTowerRequest, GameEventTowerResponse>
{
    public int tower_id;

    public override string GetPath => "/api/game_event/tower/";
}

public sealed partial class GameEventTowerResponse : ApiResponse<GameEventTowerRequest, GameEventTowerResponse>
{
    public GameEventChallengeCount challenge_count = new();
    public int[] cleared_stage_ids = [];
    /// <summary>
    /// Starts as an empty record, so it can be read before being filled.
    /// </summary>
    public GameEventProhibitedPeriod prohibited_period = new();
}
