/*
 * Loads the Galley on entry and then keeps its seats, suppers and pot up to date. The reply to the
 * entry request switches the root node on; while it is off, Refresh and OnLayerResumeFrom do
 * nothing. Setup binds the widgets to their data and ends with Refresh, which the timer also calls
 * for the values that change with time. Taps on seats arrive over the Town's broker and open
 * dialogs, whose results come back through OnLayerResumeFrom.
 */
using Korvane.Town.Member;
using static Pellox.Town.Backstage.BackstageUtility;

namespace Pellox.Town.Backstage;

/// <summary>The Galley: who sits at the table, what they gain, and how long the Stew Pot lasts.</summary>
public sealed class TownBackstageTopLayer : ViewLayer<TownBackstageTopProperties>
{
    /// <summary>
    /// Goes out with the empty-pot question and is compared on return, to tell it from other uses
    /// of the common dialog.
    /// </summary>
    const string EmptyGaugeViewName = "EmptyGaugeComfirmationViewName";
    const string StatusUpView = "TownBackstageStatusUpDialog";
    const int StageDeckNumber = 1;

    public Node root = null!;
    public List<BackstageTopSlot> slots = [];
    public List<BackstageTopBoxLunch> boxLunches = [];
    public BackstageFoodGauge gauge = null!;
    public float updateEntityIntervalSeconds = 1;

    public void OpenManagement() => ViewDirector.Push("TownBackstageManagementDialog");

    public void Close() => CloseView();

    protected override void InitializeOnce()
    {
        Timers.Every(updateEntityIntervalSeconds, Refresh).AddTo(this);
        this.WhileOnTop<BackstageSlotUnitMessage>(TownBroker.Current, OnAvatarClicked);
        this.WhileOnTop<BackstageSlotParameterMessage>(TownBroker.Current, message => ViewDirector.Push(
            "TownBackstageParameterSelectDialog",
            new TownBackstageParameterSelectProperties { SlotIndex = message.SlotIndex, ParameterType = message.ParameterType }));
    }

    protected override void OnLayerEnter() => this.SendFirst(new BackstageRequest(), _ =>
    {
        // Must come before Setup, whose Refresh returns early while the root is off.
        root.SetActive(true);
        Setup();
        ShowDialog();
    });

    protected override void OnLayerResumeFrom(string viewName, Properties? properties)
    {
        if (!root.ActiveSelf)
            return;
        Setup();
        // Once the gains have been looked at, ShowDialog runs again, so the question about an
        // empty pot can follow. A chosen guest goes to the seat that OnAvatarClicked stored in
        // Properties.
        if (viewName == StatusUpView)
            ShowDialog();
        else if (properties is PopCommonDialogProperties { ViewName: EmptyGaugeViewName, ClickButtonType: ViewButtonType.Primary })
            OpenManagement();
        else if (properties is TownMemberUnitDialogExitProperties chosen)
            this.Send(new BackstageUnitChangeRequest { slot_index = Properties.SlotIndex, sub_unit_id = chosen.UnitId }, _ => Setup());
    }

    static void ShowDialog()
    {
        // At most one dialog is pushed per call, and gains go before the empty pot.
        if (Galley.IsUpdatedUnits)
        {
            Galley.ReviewUpdatedUnits();
            ViewDirector.Push(StatusUpView);
        }
        else if (Galley.Gauge?.IsOutOfTime(Galley.IsPaused()) == true)
        {
            ViewDirector.Push("CommonDialog", new CommonDialogProperties
            {
                ViewName = EmptyGaugeViewName,
                Icon = "soup",
                Title = LocalizationText.Get("galley.pot"),
                Message = LocalizationText.Get("galley.pot.question"),
                BackButton = LocalizationText.Get("dialog_button_close"),
                PrimaryButton = LocalizationText.Get("galley.fill"),
            });
        }
    }

    void Setup()
    {
        // A seat without a matching slot gets null and hides itself.
        foreach (var (index, slot) in slots.Index())
            slot.Setup(Galley.Slots?.ElementAtOrDefault(index));
        var lunches = MasterDataManager.Current.BackstageBoxLunch.OrderByDescending(row => row.TopPriority).ToList();
        // Spare widgets are switched off: with three widgets and two suppers, index 2 is hidden
        // and not set up.
        foreach (var (index, widget) in boxLunches.Index())
        {
            widget.Node.SetActive(index < lunches.Count);
            if (index < lunches.Count)
                widget.Setup(lunches[index]);
        }
        Refresh();
    }

    void Refresh()
    {
        // The timer starts in InitializeOnce and may tick before the data has come or while the
        // layer is inactive; such ticks are skipped.
        if (!IsActiveAndEnabled || !root.ActiveSelf || Galley.Gauge is not { } pot)
            return;
        var isPaused = Galley.IsPaused();
        gauge.Refresh(isPaused);
        foreach (var slot in slots)
            slot.Refresh();
        // Suppers are measured at the time the pot gives for its paused or running state, not at
        // the current time.
        foreach (var lunch in boxLunches)
            lunch.Refresh(pot.GetGaugeAt(isPaused));
    }

    void OnAvatarClicked(BackstageSlotUnitMessage message)
    {
        // Kept for the request sent on return, since the dialog's answer supplies the unit but not
        // the seat.
        Properties.SlotIndex = message.SlotIndex;
        ViewDirector.Push("TownMemberUnitDialog", new TownMemberUnitDialogProperties
        {
            TitleKey = "galley.who",
            DisabledNoteKey = "galley.seated",
            DisplayMode = message.SubUnitId == 0 ? UnitDialogDisplayMode.Edit : UnitDialogDisplayMode.EditRemovable,
            Deck = EntityRepository.Get<DeckEntity>().GetDeck(StageDeckNumber),
            DisabledUnitIds = [.. Galley.Slots!.Select(slot => slot.sub_unit_id)],
            IsBonusIgnored = true,
            DisablePromotionDialog = true,
            IsAllowEmptyDeck = true,
        });
    }
}
