/*
 * Looks up display names for gacha enums by building a localization key from the value.
 */
namespace MasterData;

public static class GachaAppearanceSourceTypeExtensions
{
    /// <summary>
    /// The normal source gets an empty label and needs no localization entry.
    /// </summary>
    public static string ToName(this GachaAppearanceSourceType type) =>
        type == GachaAppearanceSourceType.normal ? "" : LocalizationText.GetByFormedKey("GachaAppearanceSourceTypeFormat", type);
}

public static class GachaPickupTypeExtensions
{
    public static string ToName(this GachaPickupType type) => LocalizationText.GetByFormedKey("GachaPickupTypeFormat", type);
}
