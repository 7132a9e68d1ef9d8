/*
 * Shows the message from its properties, which AlertMessageCell has already formatted, and closes
 * the view along with the dialog.
 */
namespace Pellox.Town.Home;

public sealed class AlertMessageProperties : Properties
{
    public string? Message { get => Get<string>("KeyMessage"); set => Set("KeyMessage", value); }
}

/// <summary>One warning in full.</summary>
public sealed class TownAlertMessageDialogLayer : ViewLayer<AlertMessageProperties>
{
    public CommonUniqueDialog dialog = null!;
    public Text messageText = null!;

    protected override void OnLayerAppearOnce()
    {
        messageText.SetDirectText(Properties.Message);
        // Subscribed before Open, so that the closing cannot be missed.
        dialog.OnClosed.Subscribe(_ => CloseView()).AddTo(this);
        dialog.Open();
    }
}
