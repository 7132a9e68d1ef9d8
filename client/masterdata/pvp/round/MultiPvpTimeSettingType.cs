/*
 * Keys of the multi PvP clock times, turned into times by ToTimeOfDay and ToDateTime.
 */
namespace MasterData;

public enum MultiPvpTimeSettingType
{
    game_start_phase_time = 1,
    game_phase_time = 2,
    game_end_phase_time = 3,
    entry_end_time = 4,
    matching_first_day_in_map_time = 5,
    next_entry_local_notification_time = 6,
    fixed_unit_status_time = 7,
}
