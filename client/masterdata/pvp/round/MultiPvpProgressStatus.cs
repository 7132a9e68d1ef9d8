/*
 * Numbered kinds of multi PvP progress entry; the explicit values survive reordering members.
 */
namespace MasterData;

public enum MultiPvpProgressStatus
{
    site_entry = 1,
    site_conquered = 2,
    attack_win = 3,
    defense_win = 4,
    add_defense_deck = 5,
    release_defense_deck = 6,
    get_point = 7,
}
