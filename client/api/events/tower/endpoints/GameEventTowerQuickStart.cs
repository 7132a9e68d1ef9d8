/*
 * Fights a tower stage from its id alone. The response brings the result, challenge count, hot
 * deals and missions, which OnFinishResponse books; unlike the area event's, it has no total
 * points or cleared quests.
 */
namespace Korvane.Network.Apis;

public sealed partial class GameEventTowerQuickStartRequest : ApiRequest<GameEventTowerQuickStartRequest, GameEventTowerQuickStartResponse>
{
    public int stage_id;

    public override string GetPath => "/api/game_event/tower/quick_start";
}

public sealed partial class GameEventTowerQuickStartResponse
    : ApiResponse<GameEventTowerQuickStartRequest, GameEventTowerQuickStartResponse>
{
    public MissionAchievedEntity[] achieved_missions = [];
    public GameEventBattleResult battle_result = new();
    public GameEventChallengeCount challenge_count = new();
    public HotdealHotdealProduct[] hotdeals = [];
    public int raid_id;
    public int raid_mode;
    public int raid_type;
}
