/*
 * Resets an encore event run. The reply adds no fields; run state such as cleared quests and
 * points arrives with GameEventEncoreEventResponse instead.
 */
namespace Korvane.Network.Apis;

public sealed partial class GameEventEncoreEventResetRequest
    : ApiRequest<GameEventEncoreEventResetRequest, GameEventEncoreEventResetResponse>
{
    public int encore_event_id;

    public override string GetPath => "/api/game_event/encore_event/reset";
}

public sealed partial class GameEventEncoreEventResetResponse
    : ApiResponse<GameEventEncoreEventResetRequest, GameEventEncoreEventResetResponse>;
