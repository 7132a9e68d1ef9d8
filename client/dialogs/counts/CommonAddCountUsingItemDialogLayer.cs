/*
 * Lets the player spend tickets on more tries, either for the boss or for an event raid.
 * InitializeOnce settles the raid and the ticket, which all later steps use, and closes the view
 * when no ticket fits. OnLayerAppear refreshes the numbers and the slider. Pressing use checks
 * Refusal, then sends the boss or the event request and ends in Finish; the other button replaces
 * this dialog with the one that sells tries for currency.
 */
using Korvane.Common.Item;
using BankDialogType = Korvane.Common.CommonAddCountUsingBankDialogLayer.DialogType;

namespace Korvane.Common;

/// <summary>Trades tickets for tries, one for one, or hands over to the sheet that sells them.</summary>
public sealed class CommonAddCountUsingItemDialogLayer : ViewLayer<CommonAddCountUsingItemDialogProperties>
{
    /// <summary>
    /// Caps the slider for the boss only; event tickets are limited by the number owned.
    /// </summary>
    const int ProduceBossCountMax = 50;

    public CommonUniqueDialog dialog = null!;
    public ItemSummary summary = null!;
    public Text remainingText = null!;
    public Text thenText = null!;
    public AmountSlider amount = null!;

    (ItemType Type, int Id) ticket;
    GameEventRaidInfo? raid;

    public enum DialogType { ProduceBoss = 0, ProduceLessonStage = 1, RealEvent = 2 }

    long Possession => ticket.Type.ToPossession(ticket.Id);
    /// <summary>
    /// Without a raid the purchase is for the boss, which is paid in hime.
    /// </summary>
    ItemType Currency => raid?.RaidType.ToAddingChallengeCountNeedItemType() ?? ItemType.hime;

    /// <summary>The key of the toast that says why no ticket can be used now.</summary>
    string? Refusal => Possession < amount.Value ? "CommonAddCountUsingItemDialogLayer-ToastMessage2"
        : !summary.IsWithinPeriod ? "UseStartErrorMessage"
        : raid is { IsOpenTime: false } ? "CommonAddCountUsingCoinDialogLayer-RaidNotOpened-ToastMessage"
        : null;

    public static DialogType ToDialogType(ConsumableItemData item)
    {
        if (item.EffectType != ConsumableItemEffectType.produce_boss_challenge_ticket)
            Log.Error($"回数追加に対応していない消費アイテム Id = {item.Id}");
        return DialogType.ProduceBoss;
    }

    protected override void InitializeOnce()
    {
        // Must come before FindTicket, which reads the event's ticket from this raid. Outside
        // events it stays null, and the rest of the class takes that as the sign for the boss.
        raid = Properties.DialogType == DialogType.RealEvent ? Properties.As<RaidAddCountUsingItemDialogProperties>().Raid : null;
        ticket = FindTicket();
        // Accepts only a consumable item or a medal with an id other than 0. FindTicket gives id 0
        // when the raid has no terms for adding tries or no boss ticket exists, so those cases end
        // here too.
        if (ticket is not (ItemType.consumable_item or ItemType.medal, not 0))
        {
            Log.Error($"No item buys tries of the kind {Properties.DialogType}.");
            CloseViewWhenOnTop();
            return;
        }
        var currencyAnswer = dialog.GetCommonDialogButton(ButtonType.Normal1)!;
        currencyAnswer.Node.SetActive(!Properties.IsDisableCoinButton);
        currencyAnswer.Set(LocalizationText.Format("UseItemFormat", Currency.ToName(0)));
        dialog.OnAnswer(ButtonType.Normal1, OnClickUsingBank);
        dialog.OnAnswer(ButtonType.Normal2, OnClickUse);
        this.OpenUntilClosed(dialog, new PopAddCountUsingItemDialogProperties());
    }

