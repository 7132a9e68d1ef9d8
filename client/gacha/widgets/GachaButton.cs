/*
 * Draws one payment option and reports its press without running the draw itself. Setup fills the
 * button and can be called again for another payment; if a free draw is still to come, it starts a
 * one-second countdown. CountDown rewrites the comment and, once the time has passed, publishes
 * ChangedFreeTimeMessage so that the screen can fetch new details. Announce also serves the video
 * button, so both kinds of press arrive as a ClickGachaMessage.
 */
using Korvane.Town.Gacha.Messages;

namespace Korvane.Town.Gacha;

/// <summary>One payment option. A press only says so; the screen of its scene runs the draw.</summary>
public sealed class GachaButton : Component
{
    const int LimitCountCommentIndex = 0;

    public CommonPushButton button = null!;
    public CommonItemIcon iconImage = null!;
    public Text countText = null!;
    public Text quantityText = null!;
    public Node commentTextRoot = null!;
    public Text commentText = null!;
    public Node paidText = null!;
    public Node discountIcon = null!;
    public Text discountText = null!;
    public CommonBadge commonBadge = null!;

    PaymentModel? model;
    GachaSceneType currentGachaScene;
    IDisposable? nextFreeTimeDisposable;

    /// <summary>The family of texts that asks for a draw, in the words for what it brings. Its "yes" is also on the button.</summary>
    public static string WordsFor(PaymentModel payment, GachaPickupType pickupType) => payment.IsSharedBoxLimitedGacha ? "tombola.confirm"
        : pickupType == GachaPickupType.equipment ? "gacha.props.confirm"
        : "gacha.confirm";

    /// <summary>Tells the tutorial and the screen of that scene about a press.</summary>
    public static void Announce(PaymentModel payment, GachaSceneType scene)
    {
        // This message names the Result scene whatever was pressed; the scene of the press goes in
        // the next one.
        Broker.Default.Publish(new CurrentGachaSceneNotificationMessage(GachaSceneType.Result));
        TownBroker.Current.Publish(new ClickGachaMessage(payment.UnitId, scene));
    }

    /// <param name="isRefusing">It looks grey but takes the press, so that the screen can say why not.</param>
    public void Setup(PaymentModel payment, GachaSceneType scene, GachaPickupType pickupType, bool isRefusing = false)
    {
        (model, currentGachaScene) = (payment, scene);
        countText.Value = LocalizationText.Format($"{WordsFor(payment, pickupType)}.yes", payment.Count);
        iconImage.Node.SetActive(!payment.IsFreePlay);
        iconImage.Setup(payment.ItemType, payment.ItemId);
        quantityText.Value = payment.IsFreePlay ? LocalizationText.Get("gacha.free") : payment.Quantity.ToDigitSeparatorString();
        paidText.SetActive(payment.ItemType.IsPaid());
        commonBadge.SetActive(payment.IsFreePlay);
        discountIcon.SetActive(payment.IsDiscountForDisplay);
        discountText.Set(payment.DiscountRate);
        SetCommentText(payment);

        // A payment over its limit blocks the press unless isRefusing is set; one that is only
        // short looks grey but still takes it.
        button.IsInteractable = isRefusing || !payment.IsLimitOver;
        button.SetColor(!isRefusing && !payment.IsLimitOver && !payment.IsShort);

        // Without this, a button set up again would go on counting for its old payment too.
        nextFreeTimeDisposable?.Dispose();
        if (payment is { IsNextFreeTime: true, IsLimit: false })
            nextFreeTimeDisposable = Timers.Every(1, () => CountDown(payment), Clock.Unscaled).AddTo(this);
    }

    protected override void OnCreated() => button.OnClickUp.AddListener(() => Announce(model!, currentGachaScene));

    void CountDown(PaymentModel payment)
    {
        // The timer runs on while the button is hidden, so the text and the message catch up at
        // the first tick after it shows again.
        if (!Node.ActiveInHierarchy)
            return;
        SetCommentText(payment);
        if (payment.NextFreeTime >= ServerDateTime.Now)
            return;
        nextFreeTimeDisposable?.Dispose();
        TownBroker.Current.Publish(new ChangedFreeTimeMessage(currentGachaScene));
    }

    void SetCommentText(PaymentModel payment)
    {
        // Cut off at zero, because the last tick can come after the free time and would show
        // negative numbers.
        var wait = payment.NextFreeTime > ServerDateTime.Now ? payment.NextFreeTime - ServerDateTime.Now : TimeSpan.Zero;
        // The order of the cases counts: a limited payment shows its limit only at the first
        // index, and its free count at none. With 25 free draws left at 10 a press, 25 / 10 gives
        // 2; a wait of 1 day, 2 hours, 3 minutes and 4 seconds gives 26, 3 and 4.
        commentText.Value = payment switch
        {
            { IsLimit: true, Index: LimitCountCommentIndex } => LocalizationText.Format("gacha.remaining", payment.RemainingCount),
            { IsLimit: true } => "",
            { IsFreeCount: true } => LocalizationText.Format("gacha.remaining", payment.FreeRemainingCount / Math.Max(1, payment.Count)),
            { IsNextFreeTime: true } => LocalizationText.Format("gacha.next_free", (int)wait.TotalHours, wait.Minutes, wait.Seconds),
            _ => "",
        };
        commentTextRoot.SetActive(commentText.Value != "");
    }
}
