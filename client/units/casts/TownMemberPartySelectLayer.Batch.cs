/*
 * Runs the batch mode, from the button that enters it to the three that leave it. A tap in the
 * grid goes to batch, which writes into buffer through the callback given in Edit, and Refresh
 * then redraws. Only Confirm sends the result; Cancel returns to the page, and the close button
 * leaves the whole view.
 */
namespace Korvane.Town.Member.PartySelect;

// Choosing the whole cast from a grid of everybody.
public sealed partial class TownMemberPartySelectLayer
{
    const string Batch = "TownMemberPartySelectLayer.Batch-Embedded-";

    public CommonPushButton batchButton = null!;
    public Text batchNoteText = null!;
    public Text deckNumberText = null!;
    public Text deckNameText = null!;
    public PartySelectGrid grid = null!;
    public CommonPushButton clearButton = null!;
    public CommonPushButton cancelButton = null!;
    public CommonPushButton confirmButton = null!;
    public CommonPushButton batchCloseButton = null!;

    void InitializeBatch()
    {
        batchNoteText.Set(EntityRepository.Get<PlayerUnitEntity>().SubUnits.Count);
        batchButton.OnClickUp.AddListener(() => SetMode(Mode.Batch));
        clearButton.OnClickUp.AddListener(Clear);
        cancelButton.OnClickUp.AddListener(OnClickCancel);
        confirmButton.OnClickUp.AddListener(OnClickConfirm);
        batchCloseButton.OnClickUp.AddListener(OnClickBatchClose);
        this.WhileOnTop<PartySelectItemSlotMessage>(TownBroker.Current, message =>
        {
            batch.ClickUnit(message.ItemSlot.PlayerUnit!.UniqueUnitId);
            Refresh();
        });
    }

    /// <summary>
    /// CurrentMode is set before Refresh, which fills the grid only in Batch mode. The cursor is
    /// cleared first and placed again only on the way into Batch.
    /// </summary>
    void SetMode(Mode mode)
    {
        CurrentMode = mode;
        buffer.Save();
        batch.Cursor = null;
        if (mode == Mode.Batch)
        {
            batch.MoveCursorToFirstEmpty();
            tweenAnimation.PlayForward();
        }
        else
            tweenAnimation.PlayBackwards();
        Refresh();
    }

    void RefreshBatch()
    {
        deckNumberText.Set(DeckNumber);
        // The name is hidden if it merely repeats the number. It is compared with the text just
        // set, so the line above has to come first.
        deckNameText.SetOrHide(buffer.DeckName == deckNumberText.Value ? null : buffer.DeckName);
        grid.Setup(View!.Name, buffer.Deck, buffer.LinkPlayerSubUnitIds, bonus, Properties.EnableBonusUnitDescending);
        // This is only a colour; OnClickConfirm tests the same condition again and answers with a
        // toast.
        confirmButton.SetColor(!buffer.Deck.IsEmptySubUnitSlots());
    }

    void Clear()
    {
        buffer.Clear();
        batch.MoveCursorToFirstEmpty();
        Refresh();
    }

    void OnClickCancel()
    {
        if (buffer.IsSaveRequired())
            Ask("TownMemberPartySelectCancel", $"{Batch}01", $"{Batch}02", Discard);
        else
            Discard();

        void Discard()
        {
            // Cancel has to come before SetMode, which saves whatever the buffer holds by then.
            buffer.Cancel();
            SetMode(Mode.Top);
        }
    }

    void OnClickConfirm()
    {
        if (buffer.Deck.IsEmptySubUnitSlots())
            this.ShowLocalizedToast($"{Batch}06");
        else if (buffer.IsRemoveLinkUnitFromSavedDeck())
            Ask("ConfirmChangesLinkUnitViewName", "ConfirmChanges", "ConfirmChangesLinkUnit", Confirm);
        else
            Confirm();
    }

    /// <summary>
    /// An unaligned cast only brings a toast, and confirming goes on. SetMode saves the buffer
    /// before RequestUpdate sends it.
    /// </summary>
    void Confirm()
    {
        if (!buffer.IsAligned())
            this.ShowLocalizedToast($"{Batch}05");
        SetMode(Mode.Top);
        RequestUpdate(Refresh);
    }

    void OnClickBatchClose()
    {
        // A yes closes the view without calling RequestUpdate, so the pending edits aren't sent
        // from here.
        if (IsDeckUpdateRequired || assignments.IsUpdateRequired)
            Ask("TownMemberPartySelectClose", $"{Batch}03", $"{Batch}04", () => CloseView());
        else
            CloseView();
    }
}
