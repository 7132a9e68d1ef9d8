/*
 * Keeps the state of the drill sheet and redraws it whenever the purse, the rank or the type of
 * drill changes. InitializeOnce ties buttons and messages to their handlers, and OnLayerAppearOnce
 * sets the unit and requests its status. Refresh does nothing until subUnitStatus is there; then
 * it updates the item buttons, takes over their selection and passes the affordable steps to the
 * auto buttons, each stage using what the one before has settled. State decides which buttons show
 * and whether a result is displayed.
 */
namespace Korvane.Town.Member.Training;

/// <summary>
/// The drills of one performer. Steps are drawn here and reported later, so whatever is shown of the player's purse is what the server
/// has last said, less the steps that it has yet to hear of.
/// </summary>
public sealed partial class TownMemberTrainingDialogLayer : ViewLayer<TownMemberTrainingDialogProperties>
{
    static readonly WalletItem[] Currencies = [new(ItemType.hime), new(ItemType.money)];

    public CommonUniqueDialog dialog = null!;
    public MemberProfileTraining memberProfile = null!;
    public TrainingProgress progress = null!;
    public TrainingMemberStatusColumns columns = null!;
    public TrainingMemberItemButtons itemButtons = null!;
    public TrainingMemberAutoButtons autoButtons = null!;
    public WalletContents walletContents = null!;
    public Text nextCostText = null!;
    /// <summary>
    /// OnUpdate reads this after each wait: 200 gives 0.2 seconds between ticks. A frame longer
    /// than that still makes only one tick.
    /// </summary>
    public double trainingSpanMilliseconds = 200;

    /// <summary>
    /// Each rank has its own seed and step counts, so changing rank changes CurrentExecution; a
    /// rank with no entry gives null.
    /// </summary>
    readonly Dictionary<TrainingItemRank, TrainingExecutionModel> trainingExecutionList = [];
    UnitPlayerSubUnit subUnit = null!;
    TrainingStatusModel? subUnitStatus;
    /// <summary>
    /// The item as the last TakeOverSelection saw it, kept to notice a change.
    /// </summary>
    TrainingItemModel? selectedItem;

    /// <summary>The share of the unit's Presence that drills don't change.</summary>
    int? otherPower;

    public TrainingState State { get; private set; }

    UnitTrainingType SelectedType => autoButtons.SelectedTrainingType;
    TrainingExecutionModel? CurrentExecution => trainingExecutionList.GetValueOrDefault(itemButtons.SelectedItem.TrainingRank);

    /// <summary>
    /// When true, neither subUnitStatus nor CurrentExecution is null, which Run relies on.
    /// </summary>
    bool IsTrainingPossible =>
        subUnitStatus is { IsStatusMax: false } && itemButtons.Current.CanUseItem && CurrentExecution is { IsSeeded: true };

    protected override void InitializeOnce()
    {
        this.SuppressRankUp();
        // The wallet and the item buttons count with the same function, so they agree on what is
        // left.
        walletContents.PossessionOf = PossessionOf;
        dialog.OnAnswer(ButtonType.Normal1, OnClickStart);
        dialog.OnAnswer(ButtonType.Normal2, () => Submit(isApply: false));
        dialog.OnAnswer(ButtonType.Normal3, () => Submit(isApply: true));
        dialog.OnAnswer(ButtonType.Alert, Stop);
        dialog.OnClosed.AddListener(() => RoutineRunner.Run(Close(), this));
        // A report's own answer changes the purse before its steps are off the list.
        Broker.Default.Subscribe<UpdatePlayerEntityMessage>(_ =>
        {
            if (reports is [])
                Refresh();
        }).AddTo(this);
        Broker.Default.Subscribe<OpenChargeTopMessage>(_ => Flush()).AddTo(this);
        TownBroker.Current.Subscribe<TrainingItemSelectedMessage>(_ => Refresh(isChosen: true)).AddTo(this);
        TownBroker.Current.Subscribe<TrainingSelectedAnyAutoMessage>(_ =>
        {
            Flush();
            Refresh();
        }).AddTo(this);
    }

