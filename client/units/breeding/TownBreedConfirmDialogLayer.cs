/*
 * Shows the price of a breeding split over the items that will pay, and returns the player's
 * decision. InitializeOnce builds the cost model and opens the dialog; OnLayerAppear works the
 * split out again and redraws everything that depends on it. Confirm sets isOk and closes the
 * dialog, and the closing listener turns isOk and the model's current items into the answer. This
 * layer sends no request itself.
 */
namespace Korvane.Town.Breed;

/// <summary>Asks before a breeding is paid for, and answers with the items that will pay.</summary>
public sealed class TownBreedConfirmDialogLayer : ViewLayer<BreedConfirmDialogProperties>
{
    public CommonUniqueDialog dialog = null!;
    public Text confirmText = null!;
    public Text commentText = null!;
    [Below, Prototype] public CommonPriceLarge price = null!;

    BreedCostModel costModel = null!;
    /// <summary>
    /// Set only by Confirm, so closing the dialog in another way answers false.
    /// </summary>
    bool isOk;

    ComponentPool Prices => field ??= new(price);

    protected override void InitializeOnce()
    {
        // Must come first: the listeners below and OnLayerAppear rely on the model.
        costModel = new(Properties.SubUnitId, Properties.Quantity);
        dialog.OnAnswer(ButtonType.Normal1, Confirm);
        dialog.OnAnswer(ButtonType.Normal2, () => Properties.CenterButtonAction?.Invoke());
        // Builds the answer at closing time, so it holds the items of the latest update and not
        // those of the opening.
        dialog.OnClosed.AddListener(() =>
            this.CloseWithWallet(new PopBreedConfirmDialogProperties { IsOk = isOk, ConsumeItemEntities = costModel.ConsumeItemEntities }));
        dialog.Open();
    }

    // A shop may have been visited meanwhile.
    protected override void OnLayerAppear()
    {
        costModel.UpdateConsumeItems();
        var (items, isShortage) = (costModel.ConsumeItemEntities, costModel.IsShortage());
        // Confirm checks for a shortage again, so a press on the greyed button ends in a toast and
        // not in a payment.
        dialog.SetButtonInteractableColorByType(ButtonType.Normal1, !isShortage);
        // Gives the old rows back first; otherwise each return to this layer would add its prices
        // below the earlier ones.
        Prices.ReturnAll();
        foreach (var item in items)
            Prices.Get<CommonPriceLarge>().Setup((ItemType)item.type, item.id, item.quantity, isShortage);
        // A single item is named in the question; several, or none, get the general text. Both
        // state the full price: at a price of 100 with only 60 of one item held, the row shows 60
        // and the text says 100.
        confirmText.Value = items is [var only]
            ? LocalizationText.Format("TownBreedLayer-UseItemConfirmMessage", ((ItemType)only.type).ToName(only.id), Properties.Quantity)
            : LocalizationText.Format("TownBreedConfirmLayer-UseMultipleConfirmMessage", Properties.Quantity);
        commentText.Value = string.Join('\n', CommentKeys().Select(key => LocalizationText.Get(key)));
        Broker.Default.Publish(new ActiveWalletBar(IsActive: true, costModel.ToWalletItems(), IsSpecialCommercialCode: true));
    }

    IEnumerable<string> CommentKeys()
    {
        if (costModel.HasUnitOnlyCostItem)
            yield return "duet.confirm.own_first";
        // Looks at the items that will pay, not at all that are held. With nothing in hand the
        // model still lists this currency with quantity 0, so the line appears then too.
        if (costModel.ConsumeItemEntities.Any(item => ((ItemType)item.type).IsHime()))
            yield return "FirstUseFreeHime";
        yield return "TownBreedPartnerSelectLayerCaution";
        if (Properties.IsCommentUnitFragmentUsed)
            yield return "duet.confirm.stubs";
    }

    /// <summary>
    /// Judges by the split made when the layer last appeared. On a shortage the dialog stays open.
    /// </summary>
    void Confirm()
    {
        isOk = !costModel.IsShortage();
        if (isOk)
            dialog.Close();
        else
            this.ShowLocalizedToast("NotEnoughItems");
    }
}
