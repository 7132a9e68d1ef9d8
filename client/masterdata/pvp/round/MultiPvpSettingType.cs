/*
 * Keys of the integer multi PvP settings, read through ToValue().
 */
namespace MasterData;

public enum MultiPvpSettingType
{
    max_site_entry_count_per_site = 1,
    max_defense_deck_count_per_site = 2,
    mission_achieved_count_threshold = 3,
    deck_unit_count_threshold = 4,
    next_battle_start_seconds = 5,
    give_ranking_point_seconds = 6,
    max_unit_useable_count = 7,
    max_deck_select_count = 8,
    min_deck_select_count = 9,
    max_stamina = 10,
    arrival_seconds = 11,
    /// <summary>
    /// Unlike its neighbours in seconds, this value is a percentage, so it can't be added to them
    /// directly.
    /// </summary>
    arrival_bonus_seconds_percentage = 12,
    arrival_to_battle_seconds = 13,
}
