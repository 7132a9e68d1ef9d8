/*
 * Leads a press on a draw button through its checks and questions to GachaExecute. OnClickGacha
 * stores the chosen payment and may open the equipment level warning; GachaExecuteTask then checks
 * the limits and prices and either asks for confirmation or draws directly. Answers to the dialogs
 * return through OnFinishResumeAnimationFrom, which repeats the checks that time can change. The
 * choice lives in Properties as a payment unit id and is looked up in the selected detail model
 * each time, so both must be present for a draw to go on. Subclasses supply the selection, the
 * scene and what follows a draw.
 */
using Korvane.Common;
using Korvane.Town.Gacha.Messages;

namespace Korvane.Town.Gacha;

/// <summary>The way from a press to a result, for the top screen and for drawing again from a result.</summary>
public abstract partial class TownGachaLayerBase<T> : DrawingLayer<T> where T : TownGachaPropertiesBase, new()
{
    /// <summary>
    /// The dialogs share one view, so this name is how the answer is told apart on return.
    /// </summary>
    const string EquipmentLevelConfirmationDialog = nameof(EquipmentLevelConfirmationDialog);
    const string ChangePaymentItemDialog = nameof(ChangePaymentItemDialog);

    public CommonPushButton pointRewardButton = null!;
    public GachaCouponButton couponButton = null!;

    protected abstract GachaSceneType GachaSceneType { get; }
    /// <summary>
    /// Null while nothing is selected; the press, the dialogs and the update then do nothing.
    /// </summary>
    protected abstract DetailModelBase? SelectDetailModel { get; }
    protected abstract GachaPickupType GachaPickupType { get; }

    /// <summary>The last draw was free, and goes without the play.</summary>
    protected bool IsEffectAllSkip { get; private set; }

    /// <summary>What the result on show was paid with.</summary>
    protected virtual GachaPaymentItemInfo? LastPaid => null;

    protected override string SkipTodayKeyPattern => PlayerPrefsKeys.SkipGachaResultConfirmToday;

    // It lies in the bag, since the layer may be built anew while a dialog is open.
    PaymentModel? SelectPaymentModel => SelectDetailModel?.FindPayment(Properties.PaymentUnitId);

    /// <summary>
    /// Only a repeated draw from a result may go unasked. The top screen always asks before a paid
    /// draw, and so does a duplication gacha everywhere.
    /// </summary>
    bool MaySkipConfirmation => GachaSceneType == GachaSceneType.Result && SelectDetailModel is not DuplicationGachaDetailModel;

    protected abstract void OnGachaExecuted(ResultModel result);

    protected abstract void OnOutOfTermError();

    /// <summary>The shared boxes are empty, or have been refilled.</summary>
    protected abstract void OnSharedBoxesChanged();

    /// <summary>
    /// Called after a dialog has closed without leading to a draw, to show choices or prices that
    /// may have changed.
    /// </summary>
    protected abstract void UpdateUI();

    protected override void InitializeOnce()
    {
        base.InitializeOnce();
        On<ClickGachaMessage>(message =>
        {
            // Both scenes listen to the same message, so each takes only the presses made in its
            // own.
            if (message.CurrentGachaScene == GachaSceneType)
                OnClickGacha(message);
        });
        pointRewardButton.OnClickUp.AddListener(OnClickPointReward);
    }

    protected virtual void OnClickGacha(ClickGachaMessage message)
    {
        // Must be set first, because SelectPaymentModel finds the payment by this id.
        Properties.PaymentUnitId = message.UnitId;
        if (SelectDetailModel is not { } detail || SelectPaymentModel is not { } payment)
            return;
        // The warning is for paid draws with oshi or hime, and only until it has been passed once.
        // The outcome is kept because OnEndExecuteRequest uses it to mark the warning as passed.
        Properties.IsOpenedConfirmationDialog = !Properties.IsCheckedConfirmation && !payment.IsFreePlay && payment.ItemType.IsOshiOrHime()
            && EquipmentLevelWarning.IsDue(detail, GachaPickupType, EntityRepository.Get<PlayerEntity>().Player.rank);
        if (Properties.IsOpenedConfirmationDialog)
            OpenEquipmentLevelWarning();
        else
            GachaExecuteTask();
    }

