/*
 * Names the events that can trigger a hot deal; zero is undefined.
 */
namespace MasterData;

public enum HotdealTriggerType
{
    boss_clear = 1,
    lesson_clear = 2,
    player_rank_up = 3,
    avatar = 4,
    star_level = 5,
    tower = 6,
    challenge_loop = 7,
    area_event = 8,
}
