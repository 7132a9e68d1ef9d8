/*
 * Drives the sheet of one consumable item, equipment fragment or medal: the master row found at
 * the start decides which answers it offers and which of its parts are shown. Show paints from the
 * current possession and limits, and a press on the main answer asks Refusal first, then sends a
 * request, pushes another view or starts the bulk battle. The request callbacks, and the return
 * from a view that is not a common dialog, go through Refresh, which paints again and closes the
 * dialog once nothing is left.
 */
using Korvane.Town.Inventory;
using Korvane.Town.ProduceEarn;

namespace Korvane.Common.Item;

/// <summary>One item of the player's, with the one thing that can be done with it. It closes when the last one has gone.</summary>
public sealed class CommonItemDialogLayer : ViewLayer<CommonItemDialogProperties>
{
    const string ExchangeViewName = "TownInventoryExchangeItemDialog";

    public CommonUniqueDialog dialog = null!;
    public ItemSummary summary = null!;
    public Text useLimitText = null!;
    public CommonAutoRemakeConfigButton remakeConfigButton = null!;
    public CommonProduceCampaignOverview campaignOverview = null!;
    public Node noCampaignNote = null!;
    public FragmentRecipe recipe = null!;

    /// <summary>
    /// Filled once in InitializeOnce. At most one of item and fragment is set, and for a medal both
    /// stay null, so the code below tells the kinds apart by null.
    /// </summary>
    ConsumableItemData? item;
    EquipmentFragmentData? fragment;

    long Possession => Properties.ItemType.ToPossession(Properties.ItemId);
    bool IsBulkTicket => item?.EffectType == ConsumableItemEffectType.produce_bulk_battle_ticket;

    static ProduceEntity Produce => EntityRepository.Get<ProduceEntity>();
    /// <summary>
    /// Worked out from the entity at each read, so there is nothing to reset here: a limit of 5
    /// with 3 executed gives 2.
    /// </summary>
    static int TicketsLeftToday =>
        Produce.BulkBattleStatus.today_limit_count_with_ticket - Produce.BulkBattleStatus.today_executed_count_with_ticket;

    /// <summary>The key of the toast that says why the red answer cannot act now.</summary>
    string? Refusal => fragment is not null ? FragmentRecipe.RefusalOf(fragment)
        : !summary.IsWithinPeriod ? "UseStartErrorMessage"
        : IsBulkTicket && TicketsLeftToday <= 0 ? "CommonItemDialogLayer-CountOfEachDayLimitError"
        : null;

    protected override void InitializeOnce()
    {
        var (tables, id) = (MasterDataManager.Current, Properties.ItemId);
        // The assignments inside the arms keep the typed row in its field, while row itself only
        // serves the null check below. A medal needs no field, as its sheet offers nothing but to
        // close.
        IMasterData? row = Properties.ItemType switch
        {
            ItemType.consumable_item => item = tables.ConsumableItem.FirstOrDefaultWithErrorLog(id),
            ItemType.equipment_fragment => fragment = tables.EquipmentFragment.FirstOrDefaultWithErrorLog(id),
            ItemType.medal => tables.Medal.FirstOrDefaultWithErrorLog(id),
            var other => DataFault.Report<IMasterData>($"An item of the type {other} has no sheet."),
        };
        if (row is null)
        {
            CloseViewWhenOnTop();
            return;
        }
        Node.SetState("marathon", IsBulkTicket);
        Node.SetState("parts", fragment is not null);
        dialog.OnAnswer(ButtonType.Normal1, OnClickMain);
        dialog.OnAnswer(ButtonType.Normal2, OnClickExchange);
        dialog.OnClosed.AddListener(() => this.CloseWithWallet());
        // Answers reads item and fragment, so it has to come after the lookup. The set of answers
        // is fixed here; Show only recolours the main one.
        dialog.Open(new(buttonParameters: Answers()));
        Show();
    }

    protected override void OnLayerAppear()
    {
        if (fragment is not null)
            ShowMoneyWalletBar();
    }

    /// <summary>
    /// The primary answer of the bulk confirmation sends the request, whose callback refreshes;
    /// other answers of a common dialog leave the sheet as it is. A return with any other
    /// properties, or with null, refreshes, since the possession may have changed meanwhile.
    /// </summary>
    protected override void OnLayerResumeFrom(string viewName, Properties? properties)
    {
        if (viewName == ExchangeViewName && item?.RedeemItemData?.ItemType == ItemType.money)
            ShowMoneyWalletBar();
        if (properties is not PopCommonDialogProperties answer)
            Refresh();
        else if (answer is { ViewName: ProduceEarnUtility.BulkProduceConfirmationViewName, ClickButtonType: ViewButtonType.Primary })
            RequestProduceStageBulkBattle();
    }

