/*
 * Lets the player choose how many tries or how much room to buy, and shows what that costs.
 * InitializeOnce checks that the kind can be sold and wires the buttons; OnLayerAppear then reads
 * a fresh CountOffer, on which the totals, the slider and the texts depend. Moving the slider runs
 * ShowChoice, and pressing buy runs OnClickUse, which refuses or goes on to Buy. However the
 * dialog is closed, OnClosed returns the answer, which for PvpExBattle also carries errors.
 */
using Korvane.Common.Shop;
using Korvane.Town.Live.PvpEx;

namespace Korvane.Common;

/// <summary>Sells more tries or more room, at rising prices. Its words are the texts "count.(type).…".</summary>
public sealed partial class CommonAddCountUsingBankDialogLayer : ViewLayer<CommonAddCountUsingBankDialogProperties>
{
    public const string ViewName = "CommonAddCountUsingBankDialog";

    /// <summary>The most in one go, where the table has no end.</summary>
    public const int LimitAddCount = 100;

    public CommonUniqueDialog dialog = null!;
    public Text confirmText = null!;
    public Text cautionText = null!;
    public Text heldTitleText = null!;
    public Text heldText = null!;
    public Text thenText = null!;
    public Node remainingRoot = null!;
    public Text remainingText = null!;
    public Text vipLevelText = null!;
    public AmountSlider amount = null!;
    public Price price = null!;
    public Text requiredCoinCountText = null!;
    public CommonPushButton priceListButton = null!;

    /// <summary>
    /// One object for the dialog's whole life, so errors noted at a click or by a failed request
    /// are still there when OnClosed returns it.
    /// </summary>
    readonly PopAddCountUsingBankPvpExProperties cupAnswer = [];
    CountOffer offer = null!;
    PvpExTermErrorHandler? termErrorHandler;

    /// <summary>
    /// The member names are part of the text keys and of the node states, so renaming one means
    /// renaming those as well.
    /// </summary>
    public enum DialogType
    {
        ProduceBoss = 0,
        ProduceLessonStage = 1,
        PvpBattle = 2,
        EquipmentPossessionLimit = 3,
        RealEvent = 4,
        BackstageGaugeExtension = 5,
        UnitPossessionLimit = 6,
        PvpExBattle = 7,
    }

    DialogType Type => Properties.DialogType;
    ItemType Currency => Properties.NeededItemType;
    long Holding => Currency.ToPossession(Properties.NeededItemId);
    /// <summary>
    /// Depends on the slider's value at the time of reading, so the price shown, the check for
    /// enough money and the request agree as long as the slider has not moved.
    /// </summary>
    long Total => offer.Rows.CalcTotalNeededCount(offer.Bought, amount.Value);
    bool IsRoom => Type is DialogType.EquipmentPossessionLimit or DialogType.UnitPossessionLimit;
    bool IsShut => Type == DialogType.PvpExBattle && Properties.IsDisableUseButton;
    /// <summary>
    /// Remaining is null when there is no limit. Null does not equal 0, so an unlimited offer
    /// counts as purchasable.
    /// </summary>
    bool IsNoRemainingAddCount => IsShut || offer.Remaining == 0;

    protected override void InitializeOnce()
    {
        // Leaves before any listener is attached or the dialog is opened, so the rest of the setup
        // can count on a known currency and an existing offer.
        if (Currency is not (ItemType.hime or ItemType.oshi) || CountOffer.Of(Properties) is null)
        {
            Log.Error($"Nothing of the kind {Type} is sold for {Currency}.");
            CloseViewWhenOnTop();
            return;
        }
        // Stays null for the other kinds, and HasCupMovedOn and OnClosed use that to tell the cup
        // apart.
        if (Type == DialogType.PvpExBattle)
            termErrorHandler = PvpExTermErrorHandler.Create(Properties.OpenedAt, default);
        Node.SetState($"{Type}", true);
        heldTitleText.Set(Words("held"));
        confirmText.Set(Words("confirm", Currency.ToName(Properties.NeededItemId)));
        priceListButton.OnClickUp.AddListener(OnClickPriceList);
        dialog.OnAnswer(ButtonType.Normal1, OnClickUse);
        dialog.OnClosed.AddListener(OnClosed);
        dialog.Open(new(Words("title")));
    }

