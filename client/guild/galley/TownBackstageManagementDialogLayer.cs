/*
 * Lists the suppers to use or buy, and leads to bulk use and the pot's extension. A tap on a
 * supper arrives as a message, which OnClickBoxLunch keeps in pendingUse before it picks one
 * outcome. UseBoxLunch then sends the request, either at once or after the overflow dialog was
 * agreed to. Setup redraws the suppers for the current tab and ends with Refresh, which the timer
 * and entity messages also call to bring the gauge and the bulk button up to date.
 */
using Korvane.Common;
using static Pellox.Town.Backstage.BackstageUtility;

namespace Pellox.Town.Backstage;

/// <summary>Fills the Stew Pot, buys suppers, and has the pot made bigger.</summary>
public sealed class TownBackstageManagementDialogLayer : ViewLayer
{
    public CommonUniqueDialog dialog = null!;
    public BackstageFoodGauge gauge = null!;
    [Prototype] public BackstageManagementBoxLunch boxLunch = null!;
    public CommonPushButton extendButton = null!;
    public CommonPushButton bulkUseButton = null!;
    public float updateEntityIntervalSeconds = 1;

    /// <summary>
    /// Held while a use request is under way, so that further taps don't send a second one.
    /// </summary>
    readonly Holders serving = new();
    (BackstageManagementBoxLunch Widget, BackstageBoxLunchData Lunch)[] menu = [];
    /// <summary>
    /// The last supper tapped. It has to outlast the overflow dialog, whose answer is read only for
    /// the button pressed.
    /// </summary>
    BackstageManagementBoxLunchMessage pendingUse;
    TabMode tabMode;

    /// <summary>
    /// The counts are tested, not the length of the list, as the list can hold suppers with a count
    /// of 0.
    /// </summary>
    static bool CanFill => FillThePot().Exists(choice => choice.Count > 0);

    public void OpenBulkUse()
    {
        if (CanFill)
            ViewDirector.Push("TownBackstageBulkUseDialog");
        else
            this.ShowLocalizedToast("galley.brim.none");
    }

    public void OnClickExtend()
    {
        // Without a gauge the left side is null, which also differs from false, so a missing pot
        // is refused like a full-grown one.
        if (Galley.Gauge?.IsMaxExtendCount != false)
        {
            this.ShowLocalizedToast("galley.pot.biggest");
            return;
        }
        ViewDirector.Push(CommonAddCountUsingBankDialogLayer.ViewName, new CommonAddCountUsingBankDialogProperties
        {
            DialogType = CommonAddCountUsingBankDialogLayer.DialogType.BackstageGaugeExtension,
        });
    }

    protected override void InitializeOnce()
    {
        var widgets = new ComponentPool(boxLunch);
        menu = [.. Menu.Select(lunch => (widgets.Get<BackstageManagementBoxLunch>(), lunch))];
        Timers.Every(updateEntityIntervalSeconds, Refresh).AddTo(this);
        Broker.Default.Subscribe<UpdateBackstageEntityMessage>(_ => Refresh()).AddTo(this);
        this.WhileOnTop<BackstageManagementBoxLunchMessage>(TownBroker.Current, OnClickBoxLunch);
        dialog.OnTabChanged.AddListener((index, isOpen) =>
        {
            // Only an opening tab changes the mode; the event of a closing one keeps the current
            // mode.
            tabMode = isOpen ? (TabMode)index : tabMode;
            Setup();
        });
        this.OpenUntilClosed(dialog);
    }

    protected override void OnLayerAppear()
    {
        Broker.Default.Publish(new ActiveWalletBar(IsActive: true, [new(ItemType.hime), new(ItemType.money)]));
        Setup();
    }

    protected override void OnLayerDisappear() => Broker.Default.Publish(new ActiveWalletBar(IsActive: false));

    protected override void OnLayerResumeFrom(string viewName, Properties? properties)
    {
        if (properties is TownBackstageOverflowConfirmPopProperties { ButtonType: ButtonType.Normal1 })
            UseBoxLunch();
    }

    void Setup()
    {
        foreach (var (widget, lunch) in menu)
            widget.Setup(lunch, tabMode);
        extendButton.SetColor(Galley.Gauge?.IsMaxExtendCount == false);
        Refresh();
    }

    void Refresh()
    {
        gauge.Refresh(Galley.IsPaused());
        bulkUseButton.SetColor(CanFill);
    }

    void OnClickBoxLunch(BackstageManagementBoxLunchMessage message)
    {
        var lunch = menu.First(entry => entry.Lunch.Id == message.BoxLunchId).Lunch;
        pendingUse = message;
        // The order matters. A locked supper is refused in both tabs, and buying comes before the
        // stock check because it needs no stock. With 50 points free, a supper of 50 is used at
        // once, while one of 80 asks first.
        if (lunch.IsLocked())
            this.ShowLocalizationFormatToast("galley.supper.locked", lunch.OpenVipLevel);
        else if (tabMode == TabMode.Buy)
            ViewDirector.Push("TownBackstageBuyConfirmDialog", new TownBackstageBuyConfirmProperties { BoxLunchId = lunch.Id });
        else if (lunch.Possession() == 0)
            this.ShowLocalizedToast("galley.supper.out");
        else if (lunch.RecoveryGaugePoint > FreePoints)
            ViewDirector.Push("TownBackstageOverflowConfirmDialog", new TownBackstageOverflowConfirmProperties { BoxLunchId = lunch.Id });
        else
            UseBoxLunch();
    }

    void UseBoxLunch()
    {
        if (serving.Any)
            return;
        // Copied now, since another tap may replace pendingUse before the reply comes.
        var (id, points) = pendingUse;
        this.Send(new BackstageBoxLunchUseRequest { box_lunch_id = id }, _ =>
        {
            TownBroker.Current.Publish(new BackstageManagementBoxLunchUsedMessage(id));
            Setup();
            gauge.PlayAnimation(points);
        }).Holding(serving.Hold(this));
    }
}
