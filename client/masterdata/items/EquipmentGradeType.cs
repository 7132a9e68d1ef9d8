/*
 * Numbers the grades in rising order, which the range pattern in ToName relies on.
 */
namespace MasterData;

public enum EquipmentGradeType
{
    d_grade = 1,
    c_grade = 2,
    b_grade = 3,
    a_grade = 4,
    s_grade = 5,
    r_grade = 6,
    sr_grade = 7,
    ssr_grade = 8,
    ur_grade = 9,
    none = 99,
}
