namespace MasterData;

public static class PresentPartyExtensions
{
    public static void ShowErrorDialog(this PresentPartyData party, ErrorData error, Action? onClose) =>
        ComponentLocator.Get<ViewDirector>().Push("CommonDialog", new CommonDialogProperties
        {
            Title = error.Title,
            Message = error.Message,
            BackButton = LocalizationText.Get("dialog_button_close"),
            OnClosed = onClose,
        });
}
