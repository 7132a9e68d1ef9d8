/*
 * Fetches one past area event battle by its history_id and returns the quest fought and the
 * members who took part.
 */
namespace Korvane.Network.Apis;

public sealed partial class GameEventAreaEventHistoryDetailRequest
    : ApiRequest<GameEventAreaEventHistoryDetailRequest, GameEventAreaEventHistoryDetailResponse>
{
    public int history_id;

    public override string GetPath => "/api/game_event/area_event/history/detail";
}

public sealed partial class GameEventAreaEventHistoryDetailResponse
    : ApiResponse<GameEventAreaEventHistoryDetailRequest, GameEventAreaEventHistoryDetailResponse>
{
    public int history_id;
    /// <summary>
    /// Starts empty, not null, so a new answer can be looped over.
    /// </summary>
    public GameEventHistoryRoomMember[] members = [];
    public int quest_id;
}
