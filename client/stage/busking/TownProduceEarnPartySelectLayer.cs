/*
 * Edits a working copy of the earn deck, deckIds, which Reload fills from the entity and Exchange
 * changes with the choice made in the unit selection view. A click on a slot opens that view or
 * explains why the deck cannot change now, and OnLayerResumeFrom acts on what each opened view
 * hands back. Nothing is sent before OnClickClose, which compares the copy with the entity's deck
 * and leaves the dialog open until the request succeeds.
 */
namespace Korvane.Town.ProduceEarn;

/// <summary>Edits the earn deck, and sends it when it closes. What has been earned must be claimed first.</summary>
public sealed class TownProduceEarnPartySelectLayer : ViewLayer
{
    public const string EarnReceiveConfirmationMessage = nameof(EarnReceiveConfirmationMessage);

    public CommonUniqueDialog dialog = null!;

    /// <summary>The slots; each has a thumbnail in it.</summary>
    public List<CommonPushButton> slots = [];

    /// <summary>The way out of a deck that the server has refused.</summary>
    public CommonPushButton discardButton = null!;

    /// <summary>
    /// Holds no gaps: the position in the list is the slot's index, and a slot past the end reads
    /// as id 0, which stands for empty.
    /// </summary>
    List<int> deckIds = [];

    static PlayerProduceEarnEntity Earn => EntityRepository.Get<PlayerProduceEarnEntity>();

    protected override void OnLayerAppearOnce()
    {
        foreach (var (index, slot) in slots.Index())
            slot.OnClickUp.AddListener(() => OnClickSlot(index));
        // The back button must not close the dialog by itself, because OnClickClose may first have
        // to send the deck and wait for the answer.
        dialog.IsClickBackButtonAutoClose = false;
        dialog.OnAnswer(ButtonType.Back, OnClickClose);
        discardButton.OnClickUp.AddListener(() => dialog.Close());
        this.OpenUntilClosed(dialog);
        Reload();
    }

    protected override void OnLayerResumeFrom(string viewName, Properties? properties)
    {
        // Returning from a claim drops unsent edits and takes the entity's deck again, as a claim
        // can reset the deck. A yes to claiming first goes straight on to the received view,
        // unless the over-limit question opens; its yes then comes back through this same method.
        if (viewName == TokenPower.ReceivedViewName)
            Reload();
        else if (properties is PopTownProduceEarnUnitSelectProperties choice)
            Exchange(choice.RemovePlayerSubUnitId, choice.SelectedPlayerSubUnitId);
        else if (properties.IsYesTo(ProduceEarnUtility.OverLimitConfirmationViewName)
            || (properties.IsYesTo(EarnReceiveConfirmationMessage) && !ProduceEarnUtility.OpenOverLimitConfirmationDialogIfNeeded(this)))
            ViewDirector.Push(TokenPower.ReceivedViewName);
    }

    static void TellUnlockCondition()
    {
        // Picks the nearest higher limit: at a limit of 3, rows for 2, 3, 4 and 5 give the row for
        // 4. At the highest limit there is no such row, and the click is merely logged.
        var next = MasterDataManager.Current.PlayerEarnDeckSubUnitLimit
            .Where(row => row.LimitMemberCount > Earn.LimitUnitCount).MinBy(row => row.LimitMemberCount);
        if (next is null)
        {
            Log.Info($"次のEarn編成制限解除のデータがありません。現在上限:{Earn.LimitUnitCount}");
            return;
        }
        var message = LocalizationText.Format(
            "TownProduceEarnPartySelectLayer-LimitUnitCountExceptLite", Earn.UnitAwakenCount, next.UnitAwakenCount);
        Questions.Notice("UnlockedConditions", message, "oil").Push();
    }

    static void AskToClaimFirst()
    {
        var question = Questions.Confirm(
            EarnReceiveConfirmationMessage, LocalizationText.Get("TownProduceEarnPartySelectLayer-EarnReceiveConfirmationMessage"));
        (question.Title, question.PrimaryButton) = (LocalizationText.Get("ConfirmClaim"), LocalizationText.Get("ClaimShort"));
        question.Push();
    }

    static void TellLimitIsReached()
    {
        var error = MasterDataManager.Current.Error
            .FirstWith(row => row.NameType, ErrorNameType.KorvaneEarnProduceExchangeSecondsLimitForDeckAssignmentError);
        Questions.Notice("dialog_title_confirm", error?.Message ?? "", "crate").Push();
    }

    void OnClickSlot(int index)
    {
        // The order matters: a locked slot is explained whatever has been earned, and a reached
        // limit comes before the request to claim, since TokenPower turns claims away in that
        // state.
        if (index >= Earn.LimitUnitCount)
            TellUnlockCondition();
        else if (Earn.IsReceiveLimit)
            TellLimitIsReached();
        else if (Earn.IsReceive)
            AskToClaimFirst();
        else
        {
            ViewDirector.Push("TownProduceEarnUnitSelect", new TownProduceEarnUnitSelectProperties
            {
                SelectedPlayerSubUnitId = deckIds.ElementAtOrDefault(index), DeckPlayerSubUnitIds = [.. deckIds],
            });
        }
    }

    void Reload()
    {
        deckIds = [.. Earn.GetInDeckSubUnits().Select(unit => unit.id)];
        Refresh();
    }

    void Exchange(int leavingId, int joiningId)
    {
        // The place must be read before the removal. From [11, 12, 13], leaving 12 and joining 20
        // gives [11, 20, 13], and joining 0 gives [11, 13]. Leaving 0, an empty slot, is not
        // found, so the newcomer goes to the end. Two zeros change nothing.
        var place = deckIds.IndexOf(leavingId);
        deckIds.Remove(leavingId);
        if (joiningId != 0)
            deckIds.Insert(place < 0 ? deckIds.Count : place, joiningId);
        Refresh();
    }

    void Refresh()
    {
        foreach (var (index, slot) in slots.Index())
        {
            var unit = Earn.GetSubUnitOrNull(deckIds.ElementAtOrDefault(index));
            slot.IsLocked = index >= Earn.LimitUnitCount;
            slot.Node.GetBelow<ProduceEarnAvatarThumbnail>()!.Setup(unit is null ? null : ProduceEarnUnitModel.InSlot(unit));
        }
    }

    void OnClickClose()
    {
        // Order counts too, so the same units in other places are sent as a new deck.
        if (deckIds.SequenceEqual(Earn.InDeckPlayerSubUnitIds))
        {
            dialog.Close();
            return;
        }
        var request = new EarnProduceDeckAssignmentRequest { player_sub_unit_ids = [.. deckIds] };
        // If the request is given up, the dialog stays open and the discard button appears, which
        // closes without sending.
        this.Send(request, _ => dialog.Close(), onGivenUp: () => discardButton.Node.SetActive(true));
    }
}
