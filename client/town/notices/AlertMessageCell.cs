/*
 * Shows a warning in a grid cell and hands its full text to the detail dialog on a click.
 */
namespace Pellox.Town.Home;

/// <summary>The date and the beginning of a warning.</summary>
public sealed class AlertMessageCell : InfiniteGridCell
{
    public Text dateValueText = null!;
    public Text messageFormatText = null!;
    public CommonPushButton openDetailButton = null!;

    string currentMessage = "";

    public void OnUpdate(PlayerWarningMessage warning)
    {
        var date = ServerDateTime.ParseOrDefault(warning.inserted_at);
        // A date that cannot be parsed arrives as the default and hides the line.
        dateValueText.SetOrHide(date.IsDefault() ? null : ServerDateTime.MoveToServerTimeZone(date));
        // Kept with its line breaks for the dialog, while the cell puts a space for each to stay
        // on one line.
        currentMessage = LocalizationText.Format("TownAlertDialogLayer-Messages", warning.text);
        messageFormatText.Value = currentMessage.ReplaceLineEndings(" ");
    }

    protected override void OnCreated() => openDetailButton.OnClickUp.Subscribe(_ => OpenDetail()).AddTo(this);

    void OpenDetail() =>
        ViewDirector.Current.Push("TownAlertMessageDialog", new AlertMessageProperties { Message = currentMessage });
}
