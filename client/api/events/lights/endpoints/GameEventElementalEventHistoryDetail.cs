/*
 * Asks by history_id for one past elemental battle and answers with its members and quest; members
 * starts empty, so a reader finds no one rather than null.
 */
namespace Korvane.Network.Apis;

public sealed partial class GameEventElementalEventHistoryDetailRequest
    : ApiRequest<GameEventElementalEventHistoryDetailRequest, GameEventElementalEventHistoryDetailResponse>
{
    public int history_id;

    public override string GetPath => "/api/game_event/elemental_event/history/detail";
}

public sealed partial class GameEventElementalEventHistoryDetailResponse
    : ApiResponse<GameEventElementalEventHistoryDetailRequest, GameEventElementalEventHistoryDetailResponse>
{
    public int history_id;
    public GameEventHistoryRoomMember[] members = [];
    public int quest_id;
}
