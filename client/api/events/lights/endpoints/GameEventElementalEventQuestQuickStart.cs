/*
 * Sends a quest id alone and gets the battle's finished outcome in the same answer, so no room or
 * second request is involved. OnFinishResponse books the rewards, while challenge_count and
 * top_cleared_quest_id are left for the sender to apply.
 */
namespace Korvane.Network.Apis;

public sealed partial class GameEventElementalEventQuestQuickStartRequest
    : ApiRequest<GameEventElementalEventQuestQuickStartRequest, GameEventElementalEventQuestQuickStartResponse>
{
    public int quest_id;

    public override string GetPath => "/api/game_event/elemental_event/quest/quick_start";
}

public sealed partial class GameEventElementalEventQuestQuickStartResponse
    : ApiResponse<GameEventElementalEventQuestQuickStartRequest, GameEventElementalEventQuestQuickStartResponse>
{
    public MissionAchievedEntity[] achieved_missions = [];
    public GameEventBattleResult battle_result = new();
    public GameEventChallengeCount challenge_count = new();
    public HotdealHotdealProduct[] hotdeals = [];
    public int top_cleared_quest_id;
}
