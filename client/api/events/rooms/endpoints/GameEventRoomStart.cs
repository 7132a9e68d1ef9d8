/*
 * Starts a room's battle by its id. To the shared battle response it adds two rankings, the
 * character rank conditions and a present chance, which the member's response does not declare.
 */
namespace Korvane.Network.Apis;

public sealed partial class GameEventRoomStartRequest : ApiRequest<GameEventRoomStartRequest, GameEventRoomStartResponse>
{
    public int room_id;

    public override string GetPath => "/api/game_event/room/start";
}

public sealed partial class GameEventRoomStartResponse : GameEventBattleResponse<GameEventRoomStartRequest, GameEventRoomStartResponse>
{
    public CharacterCharacterRankUnitCondition[] character_rank_unit_conditions = [];
    public GameEventRankingEventMyRanking my_best_character_ranking = new();
    public GameEventRankingEventMyRanking my_overall_ranking = new();
    public GameEventPresentChance present_chance = new();
}
