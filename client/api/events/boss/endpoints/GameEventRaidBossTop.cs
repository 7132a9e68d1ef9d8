/*
 * Loads the entry screen data for one raid boss. The reply mixes the cooperative standing with the
 * single-player one; damage totals are long while points and ranks are int, so keep that width
 * when copying damage elsewhere.
 */
namespace Korvane.Network.Apis;

public sealed partial class GameEventRaidBossTopRequest : ApiRequest<GameEventRaidBossTopRequest, GameEventRaidBossTopResponse>
{
    public int raid_boss_id;

    public override string GetPath => "/api/game_event/raid_boss/top";
}

public sealed partial class GameEventRaidBossTopResponse : ApiResponse<GameEventRaidBossTopRequest, GameEventRaidBossTopResponse>
{
    public GameEventChallengeCount challenge_count = new();
    public int coop_point;
    public int coop_rank;
    public bool is_relievable;
    public long max_damage;
    public int raid_point;
    public int recruiting_room_count;
    public int single_damage_rank;
    public int single_damage_reward_received_borderline;
    public long single_max_damage;
}
