/*
 * Names what a player rank can grant.
 */
namespace MasterData;

/// <summary>
/// A member needs a row in PlayerRankBonusData, or GetTargetRank reports a data fault when asked
/// for it.
/// </summary>
public enum PlayerRankBonusType
{
    unlock_deck = 10,
    increment_deck_member_count = 11,
    acquire_main_unit_battle_skill = 20,
    unlock_training = 100,
    unlock_lesson = 110,
    unlock_pvp = 120,
    unlock_guild_raid = 130,
    unlock_lesson_stage = 140,
    unlock_special_equipment_design = 150,
    unlock_guild = 160,
    unlock_raid = 170,
    unlock_equipment_customize = 180,
    unlock_multi_pvp = 190,
    unlock_pvp_ex = 200,
}