    /// <summary>
    /// Runs again when the player comes back, for example from the price list, so holdings and
    /// limits are read anew and the slider is set up with its previous value. A dialog already
    /// closed is left alone, which also keeps the wallet bar from being raised again.
    /// </summary>
    protected override void OnLayerAppear()
    {
        if (dialog.DialogState == DialogState.Closed || CountOffer.Of(Properties) is not { } current)
            return;
        offer = current;
        heldText.Set(offer.Held);
        cautionText.Set(Words("caution", offer.AddQuantity));
        remainingRoot.SetActive(offer.Remaining is not null);
        remainingText.Set(offer.Remaining);
        vipLevelText.Set(EntityRepository.Get<PlayerEntity>().Player.VipLevel);
        amount.Setup(IsShut ? 0 : offer.MostPayable(Currency, Holding), amount.Value, ShowChoice);
        Broker.Default.Publish(new ActiveWalletBar(true, [new(Currency)], IsSpecialCommercialCode: true));
    }

    /// <summary>
    /// For PvpBattle and the part "held" the key is "count.PvpBattle.held".
    /// </summary>
    string Words(string part, params ReadOnlySpan<object?> args) => LocalizationText.Format($"count.{Type}.{part}", args);

    /// <summary>
    /// A count is a number of purchases, each worth AddQuantity. With 100 held, AddQuantity 5 and a
    /// count of 3, the button is given 3 and 15, and the resulting total reads 115.
    /// </summary>
    void ShowChoice(int count)
    {
        var canPay = price.SetupCost(IsNoRemainingAddCount ? 0 : Total, Currency, Properties.NeededItemId);
        dialog.SetButtonInteractableColorByType(ButtonType.Normal1, canPay && !IsNoRemainingAddCount);
        dialog.GetCommonDialogButton(ButtonType.Normal1)!
            .Set(IsNoRemainingAddCount ? LocalizationText.Get("dialog_button_buy") : Words("buy", count, count * offer.AddQuantity));
        thenText.Set(offer.Held + (IsNoRemainingAddCount ? 0 : count * offer.AddQuantity));
        // The price after this purchase: with 4 bought and a count of 2 it is that of the 7th.
        // Once the count reaches Remaining there is no next one; an unlimited offer never meets
        // that test, since comparing with null is false.
        var next = count >= offer.Remaining ? null : offer.Rows.PriceOf(offer.Bought + count + 1);
        requiredCoinCountText.Value = IsShut
            ? LocalizationText.Get("CurrentlyOutsidePeriod")
            : LocalizationText.Format(next is null ? "count.last" : "count.next", next);
        if (!IsNoRemainingAddCount)
            return;
        // Comes after SetupCost, so that these words and not a price of 0 are what the player
        // sees.
        amount.valueText.Value = price.priceValue.Value = LocalizationText.Get("count.none");
    }

    /// <summary>
    /// The first matching reason wins. The cup's term is checked before the remaining number,
    /// because a number read in an earlier term says nothing about the present one.
    /// </summary>
    void OnClickUse()
    {
        if (IsShut)
            this.ShowLocalizedToast("CurrentlyOutsidePeriod");
        else if (HasCupMovedOn())
            dialog.Close();
        else if (IsNoRemainingAddCount)
            this.ShowLocalizedToast($"CommonAddCountUsingBankDialogLayer-ToastMessage{(IsRoom ? 2 : 1)}");
        else if (this.CanAfford(Currency, Total, Properties.NeededItemId))
            Buy(amount.Value);
    }

    bool HasCupMovedOn()
    {
        if (termErrorHandler is null)
            return false;
        cupAnswer.IsClickedUseError = termErrorHandler.HasTermError();
        // The reset is asked about only when the term itself is in order, so at most one of the
        // two flags is set by a click.
        cupAnswer.IsChallengeCountResetError = !cupAnswer.IsClickedUseError && termErrorHandler.HasChallengeCountResetError();
        return cupAnswer.IsClickedUseError || cupAnswer.IsChallengeCountResetError;
    }

    void OnClickPriceList() => ViewDirector.Push("CommonAddCountPriceListDialog", new CommonAddCountPriceListDialogProperties
    {
        AddCountMasterData = [.. offer.Rows],
        AddedCount = offer.Bought,
        TitleLocalization = IsRoom ? "CommonAddCountPriceListDialogLayer-EquipmentTitle" : null,
    });

    /// <summary>
    /// The term flags are copied here and not at the click, so they reach the opener even if the
    /// player simply closes the dialog.
    /// </summary>
    void OnClosed()
    {
        if (termErrorHandler is { } term)
            (cupAnswer.IsOutOfTermError, cupAnswer.IsNextTermError) = (term.IsOutOfTermError, term.IsNextTermError);
        this.CloseWithWallet(termErrorHandler is null ? new PopAddCountUsingBankDialogProperties() : cupAnswer);
    }
}
