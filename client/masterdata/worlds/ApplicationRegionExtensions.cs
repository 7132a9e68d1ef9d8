/*
 * Tests a region against the player's current one, gives its display texts, and runs the dialog
 * that changes it. IsEnabledRegion combines the other two tests: none admits everyone, another
 * region only the players whose current region equals it. SelectRegionDialog returns once the
 * dialog is pushed; the change itself comes from the close handler.
 */
namespace MasterData;

public static class ApplicationRegionExtensions
{
    public static bool HasLimitedRegion(this ApplicationRegion region) => region != ApplicationRegion.none;

    /// <summary>Whether a row limited to that region exists for this player.</summary>
    public static bool IsEnabledRegion(this ApplicationRegion targetRegion) =>
        !targetRegion.HasLimitedRegion() || targetRegion.IsMatchRegion();

    public static bool IsMatchRegion(this ApplicationRegion targetRegion) => targetRegion == Locale.Current.Region;

    /// <summary>
    /// Any region but world_wide, none included, gets the Japan text.
    /// </summary>
    public static string ToRegionTypeText(this ApplicationRegion targetRegion) =>
        LocalizationText.Get(targetRegion == ApplicationRegion.world_wide ? "RegionTypeNameWorldWide" : "RegionTypeNameJapan");

    public static string ToRegionAndLanguageText(this ApplicationRegion targetRegion) => LocalizationText.Get(
        targetRegion == ApplicationRegion.world_wide
            ? "TownHomeMenuOptionDialogLayer-Region-WW"
            : "TownHomeMenuOptionDialogLayer-Region-JP");

    /// <summary>Asks the player to confirm. On yes, once the dialog has closed, the callback runs and then the region changes.</summary>
    public static void SelectRegionDialog(this ApplicationRegion region, Action? onSelectedCallback)
    {
        var destination = region == ApplicationRegion.japan ? "To-Japan" : "To-WorldWide";
        // Shared by the two lambdas below: the OK button sets it and OnClosed reads it, so closing
        // without OK changes nothing.
        var isConfirmed = false;
        ComponentLocator.Get<ViewDirector>().Push("CommonDialog", new CommonDialogProperties
        {
            Title = LocalizationText.Get($"ChangeRegion-Title-{destination}"),
            Message = LocalizationText.Get(Locale.IsSetup ? $"ChangeRegion-{destination}" : $"ChangeRegion-First-{destination}"),
            BackButton = LocalizationText.Get($"ChangeRegion-CancelButton-{destination}"),
            PrimaryButton = LocalizationText.Get("dialog_button_ok"),
            PrimaryButtonAction = () => isConfirmed = true,
            OnClosed = () =>
            {
                if (!isConfirmed)
                    return;
                // Runs while the old region is still in force; if it throws, the region does not
                // change.
                onSelectedCallback?.Invoke();
                Locale.ChangeRegion(region);
            },
        });
    }
}
