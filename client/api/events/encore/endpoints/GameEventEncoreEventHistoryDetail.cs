/*
 * Opens one past encore event battle by its history id. The reply repeats that id and lists the
 * members with their decks; the battle itself comes from the replay call.
 */
namespace Korvane.Network.Apis;

public sealed partial class GameEventEncoreEventHistoryDetailRequest
    : ApiRequest<GameEventEncoreEventHistoryDetailRequest, GameEventEncoreEventHistoryDetailResponse>
{
    public int history_id;

    public override string GetPath => "/api/game_event/encore_event/history/detail";
}

public sealed partial class GameEventEncoreEventHistoryDetailResponse
    : ApiResponse<GameEventEncoreEventHistoryDetailRequest, GameEventEncoreEventHistoryDetailResponse>
{
    public int history_id;
    public GameEventEncoreEventHistoryRoomMember[] members = [];
}
