/*
 * Names the constants of the general equipment table; ToValue turns a member into the number
 * stored in its row.
 */
namespace MasterData;

public enum EquipmentSettingType
{
    need_remake_point_for_special_design = 1,
    need_legend_point_for_special_design = 2,
    need_money_for_union = 3,
    need_legend_point_for_union = 4,
    base_need_money_for_absorption = 5,
    need_coin_for_make_equipment = 6,
    status_star_count_rate = 7,
    addition_status_star_count_rate = 8,
}
