/*
 * Fights one encore event quest with units picked by uuid. The reply carries the battle along with
 * its side effects, and OnFinishResponse hands the whole of it to EncoreEvent before applying
 * experience, rewards, hot deals and missions.
 */
namespace Korvane.Network.Apis;

public sealed partial class GameEventEncoreEventBattleRequest
    : ApiRequest<GameEventEncoreEventBattleRequest, GameEventEncoreEventBattleResponse>
{
    public int encore_event_id;
    public int quest_id;
    public int[] unit_uuids = [];

    public override string GetPath => "/api/game_event/encore_event/battle";
}

public sealed partial class GameEventEncoreEventBattleResponse
    : ApiResponse<GameEventEncoreEventBattleRequest, GameEventEncoreEventBattleResponse>
{
    public MissionAchievedEntity[] achieved_missions = [];
    public GameEventBattleResult battle_result = new();
    public HotdealHotdealProduct[] hotdeals = [];
    public int total_point;
    public ItemUpdatedItem[] total_point_rewards = [];
    public GameEventEncoreEventUnit[] units = [];
}
