/*
 * Groups the steps of GvgClassType into five tiers, numbered upwards.
 */
namespace MasterData;

public enum GvgClassGroupType
{
    bronze = 1,
    silver = 2,
    gold = 3,
    diamond = 4,
    legend = 5,
}
