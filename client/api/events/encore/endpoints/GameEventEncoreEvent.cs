/*
 * Loads the state of one encore event run. OnFinishResponse copies the reply into EncoreEvent,
 * where an empty resetable_at means there is no reset time.
 */
namespace Korvane.Network.Apis;

public sealed partial class GameEventEncoreEventRequest : ApiRequest<GameEventEncoreEventRequest, GameEventEncoreEventResponse>
{
    public int encore_event_id;

    public override string GetPath => "/api/game_event/encore_event/";
}

public sealed partial class GameEventEncoreEventResponse : ApiResponse<GameEventEncoreEventRequest, GameEventEncoreEventResponse>
{
    public int[] cleared_quest_ids = [];
    public float costume_attack_bonus;
    public int difficulty;
    public string resetable_at = "";
    public int total_point;
}
