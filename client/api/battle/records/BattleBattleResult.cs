/*
 * Carries a decided fight: both decks and player ranks, the turn logs, and a total length that
 * excludes the opening.
 */
namespace Korvane.Network.Apis;

public sealed partial class BattleBattleResult
{
    public int attack_player_rank;
    public BattleUnitDeck attack_unit_deck = new();
    public int battle_result_type;
    public int defense_player_rank;
    public BattleUnitDeck defense_unit_deck = new();
    public int escape_turn_count;
    public int total_battle_milliseconds;
    public BattleTurnLog[] turn_logs = [];
}
