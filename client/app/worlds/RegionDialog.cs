/*
 * Builds the confirm dialog for a change of region and keeps the answer in a captured flag. The
 * yes button only sets the flag and OnClosed reads it, so closing the dialog in any other way
 * changes nothing.
 */
namespace MasterData;

public static class RegionDialog
{
    /// <summary>Asks the player to confirm. On yes, once the dialog has closed, the callback runs and then the region changes.</summary>
    public static void SelectRegionDialog(this ApplicationRegion region, Action? onSelectedCallback)
    {
        // The ending of the text keys: japan gives ChangeRegion-Title-To-Japan, and any other
        // region takes To-WorldWide.
        var destination = region == ApplicationRegion.japan ? "To-Japan" : "To-WorldWide";
        var isConfirmed = false;
        ViewDirector.Current.Push("CommonDialog", new CommonDialogProperties
        {
            Title = LocalizationText.Get($"ChangeRegion-Title-{destination}"),
            Message = LocalizationText.Get(Locale.IsSetup ? $"ChangeRegion-{destination}" : $"ChangeRegion-First-{destination}"),
            Icon = "globe",
            BackButton = LocalizationText.Get($"ChangeRegion-CancelButton-{destination}"),
            PrimaryButton = LocalizationText.Get("dialog_button_ok"),
            PrimaryButtonAction = () => isConfirmed = true,
            OnClosed = () =>
            {
                if (!isConfirmed)
                    return;
                // The callback still sees the old region. It may be null, and then only the region
                // changes.
                onSelectedCallback?.Invoke();
                Locale.ChangeRegion(region);
            },
        });
    }
}
