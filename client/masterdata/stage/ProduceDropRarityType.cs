/*
 * Grades a shown drop; the numbers start at 1, so the default value 0 names no member.
 */
namespace MasterData;

public enum ProduceDropRarityType
{
    normal = 1,
    middle = 2,
    high = 3,
}
