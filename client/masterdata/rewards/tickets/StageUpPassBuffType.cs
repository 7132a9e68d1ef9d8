/*
 * Names the kinds of buff that a pass can carry, by which GetBuffValue filters.
 */
namespace MasterData;

public enum StageUpPassBuffType
{
    produce_normal_stage_exp_up = 1,
    produce_bulk_produce_free_count = 2,
    shop_free_renew_count = 3,
    equipment_free_design_count = 4,
    advertisement_skip = 5,
}