    protected override void OnLayerAppearOnce()
    {
        if (Properties.Unit is not { } unit)
        {
            CloseViewWhenOnTop();
            return;
        }
        memberProfile.Setup(subUnit = unit);
        RequestStatus();
    }

    protected override void OnLayerAppear() => Refresh();

    /// <summary>
    /// Refresh may have disabled the charge button through the global broker, and that would
    /// outlast this sheet.
    /// </summary>
    protected override void OnDestroyed() => Broker.Default.Publish(new UpdateWalletPartsChargeButtonMessage(IsForceDisable: false));

    /// <param name="isChosen">The player has just chosen a rank.</param>
    void Refresh(bool isChosen = false)
    {
        if (subUnitStatus is not { } status || isClosed || !IsActiveAndEnabled)
            return;
        var isTraining = State != TrainingState.Select || IsDeciding;
        // Goes first because it may change SelectedItem, which the next two calls read.
        itemButtons.Refresh(subUnit.character.unit_id, PossessionOf, isTraining);
        TakeOverSelection(isChosen);
        autoButtons.Refresh(itemButtons.SelectedItem.MaxExecutableCount, isTraining);
        ShowButtons();
        ShowStatus(status);
        walletContents.UpdateWallets(isActive: true, Currencies, isAnimated: true);
        Broker.Default.Publish(new UpdateWalletPartsChargeButtonMessage(IsForceDisable: isTraining));
    }

    /// <summary>
    /// The item can change without a click: when a consumable runs out, UpdateSelectedItem may move
    /// on to money. The skip count was chosen for the old item and is dropped. On the first call
    /// selectedItem is null, which also counts as a change.
    /// </summary>
    void TakeOverSelection(bool isChosen)
    {
        var item = itemButtons.SelectedItem;
        if (!item.IsSameItem(selectedItem))
        {
            Flush();
            autoButtons.ResetExecutedCount();
            // The choice has moved on by itself, perhaps to what costs Sea Glass.
            if (!isChosen)
                confirmed.Clear();
        }
        selectedItem = item;
        nextCostText.Format(item.ItemType.ToName(item.Id), item.UseQuantity);
    }

    void ShowButtons()
    {
        foreach (var button in dialog.buttons)
        {
            // The pattern is tested before the equality: Back and Normal1 show only in Select, the
            // others only outside it.
            button.Node.SetActive(button.ButtonType is ButtonType.Back or ButtonType.Normal1 == (State == TrainingState.Select));
            button.IsInteractable = button.ButtonType switch
            {
                ButtonType.Normal2 or ButtonType.Normal3 => State == TrainingState.Save,
                ButtonType.Alert => State == TrainingState.Auto,
                _ => true,
            };
        }
        // Only the colour changes. Normal1 stays clickable, so that OnClickStart can say why it
        // refuses or start over.
        dialog.SetButtonInteractableColorByType(ButtonType.Normal1, CanStart);
        dialog.IsDisableBgButton = State == TrainingState.Save;
    }

    void ShowStatus(TrainingStatusModel status)
    {
        var hasResult = State != TrainingState.Select;
        var (value, most) = (status.AfterBaseParameter.TrainingValue, status.MaxBaseParameter.TrainingValue);
        columns.Setup(status, hasResult);
        // With 300 from elsewhere and drills going from 120 to 126, this shows 426 and a change of
        // 6. After a successful run the change covers all its steps; after a failure only the
        // failed one, because DoTraining has moved BeforeParameter up.
        memberProfile.UpdateTotalPower((otherPower ?? 0) + value, hasResult ? value - status.BeforeParameter.TrainingValue : 0);
        // Null, for no mark to reach, when breeding is locked or the unit has no avatar.
        int? required = subUnit is { character.IsLockedBreed: false, SubUnitAvatar: { } avatar }
            ? TrainingRules.RequiredForBreeding(avatar.Rarity, most)
            : null;
        progress.Setup(value, most, required, itemButtons.Current.TargetRate);
    }
}
