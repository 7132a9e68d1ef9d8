/*
 * Holds the flow that the tombola's top screen and its result share: a press, an optional
 * question, the draw request and the change to the new tub. Both work on one property bag, where
 * the selected tub, the chosen payment and the last result live, and GachaSceneType tells them
 * apart. A press either draws at once or pushes a dialog, whose answer arrives in
 * OnFinishResumeAnimationFrom. Subclasses supply the display through UpdateUI and the next step
 * through OnGachaExecuted and OnOutOfTermError.
 */
using Korvane.Common;
using Korvane.Town.Gacha;
using Pellox.Town.LimitedGacha.Messages;

namespace Pellox.Town.LimitedGacha;

/// <summary>Drawing from a tub and going on to the next, for the tombola's top screen and for its result.</summary>
public abstract class LimitedGachaLayerBase : DrawingLayer<LimitedGachaProperties>
{
    public Node contentRoot = null!;
    public LimitedGachaButtonGroup buttonGroup = null!;
    public LimitedGachaPickupInformation pickupInformation = null!;
    public LimitedGachaLineupDetail lineupDetail = null!;
    public LimitedGachaChurn churn = null!;
    public CommonPushButton resetButton = null!;
    public CommonPushButton stopEmptyPickupButton = null!;

    protected abstract GachaSceneType GachaSceneType { get; }
    protected bool IsActiveScene => Properties.GachaSceneType == GachaSceneType;
    protected override string SkipTodayKeyPattern => PlayerPrefsKeys.SkipLineupGachaResultConfirmToday;

    /// <summary>
    /// Looks the payment up by id on each read, so it follows the selected tub after an Update and
    /// is null if the id is not among its payments.
    /// </summary>
    PaymentModel? SelectPaymentModel =>
        Properties.SelectDetailModel?.PaymentModels.FirstWith(payment => payment.PaymentUnitId, Properties.PaymentUnitId);

    protected abstract void OnGachaExecuted();

    protected abstract void OnOutOfTermError();

    protected abstract void UpdateUI();

    protected override void InitializeOnce()
    {
        base.InitializeOnce();
        On<ClickGachaMessage>(message =>
        {
            // The message carries the scene of the pressed button, so a layer ignores presses
            // meant for the other scene.
            if (message.CurrentGachaScene == GachaSceneType)
                OnClickGacha(message.PaymentUnitId);
        });
        // Only a press stores the wish. ShowTub may show the switch as off without changing it.
        stopEmptyPickupButton.OnClickUp.AddListener(() => Properties.IsStopEmptyPickup = stopEmptyPickupButton.IsOn);
        resetButton.OnClickUp.AddListener(OpemResetConfirm);
    }

    protected override void OnFinishResumeAnimationFrom(string? viewName, Properties? properties)
    {
        // Leaves the answer to the layer whose scene is current, and does nothing until a tombola
        // is selected.
        if (!IsActiveScene || Properties.SelectDetailModel is not { } selected)
            return;
        if (properties is PopTownLimitedGachaResetConfirmProperties { CanReset: true } reset)
        {
            // The answer is used up before the request goes out, so the same properties cannot
            // start a second reset.
            reset.CanReset = false;
            RequestResetLineup(selected);
        }
        else if (properties is PopConsumptionConfirmProperties answer && IsConfirmed(answer))
        {
            // Only the question asked from the result has an active check box, so an answer at the
            // top screen must not overwrite the setting.
            if (GachaSceneType == GachaSceneType.Result)
                SkipsConfirmationToday = answer.EnableCheckBox;
            GachaExecute(selected);
        }
        else
            UpdateUI();
    }

    /// <summary>Shows a tub on the page and on the buttons.</summary>
    /// <param name="isReset">It is not the one that the next draw would come from.</param>
    protected void ShowTub(LimitedGachaDetailModel tub, bool isReset)
    {
        // The payments are refreshed before the buttons read them for their price and colour.
        Array.ForEach(tub.PaymentModels, payment => payment.UpdatePaymentModel());
        ShowWallet(tub.PaymentModels.Select(payment => new WalletItem(payment.ItemType, payment.ItemId)));
        buttonGroup.Setup(tub, GachaSceneType, isInteractable: !isReset);
        pickupInformation.Setup(tub.PickupItems, canHideLeftCount: false);
        lineupDetail.Setup(tub);
        churn.Setup(tub);

        resetButton.Node.SetActive(tub is { ResetConditionType: ResetConditionType.pickup, HasPickup: true });
        // The colour is only a hint. A press still reaches OpemResetConfirm, which decides by the
        // selected tub and not by the one shown.
        resetButton.SetColor(!isReset && tub.CanReset);
        stopEmptyPickupButton.Node.SetActive(tub.HasPickup);
        stopEmptyPickupButton.IsInteractable = !isReset && !tub.IsReceivedAllPickupItem;
        stopEmptyPickupButton.IsOn = !isReset && StopsAtLastTopPrize(tub);
    }

