/*
 * Names the sources of a gacha appearance; GachaAppearanceSourceTypeExtensions gives their labels.
 */
namespace MasterData;

public enum GachaAppearanceSourceType
{
    normal = 1,
    bonus = 2,
    treasure_chest = 3,
    fragment_reward = 4,
}
