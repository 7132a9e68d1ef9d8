/*
 * Fetches a member's battle result by room id. To the shared battle response it adds a status, two
 * rankings and the character rank conditions, which Book passes on to the entities.
 */
namespace Korvane.Network.Apis;

public sealed partial class GameEventRoomMemberBattleRequest
    : ApiRequest<GameEventRoomMemberBattleRequest, GameEventRoomMemberBattleResponse>
{
    public int room_id;

    public override string GetPath => "/api/game_event/room/member_battle";
}

public sealed partial class GameEventRoomMemberBattleResponse
    : GameEventBattleResponse<GameEventRoomMemberBattleRequest, GameEventRoomMemberBattleResponse>
{
    public CharacterCharacterRankUnitCondition[] character_rank_unit_conditions = [];
    public GameEventRankingEventMyRanking my_best_character_ranking = new();
    public GameEventRankingEventMyRanking my_overall_ranking = new();
    public int status;
}
