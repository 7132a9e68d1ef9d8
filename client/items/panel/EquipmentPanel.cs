/*
 * Hands one Parameter out to the blocks that a layout has, each of which fills or hides itself.
 * Setup may be called again for another piece, and ShowEmpty swaps the content for the empty view
 * until the next Setup. Only basicStatus is required; the other blocks may be null and are then
 * skipped.
 */
namespace Korvane.Common.Equipment;

/// <summary>Everything about one piece. A layout leaves out the blocks that it has no use for.</summary>
public sealed partial class EquipmentPanel : Component
{
    public EquipmentInfo? info;
    public BasicStatus basicStatus = null!;
    public AdditionalStatus? additionalStatus;
    public AdditionalTotalStatus? additionalTotalStatus;
    public EquipmentSet? equipmentSet;
    public EquipmentPersonalStatus? personalStatus;
    public AuraLevels? auraLevels;
    public GrowLevel? growLevel;

    /// <summary>Leads to those who alone can wear it.</summary>
    public CommonPushButton? wearersButton;

    public Node? notEmptyRoot;
    public Node? emptyRoot;

    /// <summary>
    /// Kept for the click handler, which is attached once and must open the wearers of the piece
    /// shown last.
    /// </summary>
    int equipmentId;

    public void Setup(Parameter parameter)
    {
        var (piece, unitId) = (parameter.Model, parameter.EquipmentTargetUnitId);
        equipmentId = piece.equipment_id;
        // Undoes an earlier ShowEmpty, so a panel can go from empty to filled and back.
        emptyRoot?.SetActive(false);
        notEmptyRoot?.SetActive(true);

        info?.Setup(parameter.BasicStatusParameter);
        basicStatus.Setup(parameter.BasicStatusParameter);
        // Attributes and total exclude each other: when the total is to be used, the empty list
        // makes the attribute block hide itself.
        additionalStatus?.Setup(parameter.HasAdditionalTotalStatus ? [] : piece.CustomizableParameters, unitId);
        additionalTotalStatus?.Setup(parameter.AdditionalTotalStatus);
        // The parameter is null for a piece without a set, and the block then hides itself.
        equipmentSet?.Setup(parameter.EquipmentSetParameter);
        personalStatus?.Setup(piece, unitId);
        auraLevels?.Setup(parameter.AuraLevelParameter);
        growLevel?.Setup(parameter.ActualGrowLevel);
        wearersButton?.Node.SetActive(piece.EquipmentData is { IsUnitExclusive: true });
    }

    public void ShowEmpty()
    {
        emptyRoot?.SetActive(true);
        notEmptyRoot?.SetActive(false);
    }

    protected override void OnCreated() => wearersButton?.OnClickUp.AddListener(() => EquipmentUtility.ShowTargetMembers(equipmentId));
}
