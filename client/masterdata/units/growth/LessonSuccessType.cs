/*
 * Grades a successful lesson; LessonSuccessData gives a grade its weight and rate.
 */
namespace MasterData;

public enum LessonSuccessType
{
    success = 1,
    great_success = 2,
    ultra_great_success = 3,
}
