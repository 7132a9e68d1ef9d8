/*
 * Looks up the enemy of one encore event quest before a fight. The deck describes who is faced,
 * while the separate state records give hp and sp per unit id, so the two need matching by unit.
 */
namespace Korvane.Network.Apis;

public sealed partial class GameEventEncoreEventEnemyDetailRequest
    : ApiRequest<GameEventEncoreEventEnemyDetailRequest, GameEventEncoreEventEnemyDetailResponse>
{
    public int encore_event_id;
    public int quest_id;

    public override string GetPath => "/api/game_event/encore_event/enemy_detail";
}

public sealed partial class GameEventEncoreEventEnemyDetailResponse
    : ApiResponse<GameEventEncoreEventEnemyDetailRequest, GameEventEncoreEventEnemyDetailResponse>
{
    public DeckPlayerDeckInfo enemy_deck_info = new();
    public GameEventEncoreEventEnemyState[] enemy_states = [];
}
