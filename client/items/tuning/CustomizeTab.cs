/*
 * Shows the tuning tab of a piece: its attributes with their locks, and two buttons that pay with
 * money or with hime. Rows and buttons report clicks as messages through TownBroker, to which
 * OnCreated subscribes. A lock click or a change of the purse leads to Refresh, which recomputes
 * prices and states, while a button click leads to OnClickCustomize. That method either explains
 * what stands in the way, asks for confirmation, or calls SendCustomize. The answer only plays a
 * sound here, and the rows take new values when Show runs again.
 */
using Korvane.Common.Messages;

namespace Korvane.Common.Equipment;

/// <summary>Tuning: the extras of a piece are dealt out anew, for money, or for Sea Glass with some of them held.</summary>
public sealed class CustomizeTab : EquipmentTabBase
{
    /// <summary>So many attributes must stay free, or nothing could move.</summary>
    const int FewestUnlocked = 2;

    const PlayerRankBonusType Unlock = PlayerRankBonusType.unlock_equipment_customize;

    public Node customizableRoot = null!;
    public Node noCustomizable = null!;
    [Below] public List<CustomizeParameter> parameters = [];
    public Text lockableText = null!;
    public CustomizeButton customizeButton = null!;
    public CustomizeButton specialCustomizeButton = null!;

    /// <summary>Says when tuning opens, until the player has the rank.</summary>
    public CommonPushButton rankLockButton = null!;

    public CommonLock commonLock = null!;

    /// <summary>
    /// Set by OnClickCustomize and read by SendCustomize, so a click has to come before the
    /// request, or the enum's default value is sent.
    /// </summary>
    EquipmentCustomizeType customizeType;

    /// <summary>The player has agreed to pay Sea Glass, and is not asked again.</summary>
    public bool IsCheckedCustomize { get; set; }

    /// <summary>
    /// A piece with 4 attributes allows 2 locks. With 1 attribute the difference is -1, which is
    /// raised to 0.
    /// </summary>
    public int LockableCount => Math.Max(0, Equipment.AdditionalStatusCount - FewestUnlocked);
    public int LockCount => parameters.Count(row => row.IsLock);

    /// <summary>None of those that are free may fall to nothing, so one of them must be more than 1.</summary>
    bool CanShare => Equipment.CustomizableParameters
        .Any(extra => extra.Value > 1 && !parameters.Exists(row => row.IsLock && row.AttributeType == extra.Type));

    /// <summary>
    /// A piece that cannot be tuned costs 0 in both currencies, and its own price members are not
    /// read.
    /// </summary>
    int MoneyPrice => Equipment.Customizable ? Equipment.NextLevelNecessaryCustomizeMoney : 0;
    int CoinPrice => Equipment.Customizable ? Equipment.NecessaryCustomizeCoin(LockCount) : 0;
    bool IsShortenMoney => ItemType.money.ToShortage(MoneyPrice) > 0;
    bool IsShortenCoin => ItemType.hime.ToShortage(CoinPrice) > 0;

    public void SendCustomize() => this.Send(
        new EquipmentCustomizeRequest
        {
            player_equipment_id = Equipment.player_equipment_id,
            customize_type = (int)customizeType,
            locked_attributes = [.. parameters.Where(row => row.IsLock).Select(row => (int)row.AttributeType)],
        },
        _ => SeType.ArcanumResonance.Play());

    protected override void OnCreated()
    {
        TownBroker.Current.Subscribe<EquipmentCustomizeClickedMessage>(message => OnClickCustomize(message.Type)).AddTo(this);
        TownBroker.Current.Subscribe<EquipmentCustomizeParameterCheckedMessage>(_ => Refresh()).AddTo(this);
        rankLockButton.OnClickUp.AddListener(TellRank);
        // Both shortages depend on what the player owns, which can change while the tab stays
        // open.
        FollowPurse(Refresh);
    }

