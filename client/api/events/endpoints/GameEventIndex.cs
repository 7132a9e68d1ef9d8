/*
 * Loads the overview of raids without any parameters. The reply gives the raid list, the
 * prohibited period and the regular raid level.
 */
namespace Korvane.Network.Apis;

public sealed partial class GameEventIndexRequest : ApiRequest<GameEventIndexRequest, GameEventIndexResponse>
{
    public override string GetPath => "/api/game_event/index";
}

public sealed partial class GameEventIndexResponse : ApiResponse<GameEventIndexRequest, GameEventIndexResponse>
{
    public GameEventProhibitedPeriod prohibited_period = new();
    public GameEventRaidInfo[] raid_info_list = [];
    public int regular_raid_level;
}
