/*
 * Compares the region of a row with that of the current locale, and gives the texts that name a
 * region.
 */
namespace MasterData;

public static class ApplicationRegionExtensions
{
    public static bool HasLimitedRegion(this ApplicationRegion region) => region != ApplicationRegion.none;

    /// <summary>Whether a row limited to that region exists for this player.</summary>
    public static bool IsEnabledRegion(this ApplicationRegion targetRegion) =>
        !targetRegion.HasLimitedRegion() || targetRegion.IsMatchRegion();

    /// <summary>
    /// Unlike IsEnabledRegion, this does not let none through as unlimited: none matches only a
    /// current region of none.
    /// </summary>
    public static bool IsMatchRegion(this ApplicationRegion targetRegion) => targetRegion == Locale.Current.Region;

    /// <summary>
    /// Any value but world_wide, none included, gets the Japan text.
    /// </summary>
    public static string ToRegionTypeText(this ApplicationRegion targetRegion) =>
        LocalizationText.Get(targetRegion == ApplicationRegion.world_wide ? "RegionTypeNameWorldWide" : "RegionTypeNameJapan");

    public static string ToRegionAndLanguageText(this ApplicationRegion targetRegion) => LocalizationText.Get(
        targetRegion == ApplicationRegion.world_wide
            ? "TownHomeMenuOptionDialogLayer-Region-WW"
            : "TownHomeMenuOptionDialogLayer-Region-JP");
}
