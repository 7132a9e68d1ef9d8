/*
 * Names the values a guild ranking can be ordered by.
 */
namespace MasterData;

public enum GuildRankingType
{
    total_battle_point = 1,
    guild_level = 2,
}
