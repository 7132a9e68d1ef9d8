/*
 * Fetches one past raid boss battle by room and returns its members and quest.
 */
namespace Korvane.Network.Apis;

public sealed partial class GameEventRaidBossHistoryDetailRequest
    : ApiRequest<GameEventRaidBossHistoryDetailRequest, GameEventRaidBossHistoryDetailResponse>
{
    public long room_id;
    /// <summary>
    /// Sent with room_id, where area and tower histories use a single history_id.
    /// </summary>
    public int room_key;

    public override string GetPath => "/api/game_event/raid_boss/history/detail";
}

public sealed partial class GameEventRaidBossHistoryDetailResponse
    : ApiResponse<GameEventRaidBossHistoryDetailRequest, GameEventRaidBossHistoryDetailResponse>
{
    public GameEventHistoryRoomMember[] members = [];
    public int quest_id;
}