    protected override void Show(EquipmentPanel.Parameter parameter)
    {
        // This must come before the rows are set up, because a locked row ignores Setup and would
        // go on showing its old attribute. It also clears the saved values, so the balloons start
        // with the question instead of a difference from earlier values.
        if (parameter.ResetCustomizeTab)
            parameters.ForEach(row => row.Reset());
        // When this is skipped, the rows keep their attributes and balloons, and only Refresh
        // runs.
        if (!parameter.IgnoreCustomizeTab)
        {
            // Zip stops at the shorter list, so with 5 rows and 3 attributes the last 2 rows stay
            // hidden.
            parameters.ForEach(row => row.Node.SetActive(false));
            foreach (var (row, attribute) in parameters.Zip(Equipment.CustomizableParameters))
                row.Setup(attribute, Equipment.GetTotalAdditionalStatus(isCalcFromMaster: false), TargetUnitId);
        }
        Refresh();
    }

    void Refresh()
    {
        customizableRoot.SetActive(Equipment.Customizable && !Unlock.IsLocked());
        // Read from the node set just above, so this order matters. It also shows while the rank
        // is too low.
        noCustomizable.SetActive(!customizableRoot.ActiveSelf);
        rankLockButton.Node.SetActive(Unlock.IsLocked());
        Node.SetState(States.Locked, Unlock.IsLocked());
        commonLock.Setup(Unlock.GetTargetRank());
        lockableText.Format(LockCount, LockableCount);
        // A locked row stays clickable so that it can be released. With 2 of 2 locks used, the
        // free rows are disabled until one is given back.
        foreach (var row in parameters)
            row.checkButton.IsInteractable = row.IsLock || LockCount < LockableCount;

        // The result goes to the buttons as their colour. OnClickCustomize makes the same checks
        // again, so that a click can tell the reason.
        var isOpen = !Unlock.IsLocked();
        customizeButton.Setup(MoneyPrice, isOpen && Obstacle(EquipmentCustomizeType.normal_grade) is null, IsShortenMoney);
        specialCustomizeButton.Setup(CoinPrice, isOpen && Obstacle(EquipmentCustomizeType.high_grade) is null, IsShortenCoin);
    }

    void OnClickCustomize(EquipmentCustomizeType type)
    {
        // Stored before any check or question, so that SendCustomize still knows the type when it
        // is called after the confirmation.
        customizeType = type;
        if (Unlock.IsLocked())
            TellRank();
        else if (Obstacle(type) is { } key)
            this.ShowLocalizationFormatToast(key, ItemType.hime.ToName(0));
        else if (type == EquipmentCustomizeType.normal_grade || IsCheckedCustomize)
            SendCustomize();
        else
        {
            // Nothing is sent in this branch. It opens the question, and the request needs a later
            // call of SendCustomize.
            ViewDirector.Current.Push("CommonCoinConfirmDialog", new CommonCoinConfirmDialogProperties
            {
                ConfirmMessage = LocalizationText.Format("CommonEquipmentDialogLayer-CustomizeTabConfirmMessage", CoinPrice),
                Quantity = CoinPrice,
            });
        }
    }

    void TellRank() => this.ShowLocalizationFormatToast("CustomizeTab-Lock", Unlock.GetTargetRank());

    /// <summary>
    /// The first match wins, so general reasons come before those of one type, and null means that
    /// tuning may go ahead. The paid type needs at least one lock and the normal type none, so at
    /// most one of them is open at a time. For CanShare, take values 5, 1, 1: holding the 5 leaves
    /// nothing to move, while holding a 1 leaves the 5 free.
    /// </summary>
    string? Obstacle(EquipmentCustomizeType type) => type switch
    {
        _ when !Equipment.Customizable => "CustomizeCannotExecuteBecauseNotCustomizable",
        _ when !CanShare => "CustomizeCannotExecuteBecauseNothingToShare",
        EquipmentCustomizeType.high_grade when LockCount == 0 => "SpecialCustomizeCannotExecuteBecauseNotLocked",
        EquipmentCustomizeType.high_grade when IsShortenCoin => "hime_shortage",
        EquipmentCustomizeType.normal_grade when LockCount > 0 => "CustomizeCannotExecuteBecauseLocked",
        EquipmentCustomizeType.normal_grade when IsShortenMoney => "CustomizeCannotExecuteBecauseMoneyShorten",
        _ => null,
    };
}
