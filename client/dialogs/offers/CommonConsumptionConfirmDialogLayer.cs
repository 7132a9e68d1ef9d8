/*
 * Shows what is to be spent and hands its opener an answer saying whether the player agreed. The
 * buttons are wired once, while the price is compared with the player's possession at each
 * appearance. A yes marks the answer and closes the dialog; any other way of closing leaves it
 * unmarked, and both end in the same closing step.
 */
namespace Korvane.Common;

/// <summary>Asks before something is spent. While the player has too little, a yes only says what is missing.</summary>
public sealed class CommonConsumptionConfirmDialogLayer : ViewLayer<ConsumptionConfirmProperties>
{
    public CommonUniqueDialog dialog = null!;
    public Text messageText = null!;
    public CommonPriceLarge price = null!;
    public CommonPushButton checkBox = null!;
    public Text cautionText = null!;
    public CommonSalesPeriod salesPeriod = null!;

    readonly PopConsumptionConfirmProperties answer = [];

    /// <summary>
    /// Needing 50 with 30 held gives 20; zero or less means there is enough. It is worked out at
    /// each read, so a top-up counts at once.
    /// </summary>
    long Shortage => Properties.Quantity - Properties.ItemType.ToPossession(Properties.ItemId);

    protected override void InitializeOnce()
    {
        messageText.Set(Properties.Message);
        cautionText.SetOrHide(Properties.CautionText);
        salesPeriod.Setup(Properties.EndAt);
        checkBox.Node.SetActive(Properties.IsActiveCheckBox);
        checkBox.IsOn = Properties.CheckBoxState;
        checkBox.OnClickUp.AddListener(() => answer.EnableCheckBox = !answer.EnableCheckBox);
        dialog.OnClickButton.Where(type => type == ButtonType.Normal1).Subscribe(_ => Execute()).AddTo(this);
        dialog.OnClosed.Subscribe(_ => Leave()).AddTo(this);
        dialog.Open(new(Properties.Title, [new(ButtonType.Back), new(ButtonType.Normal1, Properties.ButtonText)]));
    }

    protected override void OnLayerAppear()
    {
        price.Setup(Properties.ItemType, Properties.ItemId, Properties.Quantity, Shortage > 0);
        dialog.SetButtonInteractableColorByType(ButtonType.Normal1, Shortage <= 0);
        Broker.Default.Publish(new ActiveWalletBar(true, [new(Properties.ItemType, Properties.ItemId)], IsSpecialCommercialCode: true));
    }

    void Execute()
    {
        // Checked at the press itself, because possession may have changed since the button was
        // coloured.
        if (Shortage > 0)
        {
            this.ShowLocalizationFormatToast("spend.short", Properties.ItemType.ToName(Properties.ItemId), Shortage);
            return;
        }
        (answer.OrderViewName, answer.IsSelectedExecution) = (Properties.OrderViewName, true);
        // The closed event runs Leave, which sends the answer, so it has to be filled in before
        // this.
        dialog.Close();
    }

    void Leave()
    {
        Broker.Default.Publish(new ActiveWalletBar(IsActive: false));
        CloseView(answer);
    }
}
