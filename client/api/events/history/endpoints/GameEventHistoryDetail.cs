/*
 * Asks by room_id for one past battle and answers with its members and quest; members starts as an
 * empty array, not null.
 */
namespace Korvane.Network.Apis;

public sealed partial class GameEventHistoryDetailRequest : ApiRequest<GameEventHistoryDetailRequest, GameEventHistoryDetailResponse>
{
    public int room_id;

    public override string GetPath => "/api/game_event/history/detail";
}

public sealed partial class GameEventHistoryDetailResponse : ApiResponse<GameEventHistoryDetailRequest, GameEventHistoryDetailResponse>
{
    public GameEventHistoryRoomMember[] members = [];
    public int quest_id;
}
