namespace Korvane.Network.Apis;

public sealed partial class GameEventGuildEventStartRequest : ApiRequest<GameEventGuildEventStartRequest, GameEventGuildEventStartResponse>
{
    public int room_id;

    public override string GetPath => "/api/game_event/guild_event/start";
}

public sealed partial class GameEventGuildEventStartResponse
    : ApiResponse<GameEventGuildEventStartRequest, GameEventGuildEventStartResponse>
{
    public MissionAchievedEntity[] achieved_missions = [];
    public GameEventBattleResult battle_result = new();
    public GameEventChallengeCount challenge_count = new();
    public int damage_rate;
    public int event_point;
    public HotdealHotdealProduct[] hotdeals = [];
    public int hp_max_rate;
    public int raid_id;
    public int raid_mode;
    public int raid_type;
}