    static void ShowMoneyWalletBar() => Broker.Default.Publish(new ActiveWalletBar(true, [new(ItemType.money)]));

    ButtonParameters[] Answers()
    {
        var (close, cancel) = (ButtonType.Back.Labelled("dialog_button_close"), ButtonType.Back.Labelled("dialog_button_cancel"));
        if (fragment is not null)
        {
            ButtonParameters[] answers = [close, ButtonType.Normal1.Labelled("CommonItemDialogLayer-01")];
            return fragment.CanExchange ? [.. answers, ButtonType.Normal2.Labelled("Convert")] : answers;
        }
        // The order of the arms counts: an expired item that can be sold offers only the sale,
        // even if its DialogType is use. For a medal item is null, which matches no property
        // pattern and falls to the last arm.
        return item switch
        {
            { IsExpiredAndSalable: true } => [cancel, ButtonType.Normal2.Labelled("dialog_button_sell")],
            { DialogType: DialogType.composit } => [close, ButtonType.Normal1.Labelled("Compose")],
            { DialogType: DialogType.use } => [cancel, ButtonType.Normal1.Labelled("dialog_button_use")],
            _ => [close],
        };
    }

    void Show()
    {
        // This comes before Refusal is read, because for an item Refusal asks IsWithinPeriod,
        // which rests on the period that Setup stores.
        summary.Setup(Properties.ItemType, Properties.ItemId, fragment is null ? null : FragmentRecipe.Describe(fragment));
        // A refused answer only changes its colour. It can still be pressed, and OnClickMain then
        // shows the reason.
        dialog.SetButtonInteractableColorByType(ButtonType.Normal1, Refusal is null);
        if (fragment is not null)
            recipe.Setup(fragment);
        if (!IsBulkTicket)
            return;
        useLimitText.Format(TicketsLeftToday, Produce.BulkBattleStatus.today_limit_count_with_ticket);
        remakeConfigButton.Setup();
        campaignOverview.Setup();
        noCampaignNote.SetActive(Produce.CampaignWeekdays is []);
    }

    void Refresh()
    {
        Show();
        // Only an empty possession closes the sheet, not one too small for another assembly: 30
        // parts held where 50 are needed leave it open.
        if (Possession < 1)
            dialog.Close();
    }

    /// <summary>
    /// Refusal goes first, so the later branches run only when nothing forbids the action. The item
    /// is not null there, because Answers gives a medal no Normal1 button. For a bulk ticket the
    /// request goes out at once if no confirmation is opened; otherwise OnLayerResumeFrom sends it
    /// after the primary answer.
    /// </summary>
    void OnClickMain()
    {
        if (Refusal is { } key)
            this.ShowLocalizedToast(key);
        else if (fragment is not null)
            this.Send(new EquipmentFragmentCompositionRequest { equipment_fragment_id = fragment.Id }, ShowAssembled);
        else if (item!.DialogType == DialogType.composit)
        {
            ViewDirector.Push(
                "TownInventoryComposeItemDialog", new TownInventoryComposeItemDialogLayerProperties { SelectItemId = item.Id });
        }
        else if (!IsBulkTicket)
            Log.Error($"An item with the effect {item.EffectType} cannot be used here.");
        else if (!ProduceEarnUtility.OpenBulkProduceConfirmationDialogIfNeeded(ProducePaymentType.ticket, item.Id))
            RequestProduceStageBulkBattle();
    }

    /// <summary>
    /// The sale of an expired item comes through here too, as it shares Normal2 with the conversion
    /// of a fragment.
    /// </summary>
    void OnClickExchange() => ViewDirector.Push(ExchangeViewName, fragment is null
        ? new TownInventoryExchangeItemDialogProperties { SelectItemId = Properties.ItemId }
        : new TownInventoryExchangeFragmentDialogProperties
        {
            SelectItemId = fragment.Id,
            Fragment = EntityRepository.Get<PlayerEquipmentFragmentEntity>().Get(fragment.Id),
        });

    void ShowAssembled(EquipmentFragmentCompositionResponse response)
    {
        Broker.Default.Publish(new ShowItemToastMessage([.. new[] { response.inserted_equipment }.ToCommonItemListContent()]));
        Refresh();
    }

    void RequestProduceStageBulkBattle() => this.Send(
        new ProduceStageBulkBattleRequest { bulk_battle_ticket_id = Properties.ItemId, payment_type = (int)ProducePaymentType.ticket },
        _ =>
        {
            // Refresh closes only when no ticket is left. The check after it also closes the sheet
            // when tickets remain but cannot be used now: with 3 tickets held and 0 battles left
            // today, it ends here.
            Refresh();
            if (Refusal is not null)
                dialog.Close();
        });
}
