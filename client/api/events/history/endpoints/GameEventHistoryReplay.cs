/*
 * Asks by room_id for the replay of one past battle; the answer builds on GameEventReplayResponse
 * and declares no fields here.
 */
namespace Korvane.Network.Apis;

public sealed partial class GameEventHistoryReplayRequest : ApiRequest<GameEventHistoryReplayRequest, GameEventHistoryReplayResponse>
{
    public int room_id;

    public override string GetPath => "/api/game_event/history/replay";
}

public sealed partial class GameEventHistoryReplayResponse
    : GameEventReplayResponse<GameEventHistoryReplayRequest, GameEventHistoryReplayResponse>;
