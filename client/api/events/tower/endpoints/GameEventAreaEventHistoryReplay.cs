/*
 * Fetches a past area-event battle by its history id for replay. The response brings a battle log
 * and a battle resource, with no rewards or challenge count to book.
 */
namespace Korvane.Network.Apis;

public sealed partial class GameEventAreaEventHistoryReplayRequest
    : ApiRequest<GameEventAreaEventHistoryReplayRequest, GameEventAreaEventHistoryReplayResponse>
{
    public int history_id;

    public override string GetPath => "/api/game_event/area_event/history/replay";
}

public sealed partial class GameEventAreaEventHistoryReplayResponse
    : ApiResponse<GameEventAreaEventHistoryReplayRequest, GameEventAreaEventHistoryReplayResponse>
{
    public BattleBattleResult battle_log = new();
    public BattleBattleResource battle_resource = new();
}
