/*
 * Lists the battle modes. GameModeExtensions builds text keys from the member names, so renaming
 * one changes its keys.
 */
namespace MasterData;

public enum GameMode
{
    stage = 1,
    boss = 2,
    pvp_attack = 3,
    pvp_defense = 4,
    lesson = 5,
    guild_raid = 6,
    raid = 7,
    pvp = 8,
    gvg = 9,
    multi_pvp = 10,
    pvp_ex_attack = 11,
    pvp_ex_defense = 12,
}
