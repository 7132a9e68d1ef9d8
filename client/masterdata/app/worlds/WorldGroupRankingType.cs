/*
 * Kinds of ranking for world groups; 0 is no member.
 */
namespace MasterData;

public enum WorldGroupRankingType
{
    default_deck_total_battle_point = 1,
    player_rank = 2,
    produce_stage = 3,
    unit_total_battle_point = 4,
}
