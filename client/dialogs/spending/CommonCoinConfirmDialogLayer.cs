/*
 * Fills a payment question from its properties and returns one flag, isOk. InitializeOnce sets the
 * texts, the optional centre button and the countdown, then wires the answers before it opens the
 * dialog. OnLayerAppear shows the cost and asks for the wallet bar. A yes runs Confirm, which
 * closes the dialog only if the player can pay; closing then sends isOk back, still false if
 * Confirm never succeeded.
 */
using Korvane.Common.Shop;

namespace Korvane.Common;

/// <summary>Asks before something is paid, with notes and perhaps a countdown. The answer says whether the player agreed.</summary>
public sealed class CommonCoinConfirmDialogLayer : ViewLayer<CommonCoinConfirmDialogProperties>
{
    public const string FirstUseFreeHimeCommentLocalizationKey = "FirstUseFreeHime";

    public CommonUniqueDialog dialog = null!;
    public Text messageText = null!;
    public Price price = null!;
    public CommonSalesPeriod salesPeriod = null!;
    public Text notesText = null!;
    public CommonPushButton centerButton = null!;

    bool isOk;
    IDisposable? ticks;

    protected override void InitializeOnce()
    {
        messageText.Set(Properties.ConfirmMessage);
        var notes = Properties.AddCommentLocalizations ?? [];
        // The note on free use goes before the caller's own notes, and only for this currency.
        if (Properties.UseItemType == ItemType.hime)
            notes = [FirstUseFreeHimeCommentLocalizationKey, .. notes];
        notesText.SetOrHide(string.Join('\n', notes.Select(key => LocalizationText.Get(key))));

        // Null and an empty string both fail this pattern, so either hides the button.
        centerButton.Node.SetActive(Properties.CenterButtonLocalization is [_, ..]);
        if (centerButton.Node.ActiveSelf)
            centerButton.LabelText = LocalizationText.Get(Properties.CenterButtonLocalization);
        centerButton.OnClickUp.AddListener(() => Properties.CenterButtonAction?.Invoke());

        salesPeriod.Hide();
        if (!Properties.EndAt.IsDefault())
        {
            // The timer is stored before the first direct call, so that ShowTimeLeft can stop it
            // at once if the end has already passed.
            ticks = Timers.Every(1, ShowTimeLeft, Clock.Unscaled).AddTo(this);
            ShowTimeLeft();
        }
        dialog.OnAnswer(ButtonType.Normal1, Confirm);
        dialog.OnClosed.AddListener(() => this.CloseWithWallet(new PopCommonCoinConfirmDialogProperties { IsOk = isOk }));
        dialog.Open(new(
            LocalizationText.Get(Properties.TitleLocalization is [_, ..] title ? title : "CommonCoinConfirmDialogLayer-01"),
            Properties.IsCompleted ? [ButtonType.Back.Labelled("dialog_button_close")] : null));
    }

    /// <summary>
    /// SetupCost tells whether the player can pay, which here only colours the button; Confirm
    /// checks again on a press. A completed notice just shows the price.
    /// </summary>
    protected override void OnLayerAppear()
    {
        var (type, id, isOpen) = (Properties.UseItemType, Properties.UseItemId, !Properties.IsCompleted);
        if (isOpen)
            dialog.SetButtonInteractableColorByType(ButtonType.Normal1, price.SetupCost(Properties.Quantity, type, id));
        else
            price.Setup(Properties.Quantity, type, id);
        Broker.Default.Publish(new ActiveWalletBar(true, [new(type, id)], isOpen, IsSpecialCommercialCode: isOpen));
    }

    void ShowTimeLeft()
    {
        var left = Properties.EndAt - ServerDateTime.Now;
        if (left <= TimeSpan.Zero)
            ticks?.Dispose();
        // A duration is shown as a date: 90 seconds left become 00:01:30 on day 1 of year 1. Time
        // that has run out counts as zero, since going below MinValue would throw.
        var shown = DateTimeOffset.MinValue + (left > TimeSpan.Zero ? left : default);
        if (Properties.IsSetPeriodValueLocalization)
            salesPeriod.Setup(Properties.PeriodTitleLocalization!, Properties.PeriodValueLocalization!, shown, isAutoHide: false);
        else
            salesPeriod.Setup(shown, isAutoHide: false);
    }

    void Confirm()
    {
        // With 120 held and a price of 300 the shortage is 180, so isOk stays false, a toast
        // appears and the dialog remains open.
        isOk = Properties.UseItemType.ToShortage(Properties.Quantity, Properties.UseItemId) == 0;
        if (isOk)
            dialog.Close();
        else
            this.ShowLocalizationFormatToast("hime_shortage", Properties.UseItemType.ToName(Properties.UseItemId));
    }
}
