/*
 * Pushes a notice for the error and runs onClose once it is closed.
 */
namespace MasterData;

public static class PresentPartyExtensions
{
    public static void ShowErrorDialog(this PresentPartyData party, ErrorData error, Action? onClose) =>
        Questions.Notice(error, onClosed: onClose).Push();
}