    protected void OpemResetConfirm()
    {
        // The dialog opens only if the top prizes are gone and other lots are left. Otherwise a
        // toast tells whether the last result was already reset or the condition is not met yet.
        if (Properties.SelectDetailModel is { CanReset: true } tub)
            ViewDirector.Push("TownLimitedGachaResetConfirmDialog", new TownLimitedGachaResetConfirmProperties { SelectDetailModel = tub });
        else
            this.ShowLocalizedToast(Properties.Result is { IsReset: true } ? "tombola.reset.done" : "tombola.reset.not_yet");
    }

    protected void OnErrorResponse(ErrorData error)
    {
        // Maintenance has its own dialog that leaves the tombola, so it ends here. Of the other
        // errors only the out-of-term one is handled.
        if (LimitedGachaErrors.ShowMaintenance(error) || error.NameType != ErrorNameType.KorvaneLimitedGachaOutOfTermError)
            return;
        this.ShowLocalizedToast(OutOfTermKey);
        OnOutOfTermError();
    }

    // The player's wish outlasts the tub: it is there again for the next one's top prizes.
    bool StopsAtLastTopPrize(LimitedGachaDetailModel tub) => Properties.IsStopEmptyPickup && !tub.IsReceivedAllPickupItem;

    void OnClickGacha(int paymentUnitId)
    {
        var isAgain = GachaSceneType == GachaSceneType.Result;
        // Stored first, because SelectPaymentModel reads this id on the next line.
        Properties.PaymentUnitId = paymentUnitId;
        if ((isAgain && YieldsToNextDay()) || SelectPaymentModel is not { } payment)
            return;
        if (isAgain && GoesUnasked(Properties.Result?.PaidWith, payment.ToPaymentInfo()))
        {
            // Without a question the price is checked here, before anything is sent. If the player
            // cannot afford it, the press ends without a draw.
            if (this.CanAfford(payment.ItemType, payment.TotalPrice, payment.ItemId))
                GachaExecute(Properties.SelectDetailModel!);
            return;
        }
        var question = Question("tombola.confirm", payment.ItemType, payment.ItemId, payment.TotalPrice, payment.ExecuteCount);
        question.IsActiveCheckBox = isAgain;
        // The caution needs the top screen, the stop switch in effect and several draws: 10 draws
        // with a top prize left show it, a single draw does not.
        if (!isAgain && StopsAtLastTopPrize(Properties.SelectDetailModel!) && payment.ExecuteCount > 1)
            question.CautionText = LocalizationText.Get("tombola.caution");
        ViewDirector.Push(ConsumptionConfirmProperties.ViewName, question);
    }

    void GachaExecute(LimitedGachaDetailModel tub)
    {
        // The payment is looked up again, since a dialog may have been open between the press and
        // this call.
        if (SelectPaymentModel is not { } payment)
            return;
        var request = tub.GetRequest(payment, StopsAtLastTopPrize(tub));
        SendDraw(request, response =>
        {
            // Taken before Update, because Emptied copies the old record. If the draw brought a
            // new tub, the result can still show the old one with nothing left.
            var drawnFrom = response.is_reseted ? tub.Emptied(isLeftCountClear: true) : tub;
            tub.Update(response.gacha_detail);
            // The stop flag and the payment come from the request, as the tub has already moved
            // on: its top prizes may be gone, which would change StopsAtLastTopPrize.
            Properties.Result = new(response, drawnFrom, request.is_stop_empty_pickup) { PaidWith = request.payment_item_info };
            (Properties.Histories, Properties.IsOpenResetOnece) = (null, false);
            // Reads the count from the new record, so the entity is marked completed only if
            // nothing is left after this draw.
            if (tub.IsReceivedAll)
                EntityRepository.GetOrNull<LimitedGachaEntity>()?.UpdateCompleted(tub.GachaId);
            HideWallet();
            OnGachaExecuted();
        }, OnErrorResponse);
    }

    void RequestResetLineup(LimitedGachaDetailModel tub) =>
        this.Send(new LimitedGachaResetRequest { limited_gacha_id = tub.GachaId }, response =>
        {
            // The result gets the tub while it still holds the record from before the reset; the
            // next line replaces that record in the same instance.
            Properties.Result?.SetResetState(tub);
            tub.Update(response.gacha_detail);
            this.ShowLocalizedToast("tombola.reset.done");
            UpdateUI();
        }, OnErrorResponse);
}
