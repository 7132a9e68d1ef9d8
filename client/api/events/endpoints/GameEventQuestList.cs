/*
 * Lists the quests of one raid, named by id, mode and type together. The challenge count and
 * prohibited period come in the same reply, so a quest screen needs no second call for them.
 */
namespace Korvane.Network.Apis;

public sealed partial class GameEventQuestListRequest : ApiRequest<GameEventQuestListRequest, GameEventQuestListResponse>
{
    public int raid_id;
    public int raid_mode;
    public int raid_type;

    public override string GetPath => "/api/game_event/quest/list";
}

public sealed partial class GameEventQuestListResponse : ApiResponse<GameEventQuestListRequest, GameEventQuestListResponse>
{
    public GameEventChallengeCount challenge_count = new();
    public GameEventProhibitedPeriod prohibited_period = new();
    public GameEventQuest[] quests = [];
    public int raid_level;
}
