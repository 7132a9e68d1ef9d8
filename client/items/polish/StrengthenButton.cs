/*
 * Presents an offer to polish by some number of levels, and announces a click on it together with
 * the offer. The owner passes Parameters to Setup, usually made from an
 * EquipmentMultiStrengthenModel, and whoever listens for EquipmentStrengthenClickedMessage does
 * the polishing. StrengthenItem draws the cost lines here and, through SetupAll, also in the
 * dialog for several levels.
 */
using Korvane.Common.Messages;

namespace Korvane.Common.Equipment;

/// <summary>One offer of polishing: the card with its costs, and its button. The card is grey while it is switched off.</summary>
public sealed class StrengthenButton : Component
{
    public Text strengthenCountText = null!;
    public CommonPushButton button = null!;

    /// <summary>Stones, crystals and money.</summary>
    [Below] public List<StrengthenItem> useItems = [];

    /// <summary>
    /// Starts as Off, so the click handler has a value to send even before the first Setup.
    /// </summary>
    Parameters parameters = Parameters.Off;

    public void Setup(Parameters parameters)
    {
        this.parameters = parameters;
        // Only an offer of 0 levels blocks the button. CanStrengthen changes just its colour, so a
        // click on an offer that cannot be carried out is still published, and the listener must
        // deal with it.
        button.IsInteractable = !parameters.IsDisable;
        button.SetColor(parameters.CanStrengthen);
        Node.SetState(States.Grey, parameters.IsDisable);

        // The first match wins, so the order matters. 0 levels means switched off, 1 level reads
        // as a single polish even if it reaches the rank, 7 levels with ReachesRank use the rank
        // heading, and 7 without it the last one.
        var (heading, label) = parameters switch
        {
            { IsDisable: true } => ("CommonEquipmentDialogLayer-33", "props.polish.more"),
            { IsSingle: true } => ("props.once", "StrengthenButton-ButtonSingle"),
            { ReachesRank: true } => ("props.to_rank", "StrengthenButton-ButtonMultiple"),
            _ => ("CommonEquipmentDialogLayer-31", "StrengthenButton-ButtonMultiple"),
        };
        strengthenCountText.Value = LocalizationText.Format(heading, parameters.StrengthenCount);
        button.LabelText = LocalizationText.Format(label, parameters.StrengthenCount);
        // The rows are matched by position with stones, crystals and money, so their order in the
        // layout must be the same.
        foreach (var (row, item) in useItems.Zip(parameters.Cost.Items))
            row.Setup(item);
    }

    /// <summary>
    /// Attached once; the field is read at the click, so the message carries the offer of the
    /// latest Setup.
    /// </summary>
    protected override void OnCreated() =>
        button.OnClickUp.AddListener(() => TownBroker.Current.Publish(new EquipmentStrengthenClickedMessage(parameters)));

    public sealed record Parameters(int StrengthenCount, StrengthenCost Cost = default, bool CanStrengthen = false)
    {
        /// <summary>
        /// Takes the count that the model really reached, which can be lower than the one asked
        /// for, and 0 switches the offer off.
        /// </summary>
        public Parameters(EquipmentMultiStrengthenModel model, bool canStrengthen)
            : this(model.MultiExecutableCount, model.Cost, canStrengthen)
        {
        }

        public static Parameters Off { get; } = new(0);

        /// <summary>
        /// Changes only the heading; the caller sets it, as the count alone does not tell.
        /// </summary>
        public bool ReachesRank { get; init; }
        public bool IsDisable => StrengthenCount == 0;
        public bool IsSingle => StrengthenCount == EquipmentMultiStrengthenModel.SingleStrenghenCount;
    }
}

/// <summary>One line of a bill. It is in the state "short" while the player has too little.</summary>
public sealed class StrengthenItem : Component
{
    public CommonItemIcon icon = null!;
    public Text nameText = null!;
    public Text consumeNum = null!;
    public Text? ownNum;

    public void Setup(ItemEntity needed)
    {
        // Read once, so that the number shown and the short state rest on the same amount.
        var owned = needed.ItemType.ToPossession(needed.id);
        Node.SetActive(true);
        icon.Setup(needed.ItemType, needed.id);
        nameText.Set(needed.ItemType.ToName(needed.id));
        consumeNum.Set(needed.quantity);
        ownNum?.Set(owned.ToRoundString());
        // Owning exactly the needed amount is enough: 5 of 5 is not short, 4 of 5 is.
        Node.SetState("short", owned < needed.quantity);
    }

    /// <summary>Fills lines in order, and hides the rest.</summary>
    public static void SetupAll(List<StrengthenItem> lines, IEnumerable<ItemEntity> needed)
    {
        // Hides all lines first, since Setup switches on only those that get an item. Items beyond
        // the last line are not shown.
        lines.ForEach(line => line.Node.SetActive(false));
        foreach (var (line, item) in lines.Zip(needed))
            line.Setup(item);
    }
}
