/*
 * Turns guild tiers and classes into display names. Tier names come from localization keys, class
 * names from a master table.
 */
namespace MasterData;

public static class GvgClassGroupTypeExtensions
{
    /// <summary>
    /// The key contains the member name, as in gvg_class_gold, so renaming an enum member changes
    /// the key.
    /// </summary>
    public static string ToName(this GvgClassGroupType type) => LocalizationText.Get($"gvg_class_{type}");
}

public static class GvgClassTypeExtensions
{
    public static string ToName(this GvgClassType type) =>
        MasterDataManager.Current.GvgClassName.RequiredWith(row => row.GuildClassType, type)?.Name ?? "";

    /// <summary>
    /// Gives 0, which is no declared tier, when the class has no detail row.
    /// </summary>
    public static GvgClassGroupType ToClassGroupType(this GvgClassType type) =>
        MasterDataManager.Current.GvgClassDetail.RequiredWith(row => row.GuildClassType, type)?.GuildClassGroupType ?? 0;
}
