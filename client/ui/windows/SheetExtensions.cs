namespace Pellox.Common;

/// <summary>What most sheets do with their window.</summary>
public static class SheetExtensions
{
    public static void OnAnswer(this CommonDialogBase dialog, ButtonType type, Action action) => dialog.OnClickButton.AddListener(clicked =>
    {
        if (clicked == type)
            action();
    });

    public static ButtonParameters Labelled(this ButtonType type, string key) => new(type, LocalizationText.Get(key));

    /// <summary>Opens the window. When it has closed, so does the view, with this answer.</summary>
    public static void OpenUntilClosed(this ViewLayer layer, CommonUniqueDialog dialog, Properties? answer = null)
    {
        dialog.OnClosed.AddListener(() => layer.CloseView(answer));
        dialog.Open();
    }

    /// <summary>Lifts a sheet above the purse and the toasts.</summary>
    public static void RaiseToFrontTop(this ViewLayer layer) =>
        (layer.CanvasPanel.Layer, layer.Layer.HasOwnSorting) = (SortingLayer.FrontTop, true);

    /// <summary>Closes a view that has shown the wallet bar.</summary>
    public static void CloseWithWallet(this ViewLayer layer, Properties? answer = null)
    {
        Broker.Default.Publish(new ActiveWalletBar(IsActive: false));
        layer.CloseView(answer);
    }
}
