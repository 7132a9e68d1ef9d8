/*
 * Chooses the difficulty of an encore event. The number corresponds to RaidEncoreEventDifficulty,
 * to which the main event reply's difficulty is cast, and this reply adds no fields of its own.
 */
namespace Korvane.Network.Apis;

public sealed partial class GameEventEncoreEventSelectDifficultyRequest
    : ApiRequest<GameEventEncoreEventSelectDifficultyRequest, GameEventEncoreEventSelectDifficultyResponse>
{
    public int difficulty;
    public int encore_event_id;

    public override string GetPath => "/api/game_event/encore_event/select_difficulty";
}

public sealed partial class GameEventEncoreEventSelectDifficultyResponse
    : ApiResponse<GameEventEncoreEventSelectDifficultyRequest, GameEventEncoreEventSelectDifficultyResponse>;