    /// <summary>
    /// Reads everything again at each appearance, as tickets and tries may have changed while
    /// another view was on top.
    /// </summary>
    protected override void OnLayerAppear()
    {
        if (dialog.DialogState == DialogState.Closed)
            return;
        // An event uses the raid's own count. Otherwise the boss's count is taken, or 0 when there
        // is no boss.
        var remaining = raid?.challenge_count.remaining_count ?? EntityRepository.Get<ProduceEntity>().Boss?.RemainingChallengeCount ?? 0;
        summary.Setup(ticket.Type, ticket.Id);
        remainingText.Set(remaining);
        // With 80 tickets the boss allows 50 at once, an event all 80.
        var most = raid is null ? Math.Min(Possession, ProduceBossCountMax) : Possession;
        // The callback keeps the remaining number of this appearance: 2 left and 3 chosen show 5.
        amount.Setup(most, amount.Value, count =>
        {
            thenText.Set(remaining + count);
            dialog.GetCommonDialogButton(ButtonType.Normal2)!.Set(LocalizationText.Format("count.use", count));
        });
        // Has to follow the slider's setup, because Refusal compares the tickets owned with the
        // chosen amount. It is not run again when the slider moves, so OnClickUse asks Refusal
        // once more.
        dialog.SetButtonInteractableColorByType(ButtonType.Normal2, Refusal is null);
    }

    (ItemType, int) FindTicket() => Properties.DialogType switch
    {
        DialogType.RealEvent when raid?.ChallengeCountAddable is { } terms =>
            (terms.ChallengeCountAdditionalItemType, terms.ChallengeCountAdditionalItemId),
        DialogType.ProduceBoss => (ItemType.consumable_item, MasterDataManager.Current.ConsumableItem
            .FirstWith(item => item.EffectType, ConsumableItemEffectType.produce_boss_challenge_ticket)?.Id ?? 0),
        _ => default,
    };

    void OnClickUse()
    {
        // Read once, so the request and the toast name the same number even if the slider moves
        // before the answer arrives.
        var count = amount.Value;
        // Covers too few tickets, an item outside its period and a closed raid, in that order;
        // only the first is shown, and nothing is sent.
        if (Refusal is { } key)
            this.ShowLocalizationFormatToast(key, ticket.Type.ToName(ticket.Id));
        else if (raid is not null)
            UseOnEvent(raid, count);
        else
        {
            this.Send(
                new ProduceBossAddChallengesRequest { payment_type = (int)ProducePaymentType.ticket, quantity = count },
                _ => Finish("ProduceBossAddChallengesResponse-ToastMessage", count));
        }
    }

    /// <summary>
    /// The success toast uses the same text key as the event purchase in the bank dialog, so a
    /// change to its wording shows in both.
    /// </summary>
    void UseOnEvent(GameEventRaidInfo info, int count) => this.Send(
        new GameEventChallengeCountPurchaseByItemRequest
        {
            item_id = ticket.Id,
            item_type = (int)ticket.Type,
            quantity = count,
            raid_id = info.raid_id,
            raid_mode = info.raid_mode,
            raid_type = info.raid_type,
        },
        _ => Finish("GameEventChallengeCountPurchaseByCoinResponse-ToastMessage", info.GameEvent?.NameOneliner(), count),
        new Town.Live.GameEvent.GameEventErrorHandler().Handle);

    void Finish(string toastKey, params ReadOnlySpan<object?> args)
    {
        this.ShowLocalizationFormatToast(toastKey, args);
        dialog.Close();
    }

    /// <summary>
    /// Replaces this dialog instead of stacking on it, so the player does not come back here after
    /// buying. The boss variant sets no currency and gets the default, while an event passes its
    /// currency and the three values by which the other dialog finds the raid again.
    /// </summary>
    void OnClickUsingBank() => ViewDirector.Replace(CommonAddCountUsingBankDialogLayer.ViewName, raid is null
        ? new CommonAddCountUsingBankDialogProperties { DialogType = BankDialogType.ProduceBoss }
        : new RaidAddCountUsingBankDialogProperties
        {
            DialogType = BankDialogType.RealEvent,
            NeededItemType = Currency,
            RaidId = raid.raid_id,
            RaidType = raid.RaidType,
            RaidMode = raid.RaidMode,
        });
}