    protected override void OnFinishResumeAnimationFrom(string? viewName, Properties? properties)
    {
        switch (properties)
        {
            // IsConfirmed also uses up the answer. A refusal or a repeated answer doesn't match
            // and falls through to UpdateUI.
            case PopConsumptionConfirmProperties answer when IsConfirmed(answer):
                // The checkbox is offered only where skipping is allowed; elsewhere its value must
                // not overwrite the setting.
                if (MaySkipConfirmation)
                    SkipsConfirmationToday = answer.EnableCheckBox;
                // Boxes may have been refilled, or the payment item changed, while the question
                // was open, so both are checked again before paying.
                if (!IsRefusedBySharedBoxes(isGachaExecutionCanceled: true) && !IsRefusedByNewPrice())
                    GachaExecute();
                return;
            case PopCommonDialogProperties { ViewName: EquipmentLevelConfirmationDialog, ClickButtonType: ViewButtonType.Primary } warning:
                // Clears the name so that the same answer, if delivered again, can't start a
                // second draw.
                warning.ViewName = null;
                GachaExecuteTask();
                return;
            case PopTownGachaCouponDialogProperties coupon when SelectDetailModel is { } detail:
                GachaCache.ChooseCoupon(detail, coupon.UseCouponItemId);
                break;
        }
        if (SelectDetailModel is not null)
            UpdateUI();
    }

    /// <summary>Chooses anew what each option asks for, and shows all that can be spent here.</summary>
    protected void UpdatePaymentModels(params DetailModelBase[] details)
    {
        PaymentModel[] payments = [.. details.SelectMany(detail => detail.PaymentModels)];
        // The payments must be updated before the wallet is built, since it shows the items they
        // ask for.
        Array.ForEach(payments, payment => payment.UpdatePaymentModel());
        // One flag for the whole wallet: a single option priced in hime or oshi sets it on each
        // payment item. Coupons are added too; a missing coupon id is null, which fails the
        // comparison with NoCoupon.
        var isViewPaid = payments.Any(payment => payment.ItemType is ItemType.hime or ItemType.oshi);
        ShowWallet([
            .. payments.Select(payment => new WalletItem(payment.ItemType, payment.ItemId, isViewPaid)),
            .. from detail in details
               from id in new[] { detail.CouponModel?.LuckyCouponItemId, detail.CouponModel?.DiscountCouponItemId }
               where id > CouponModel.NoCoupon
               select new WalletItem(ItemType.consumable_item, id.Value)]);
    }

    protected void OnClickPointReward() =>
        ViewDirector.Push("TownGachaPointRewardDialog",
            new TownGachaPointRewardProperties { PointRewardModel = SelectDetailModel?.PointRewardModel });

    void GachaExecuteTask()
    {
        if (SelectDetailModel is not { } detail || SelectPaymentModel is not { } payment)
            return;
        // Runs before the other checks, as a detail that is played out can't be drawn whatever the
        // payment.
        if (detail.IsPlayedOut)
        {
            this.ShowLocalizedToast(
                detail is DuplicationGachaDetailModel ? "gacha.bills.done" : "TownGachaLayer-StepLimitErrorMessage");
            return;
        }
        // A free draw has no price to change, but it still needs boxes that can be drawn from.
        if (IsRefusedBySharedBoxes(isGachaExecutionCanceled: false) || (!payment.IsFreePlay && IsRefusedByNewPrice()))
            return;

        // Suppose the player has turned questions off for today and draws again from a result. If
        // the last draw used item 5 and the next would too, it goes straight on; if item 5 has run
        // out and the next asks for hime, the question opens. Draws without a question must pass
        // CanAfford here.
        if (!payment.IsFreePlay && !(MaySkipConfirmation && GoesUnasked(LastPaid, payment.GachaPaymentItemInfo)))
            OpenConfirmation(detail, payment);
        else if (this.CanAfford(payment.ItemType, payment.Quantity, payment.ItemId))
            GachaExecute();
    }

