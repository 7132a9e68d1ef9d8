/*
 * Books what a room battle brings, alike for the owner's start and a member's fetch: first the
 * ranking in the event entity, then the character rank conditions.
 */
namespace Korvane.Network.Apis;

public partial class GameEventRoomStartResponse
{
    protected override void Book(GameEventEntity events)
    {
        events.UpdateRankingFromBattleResponse(this);
        character_rank_unit_conditions.ToUpdateEntity();
    }
}

public partial class GameEventRoomMemberBattleResponse
{
    protected override void Book(GameEventEntity events)
    {
        events.UpdateRankingFromBattleResponse(this);
        character_rank_unit_conditions.ToUpdateEntity();
    }
}
