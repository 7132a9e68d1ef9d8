/*
 * Fetches the past battles against one raid boss, chosen by raid_boss_id.
 */
namespace Korvane.Network.Apis;

public sealed partial class GameEventRaidBossHistoryListRequest
    : ApiRequest<GameEventRaidBossHistoryListRequest, GameEventRaidBossHistoryListResponse>
{
    public int raid_boss_id;

    public override string GetPath => "/api/game_event/raid_boss/history/list";
}

public sealed partial class GameEventRaidBossHistoryListResponse
    : ApiResponse<GameEventRaidBossHistoryListRequest, GameEventRaidBossHistoryListResponse>
{
    /// <summary>
    /// Starts empty, so no history reads as zero entries.
    /// </summary>
    public GameEventRaidBossHistory[] histories = [];
}