    /// <summary>
    /// True means the draw must stop, and the player has been told. The parameter changes only the
    /// words: after a confirmation the toast also says that the draw was canceled.
    /// </summary>
    bool IsRefusedBySharedBoxes(bool isGachaExecutionCanceled)
    {
        switch (SelectDetailModel)
        {
            case SharedBoxGachaDetailModel { Detail.IsOverNextResetAt: true }:
                this.ShowLocalizedToast(
                    isGachaExecutionCanceled ? RefilledAndCanceledKey : "TownGachaLayer-SharedBoxNextResetAtOverMessage");
                // Only a passed reset reloads the boxes. When all of them are at their maximum,
                // the toast is enough.
                OnSharedBoxesChanged();
                return true;
            case SharedBoxGachaDetailModel { IsAllSharedBoxesMax: true }:
                this.ShowLocalizedToast("TownGachaLayer-SharedBoxMaxErrorMessage");
                return true;
            default:
                return false;
        }
    }

    // The player never pays with something else than what the button showed.
    bool IsRefusedByNewPrice()
    {
        // A missing payment counts as not refused; GachaExecute stops on it by itself.
        if (SelectPaymentModel?.IsChangePaymentItem() != true)
            return false;
        // This dialog has only a way back. Its answer matches no case in
        // OnFinishResumeAnimationFrom, so the screen is updated and the player has to press again.
        ViewDirector.Push("CommonDialog", new CommonDialogProperties
        {
            ViewName = ChangePaymentItemDialog,
            Title = LocalizationText.Get("dialog_title_confirm"),
            Message = LocalizationText.Get("TownGachaConfirmDialogLayer-ChangePriorityUseItem"),
            BackButton = LocalizationText.Get("dialog_button_close"),
        });
        return true;
    }

    static void OpenEquipmentLevelWarning() => ViewDirector.Push("CommonDialog", new CommonDialogProperties
    {
        ViewName = EquipmentLevelConfirmationDialog,
        Title = LocalizationText.Get("TownGachaTopLayer-EquipmentLevelConfirmationDialog-Title"),
        Message = LocalizationText.Get("TownGachaTopLayer-EquipmentLevelConfirmationDialog-Message"),
        BackButton = LocalizationText.Get("dialog_button_cancel"),
        PrimaryButton = LocalizationText.Get("dialog_button_ok"),
    });

    void OpenConfirmation(DetailModelBase detail, PaymentModel payment)
    {
        var textKey = GachaButton.WordsFor(payment, GachaPickupType);
        // The question carries this view's name, which IsConfirmed compares, so another screen
        // doesn't take the answer.
        var question = Question(textKey, payment.ItemType, payment.ItemId, payment.Quantity, payment.Count);
        (question.EndAt, question.IsActiveCheckBox) = (Properties.EndAt, MaySkipConfirmation);
        // A coupon discount takes precedence: a discounted stepup_gacha shows
        // gacha.caution.coupon, not gacha.caution.stepup_gacha.
        question.CautionText = payment.IsDiscountForDisplay
            ? LocalizationText.Get("gacha.caution.coupon")
            : LocalizationText.Find($"gacha.caution.{detail.GachaType}");
        if (detail is not SharedBoxGachaDetailModel shared)
        {
            ViewDirector.Push(ConsumptionConfirmProperties.ViewName, question);
            return;
        }
        // Shared boxes use their own dialog, which takes over the question built above and adds
        // the state of the boxes.
        var withBoxes = question.As<GachaSharedBoxConfirmProperties>();
        (withBoxes.SharedBoxes, withBoxes.IsGenesisGacha) = (shared.Detail.shared_boxes, shared.IsGenesisGacha);
        ViewDirector.Push("TownGachaSharedBoxConfirmDialog", withBoxes);
    }
}
