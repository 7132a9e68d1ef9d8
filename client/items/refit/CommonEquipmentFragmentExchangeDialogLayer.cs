/*
 * Trades a payment item for fragments of one prop, and lists the steps that prop can evolve
 * through. Prepare goes from the equipment id through a link row to the exchange rate, builds the
 * thumbnails and connects the buttons. Refresh recomputes the possible number of trades whenever
 * an item update is announced. Exchange makes the checks and calls Buy, which can also be reached
 * through the confirmation dialog, whose answer arrives in OnLayerResumeFrom.
 */
using Korvane.Common.Item;

namespace Korvane.Common.Equipment;

/// <summary>Swaps an item for the fragments of a personal prop, and shows what that prop grows into.</summary>
public sealed class CommonEquipmentFragmentExchangeDialogLayer : ItemSheetLayer<CommonEquipmentFragmentExchangeDialogProperties>
{
    [Below, Prototype] public EvolutionStepEquipmentThumbnail stepThumbnailTemplate = null!;
    public Text unitNameText = null!;
    public CommonPushButton detailButton = null!;
    public ItemTrade trade = null!;

    /// <summary>
    /// Null until Prepare has found the row. Possession, Refresh and Buy all read it, so none of
    /// them may run earlier.
    /// </summary>
    ShopEquipmentFragmentExchangeRateData rate = null!;

    long Possession => rate.PaymentItemType.ToPossession(rate.PaymentItemId);

    protected override bool Prepare()
    {
        var id = Properties.EquipmentId;
        // Each lookup needs the one before it, and a single miss keeps the sheet from opening. A
        // payment quantity of zero or less is refused because Refresh divides by it.
        if (Tables.EquipmentLevel.RequiredWith(row => row.EquipmentId, id) is not { } firstLevel
            || Tables.EquipmentIdToExchangeRateId.FirstOrDefaultWithErrorLog(id) is not { } link
            || Tables.ShopEquipmentFragmentExchangeRate.FirstOrDefaultWithErrorLog(link.ExchangeRateId) is not { } row
            || row.PaymentItemQuantity <= 0)
            return false;
        rate = row;
        foreach (var levelId in new EvolutionStepsModel(Tables.EquipmentEvolution, firstLevel.Id).AllSteps())
        {
            // Steps without a level row, or whose row is not marked for display, get no thumbnail.
            if (Tables.EquipmentLevel.FirstOrDefaultWithErrorLog(levelId) is { ShowInEvolutionStep: true } level)
                stepThumbnailTemplate.Copy(stepThumbnailTemplate.Node.Parent).Setup(level);
        }
        unitNameText.Set(Tables.EquipmentExclusiveEffect.RequiredWith(effect => effect.EquipmentId, id)?.GetTargetSubUnitName());

        detailButton.OnClickUp.AddListener(() => EquipmentUtility.ShowTargetMembers(id));
        dialog.OnAnswer(ButtonType.Normal1, Exchange);
        dialog.OnAnswer(ButtonType.Normal2, () => ViewDirector.Push("CommonItemDialog",
            new CommonItemDialogProperties { ItemType = ItemType.equipment_fragment, ItemId = rate.RewardItemId }));
        Broker.Default.Subscribe<UpdateItemEntityMessage>(_ => Refresh()).AddTo(this);
        Refresh();
        return true;
    }

    protected override void OnLayerResumeFrom(string viewName, Properties? properties)
    {
        // The layer also resumes from other sheets, such as the item dialog, so both the view name
        // and the primary button have to match before anything is bought.
        if (properties is PopCommonDialogProperties
            { ViewName: EquipmentUtility.EquipmentExclusiveConfirmationDialog, ClickButtonType: ViewButtonType.Primary })
            Buy();
    }

    void Refresh()
    {
        // Whole-number division drops the remainder: with 17 held and 5 for each trade, at most 3
        // trades are offered and 2 items stay behind.
        trade.Setup(
            new(rate.PaymentItemType, rate.PaymentItemId, rate.PaymentItemQuantity),
            new(rate.RewardItemType, rate.RewardItemId, rate.RewardItemQuantity),
            most: Possession / rate.PaymentItemQuantity);
        SetUsable(ButtonType.Normal1, trade.CanGive);
    }

    // The Parts come from a stall of the Swap Shop, which may not be open yet.
    void Exchange()
    {
        // The stall's lock is tested first, so a player who has not opened it is not told about
        // missing items.
        if (!CommonStageLock.Admits(this, ShopMenuType.exchange.ToLockKey()))
            return;
        if (!trade.CanGive)
            this.ShowLocalizedToast("shop_exchange_payment_item_not_enough");
        else if (EquipmentUtility.CheckEquipmentExclusive(Properties.EquipmentId))
            Buy();
    }

    /// <summary>
    /// The quantity counts trades and not fragments: 3 trades at 5 items each cost 15. The amount
    /// held is read when the request is built.
    /// </summary>
    void Buy() => this.Send(
        new ShopBuyRequest
        {
            article_id = rate.Id,
            quantity = trade.Count,
            current_item_info = [new() { type = (int)rate.PaymentItemType, id = rate.PaymentItemId, quantity = Possession }],
        },
        response => response.updated_items.ShowAsToast());
}

/// <summary>One step that a prop can be refitted to. A click shows it in full.</summary>
public sealed class EvolutionStepEquipmentThumbnail : Component
{
    public LeveledEquipmentThumbnail thumbnail = null!;
    public CommonPushButton button = null!;

    /// <summary>
    /// Read at the click and not when the listener is added, so OnCreated may run before Setup.
    /// </summary>
    EquipmentPanel.Parameter preview = null!;

    public void Setup(EquipmentLevelData level)
    {
        preview = EquipmentPanel.Parameter.CreateForMountDialog(level.EquipmentId, level.Id, starCount: 1);
        thumbnail.Set(preview.Model);
    }

    protected override void OnCreated() => button.OnClickUp.AddListener(() => ViewDirector.Current
        .Push("CommonEquipmentMountDialog", new CommonEquipmentMountDialogProperties { Parameter = preview }));
}
