/*
 * Names the kinds of VIP bonus, by which VipBonusTypeExtensions picks the rows to add up.
 */
namespace MasterData;

/// <summary>
/// VipBonusData reads a column into this enum, so a change of members has to go along with the
/// table. The numbers have gaps, so don't treat them as a continuous range.
/// </summary>
public enum VipBonusType
{
    produce_bulk_battle_purchase_limit = 1,
    produce_boss_challenge_purchase_limit = 2,
    produce_lesson_purchase_limit = 3,
    produce_bulk_battle_exp_up = 4,
    produce_bulk_battle_money_up = 5,
    produce_boss_closing_unlock = 8,
    produce_lesson_closing_unlock = 9,
    training_unlock_1 = 11,
    training_unlock_2 = 12,
    absorption_aura_equipment = 13,
    unlock_bulk_auto_training = 14,
    unlock_skip_auto_training = 15,
    shop_add_article_slot_count = 16,
    monthly_login_bonus_compensated_limit = 17,
    max_deck_number = 18,
    produce_skip_limited_battle_unlock = 19,
    unlock_bulk_battle_auto_disposal = 20,
    sub_unit_inventory_limit_up = 21,
}
