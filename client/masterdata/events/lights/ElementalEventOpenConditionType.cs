/*
 * Lists the kinds of opening rule; day_of_week is the sole kind.
 */
namespace MasterData;

public enum ElementalEventOpenConditionType
{
    day_of_week = 1,
}
