namespace Pellox.Town.LimitedGacha;

static class LimitedGachaErrors
{
    const string ViewName = "TownLimitedGachaTop";
    const string MaintenanceErrorDialogViewName = nameof(MaintenanceErrorDialogViewName);

    /// <summary>If the tombola is closed for maintenance, says so, and leaves it once the player has read that.</summary>
    public static bool ShowMaintenance(ErrorData error)
    {
        if (error.NameType is not (ErrorNameType.KorvaneMaintenanceLimitedGachaMaintenanceError
            or ErrorNameType.KorvaneMaintenanceGroupLinksGachaMaintenanceError))
            return false;
        ViewDirector.Current.Push("CommonDialog", new CommonDialogProperties
        {
            ViewName = MaintenanceErrorDialogViewName,
            Title = error.Title,
            Message = error.Message,
            PrimaryButton = LocalizationText.Get("dialog_button_close"),
            PrimaryButtonAction = () => ViewDirector.Current.PopTo(ViewName, includes: true),
            IsLockOpened = true,
            IsDisableBgButton = true,
        });
        return true;
    }

    /// <summary>For a sheet over the tombola, which closes by itself.</summary>
    public static void Show(ViewLayer sheet, ErrorData error)
    {
        if (!ShowMaintenance(error) && error.Logic == ErrorLogicType.UniqueHandle)
            sheet.ShowToast(error.Message);
    }
}
