/*
 * Switches the player's best character in a ranking event and returns the player's place and the
 * ranked players.
 */
namespace Korvane.Network.Apis;

public sealed partial class GameEventRankingEventChangeBestCharacterRequest
    : ApiRequest<GameEventRankingEventChangeBestCharacterRequest, GameEventRankingEventChangeBestCharacterResponse>
{
    public int ranking_event_id;
    /// <summary>
    /// Names the character to change to; the request does not carry the current one.
    /// </summary>
    public int to_best_character_id;

    public override string GetPath => "/api/game_event/ranking_event/change_best_character";
}

public sealed partial class GameEventRankingEventChangeBestCharacterResponse
    : ApiResponse<GameEventRankingEventChangeBestCharacterRequest, GameEventRankingEventChangeBestCharacterResponse>
{
    public GameEventRankingEventMyRanking my_ranking = new();
    public GameEventRankingEventRankingGroup[] ranking_groups = [];
    public int status;
}
