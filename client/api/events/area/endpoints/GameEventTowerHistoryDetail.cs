/*
 * Fetches one past tower battle by its history_id and returns the members and the stage, where the
 * area event's counterpart returns a quest.
 */
namespace Korvane.Network.Apis;

public sealed partial class GameEventTowerHistoryDetailRequest
    : ApiRequest<GameEventTowerHistoryDetailRequest, GameEventTowerHistoryDetailResponse>
{
    public int history_id;

    public override string GetPath => "/api/game_event/tower/history/detail";
}

public sealed partial class GameEventTowerHistoryDetailResponse
    : ApiResponse<GameEventTowerHistoryDetailRequest, GameEventTowerHistoryDetailResponse>
{
    public int history_id;
    public GameEventHistoryRoomMember[] members = [];
    public int stage_id;
}
