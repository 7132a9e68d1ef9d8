/*
 * Says what a mission condition's integer value refers to: for some kinds an id, for others a
 * level, rank, rarity or effect type.
 */
namespace MasterData;

public enum MissionConditionType
{
    ranking = 1,
    rarity = 2,
    equipment_level = 3,
    shop_article_id = 4,
    real_money_shop_article_id = 5,
    avatar_id = 6,
    stage_id = 7,
    lesson_stage_id = 8,
    /// <summary>
    /// The sequence jumps from 8 to 10; 9 has no member.
    /// </summary>
    raid_challenge_level = 10,
    regular_raid_id = 11,
    event_raid_id = 12,
    ranking_event_raid_id = 13,
    costume_theme_id = 14,
    consumable_item_id = 15,
    medal_id = 16,
    campaign_mission_schedule_id = 17,
    sub_unit_id = 18,
    consumable_item_effect_type = 19,
    tower_id = 20,
    tower_stage_id = 21,
    elemental_quest_id = 22,
}
