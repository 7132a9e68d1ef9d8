/*
 * Asks for a yes before an item is spent and hands back a single answer object. InitializeOnce
 * fills the dialog and wires it; OnLayerAppear shows the cost and the wallet bar. Execute runs
 * after a yes here that CanAfford lets through, or after a yes in the tagged dialog above. It
 * marks the answer and closes the dialog, and the close listener then returns that same object.
 */
using Korvane.Common.Shop;

namespace Korvane.Common;

/// <summary>Asks before something is spent. While the player has too little, a yes only says what is missing.</summary>
public class CommonConsumptionConfirmDialogLayer : ViewLayer<ConsumptionConfirmProperties>
{
    /// <summary>The tag of a question above this one whose yes counts for both.</summary>
    public const string FragmentCompleteDialog = "FragmentCompleteDialog";

    public CommonUniqueDialog dialog = null!;
    public Text messageText = null!;
    public Price price = null!;
    public CommonPushButton checkBox = null!;
    public Text cautionText = null!;
    public CommonSalesPeriod salesPeriod = null!;

    /// <summary>
    /// One object for the whole life of the layer. Unless Execute runs, it goes back without
    /// IsSelectedExecution or OrderViewName.
    /// </summary>
    readonly PopConsumptionConfirmProperties answer = [];

    protected override void InitializeOnce()
    {
        messageText.Set(Properties.Message);
        cautionText.SetOrHide(Properties.CautionText);
        salesPeriod.Setup(Properties.EndAt);
        checkBox.Node.SetActive(Properties.IsActiveCheckBox);
        checkBox.IsOn = Properties.CheckBoxState;
        checkBox.OnClickUp.AddListener(() => answer.EnableCheckBox = !answer.EnableCheckBox);
        dialog.OnAnswer(ButtonType.Normal1, () =>
        {
            // On false, CanAfford has already shown the shortage sheet or a toast, so this
            // question just stays open.
            if (this.CanAfford(Properties.ItemType, Properties.Quantity, Properties.ItemId))
                Execute();
        });
        dialog.OnClosed.AddListener(() => this.CloseWithWallet(answer));
        dialog.Open(new(Properties.Title, [new(ButtonType.Back), new(ButtonType.Normal1, Properties.ButtonText)]));
    }

    protected override void OnLayerAppear()
    {
        var canPay = price.SetupCost(Properties.Quantity, Properties.ItemType, Properties.ItemId);
        dialog.SetButtonInteractableColorByType(ButtonType.Normal1, canPay);
        Broker.Default.Publish(new ActiveWalletBar(true, [new(Properties.ItemType, Properties.ItemId)], IsSpecialCommercialCode: true));
    }

    protected override void OnLayerResumeFrom(string viewName, Properties? properties)
    {
        // Both the tag and the primary button must match; a return from another view, such as the
        // shortage sheet, leaves the question open.
        if (properties is PopCommonDialogProperties { ViewName: FragmentCompleteDialog, ClickButtonType: ViewButtonType.Primary })
            Execute();
    }

    /// <summary>
    /// The answer has to be filled before Close, because closing is what sends it.
    /// </summary>
    void Execute()
    {
        (answer.OrderViewName, answer.IsSelectedExecution) = (Properties.OrderViewName, true);
        dialog.Close();
    }
}
