/*
 * Keys the recasting outcomes by which a settings row is found.
 */
namespace MasterData;

public enum RemakeEquipmentResultType
{
    s_grade = 1,
    s_grade_star = 2,
    s_grade_ace = 3,
    s_grade_star_ace = 4,
}
