/*
 * Asks for the past battles of one raid, picked by id, mode and type together; histories stays
 * empty unless the answer fills it.
 */
namespace Korvane.Network.Apis;

public sealed partial class GameEventHistoryListRequest : ApiRequest<GameEventHistoryListRequest, GameEventHistoryListResponse>
{
    public int raid_id;
    public int raid_mode;
    public int raid_type;

    public override string GetPath => "/api/game_event/history/list";
}

public sealed partial class GameEventHistoryListResponse : ApiResponse<GameEventHistoryListRequest, GameEventHistoryListResponse>
{
    public GameEventHistory[] histories = [];
}
