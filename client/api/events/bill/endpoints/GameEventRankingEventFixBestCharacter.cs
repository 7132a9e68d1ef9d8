/*
 * Fixes the best character for a ranking event; the answer adds no fields, so it tells nothing
 * beyond what its base class holds.
 */
namespace Korvane.Network.Apis;

public sealed partial class GameEventRankingEventFixBestCharacterRequest
    : ApiRequest<GameEventRankingEventFixBestCharacterRequest, GameEventRankingEventFixBestCharacterResponse>
{
    public int fix_best_character_id;
    public int ranking_event_id;

    public override string GetPath => "/api/game_event/ranking_event/fix_best_character";
}

public sealed partial class GameEventRankingEventFixBestCharacterResponse
    : ApiResponse<GameEventRankingEventFixBestCharacterRequest, GameEventRankingEventFixBestCharacterResponse>;
