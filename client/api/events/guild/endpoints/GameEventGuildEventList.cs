/*
 * Loads the guild event's quests for one raid, named by id, mode and type. The reply adds the
 * guild's rank and total points to the challenge count and prohibited period, which the ordinary
 * quest list carries too.
 */
namespace Korvane.Network.Apis;

public sealed partial class GameEventGuildEventListRequest : ApiRequest<GameEventGuildEventListRequest, GameEventGuildEventListResponse>
{
    public int raid_id;
    public int raid_mode;
    public int raid_type;

    public override string GetPath => "/api/game_event/guild_event/list";
}

public sealed partial class GameEventGuildEventListResponse : ApiResponse<GameEventGuildEventListRequest, GameEventGuildEventListResponse>
{
    public GameEventChallengeCount challenge_count = new();
    public GameEventProhibitedPeriod prohibited_period = new();
    public GameEventGuildEventQuest[] quests = [];
    public int raid_level;
    public int rank;
    public int ranking_status;
    public int total_guild_point;
}
