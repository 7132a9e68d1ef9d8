/*
 * Gives category names to consumable items and medals. ItemTypeExtensions.ToCategoryName refuses
 * consumable items and points to the effect type version here.
 */
namespace MasterData;

public static class ConsumableItemEffectTypeExtensions
{
    public static string ToCategoryName(this ConsumableItemEffectType type) =>
        LocalizationText.GetByFormedKey("ConsumableItemEffectTypeCategoryFormat", type);
}

public static class MedalCategoryTypeExtensions
{
    public static string ToCategoryName(this MedalCategoryType type) => LocalizationText.GetByFormedKey("MedalCategoryTypeFormat", type);
}
