/*
 * Offers the bulk battle for a ticket. Show reads the valid tickets and lays them onto the buttons
 * by index, so the index of the selected button also finds its ticket in the array. Each change of
 * selection redraws the text and the colour through ShowChoice, and ClickUse checks the same
 * conditions again before it passes the ticket's id to the base class.
 */
namespace Korvane.Town.Produce;

public sealed class BulkProduceTicketContent : BulkProduceContentBase
{
    public CommonPushButtonGroup buttonGroup = null!;
    [Below] public List<CommonItemSelectButton> itemSelectButtons = [];
    public Text confirmText = null!;
    public Text remainingText = null!;

    ConsumableItemData[] tickets = [];

    /// <summary>Those that are valid now, whether or not the player has any.</summary>
    public static IEnumerable<ConsumableItemData> Tickets => MasterDataManager.Current.ConsumableItem
        .Where(item => item is { EffectType: ConsumableItemEffectType.produce_bulk_battle_ticket, IsStarted: true, IsExpired: false })
        .OrderBy(item => item.Order);

    public static int RemainingCount => Status.today_limit_count_with_ticket - Status.today_executed_count_with_ticket;

    /// <summary>
    /// With no button selected the first ticket counts; an empty array gives null.
    /// </summary>
    ConsumableItemData? SelectTicket => tickets.ElementAtOrDefault(buttonGroup.SelectButton?.Index ?? 0);

    public static bool IsHeld(ConsumableItemData ticket) => ItemType.consumable_item.ToPossession(ticket.Id) > 0;

    public override void Show()
    {
        // Read anew each time, since tickets start and expire while the game runs.
        tickets = [.. Tickets];
        foreach (var (index, button) in itemSelectButtons.Index())
        {
            // Buttons beyond the last ticket are hidden and not set up: with two tickets, only
            // indexes 0 and 1 show.
            button.Node.SetActive(index < tickets.Length);
            if (index < tickets.Length)
                button.Setup(tickets[index], ItemType.consumable_item.ToPossession(tickets[index].Id));
        }
        // An earlier choice is kept when the tab is drawn again.
        if (buttonGroup.SelectButton is null)
            buttonGroup.SelectedIndex(0);
        remainingText.Format(RemainingCount, Status.today_limit_count_with_ticket);
        ShowChoice();
    }

    public override void ClickUse()
    {
        // The daily limit comes before possession, so a player without tickets is still told first
        // that today's uses are spent.
        if (RemainingCount < 1)
            this.ShowLocalizedToast("TownBulkProduceDialogLayer-ToastMessage2");
        else if (SelectTicket is { } ticket && IsHeld(ticket))
            RequestProduceStageBulkBattle(ProducePaymentType.ticket, ticket.Id);
        else
            this.ShowLocalizedToast("TownBulkProduceDialogLayer-ToastMessage3");
    }

    protected override void OnCreated() => buttonGroup.OnUpdateSelectButton.AddListener(_ => ShowChoice());

    void ShowChoice()
    {
        var hours = SelectTicket?.EffectValue;
        confirmText.Value = LocalizationText.Format(hours is null ? "marathon.no_tickets" : "marathon.ask", hours);
        UseButton.SetColor(RemainingCount > 0 && SelectTicket is { } ticket && IsHeld(ticket));
    }
}
