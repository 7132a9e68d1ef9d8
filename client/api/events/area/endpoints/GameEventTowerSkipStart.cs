/*
 * Skips a tower stage and returns what was earned, along with the event's identity and its tries.
 */
namespace Korvane.Network.Apis;

public sealed partial class GameEventTowerSkipStartRequest : ApiRequest<GameEventTowerSkipStartRequest, GameEventTowerSkipStartResponse>
{
    /// <summary>
    /// A plain number here, whereas the answer's field of the same name is a record holding the
    /// remaining count.
    /// </summary>
    public int challenge_count;
    public int stage_id;

    public override string GetPath => "/api/game_event/tower/skip_start";
}

public sealed partial class GameEventTowerSkipStartResponse : ApiResponse<GameEventTowerSkipStartRequest, GameEventTowerSkipStartResponse>
{
    public MissionAchievedEntity[] achieved_missions = [];
    public GameEventChallengeCount challenge_count = new();
    public HotdealHotdealProduct[] hotdeals = [];
    /// <summary>
    /// Together with raid_mode and raid_type, tells GameEventEntity which event to update.
    /// </summary>
    public int raid_id;
    public int raid_mode;
    public int raid_type;
    public GameEventSkipResult skip_result = new();
}
