/*
 * Draws one earn unit, or the empty state of a slot, from a ProduceEarnUnitModel. Setup switches
 * the parts on and off first and then fills only those that are in use, so one cell can serve unit
 * after unit.
 */
namespace Korvane.Town.ProduceEarn;

/// <summary>An earn unit with its level and energy, or an empty slot.</summary>
public sealed class ProduceEarnAvatarThumbnail : InfiniteGridCell
{
    public Node activeRoot = null!;
    public Node? emptyRoot;
    public AvatarThumbnail avatarThumbnail = null!;
    public Text nameText = null!;
    public Text earnLvText = null!;
    public TokenEnergyGauge tokenEnergyGauge = null!;
    public Node bonusRoot = null!;
    public Text bonusValueText = null!;
    public CommonGenesisIcon genesisIcon = null!;
    public Node? exportHimeQuantityRoot;
    public Text? exportHimeQuantityText;

    public ProduceEarnUnitModel? Model { get; private set; }

    /// <param name="exportHimeQuantity">What the unit has just brought in.</param>
    public void Setup(ProduceEarnUnitModel? model, int? exportHimeQuantity = null)
    {
        Model = model;
        activeRoot.SetActive(model is not null);
        emptyRoot?.SetActive(model is null);
        // Shown only for a unit that has an amount; an amount of 0 is still shown, null is not.
        exportHimeQuantityRoot?.SetActive(model is not null && exportHimeQuantity is not null);
        // Texts of the last unit stay behind in an empty slot, but activeRoot has already been
        // hidden.
        if (model is null)
            return;
        exportHimeQuantityText?.Set(exportHimeQuantity);
        avatarThumbnail.Setup(model.AvatarThumbnailModel);
        nameText.SetPerformerName(model.Name);
        earnLvText.Set(model.EarnLevel);
        tokenEnergyGauge.Setup(model.TokenEnergy);
        Node.SetState(States.Grey, !model.IsSelectable);
        bonusRoot.SetActive(model.HasBonus);
        // The old percentage and icon may stay too, since their root has just been hidden.
        if (!model.HasBonus)
            return;
        bonusValueText.Set(model.BonusPercentage);
        genesisIcon.Setup(model.AvatarId);
    }
}
