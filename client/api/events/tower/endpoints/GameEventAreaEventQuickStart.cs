/*
 * Fights an area-event quest from its id alone. The response brings the battle result, cleared
 * quests, and total points with their rewards. Its OnFinishResponse updates the event entity and
 * books experience, items, hot deals and missions, so callers should not apply them again.
 */
namespace Korvane.Network.Apis;

public sealed partial class GameEventAreaEventQuickStartRequest
    : ApiRequest<GameEventAreaEventQuickStartRequest, GameEventAreaEventQuickStartResponse>
{
    public int quest_id;

    public override string GetPath => "/api/game_event/area_event/quick_start";
}

public sealed partial class GameEventAreaEventQuickStartResponse
    : ApiResponse<GameEventAreaEventQuickStartRequest, GameEventAreaEventQuickStartResponse>
{
    public MissionAchievedEntity[] achieved_missions = [];
    public GameEventBattleResult battle_result = new();
    public GameEventChallengeCount challenge_count = new();
    public int[] cleared_quest_ids = [];
    public HotdealHotdealProduct[] hotdeals = [];
    public int raid_id;
    public int raid_mode;
    public int raid_type;
    public int total_point;
    public ItemUpdatedItem[] total_point_rewards = [];
}
