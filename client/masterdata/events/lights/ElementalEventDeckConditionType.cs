/*
 * Lists the kinds of deck condition; element is the sole kind.
 */
namespace MasterData;

public enum ElementalEventDeckConditionType
{
    element = 1,
}
