/*
 * Shows what the current piece can pass on and offers the pieces that could receive it. The list
 * is built afresh from the owned pieces each time the tab is set up. A click opens the inherit
 * dialog, which gets only ids and looks the pieces up itself.
 */
namespace Korvane.Common.Equipment;

/// <summary>What a piece could hand down, and the pieces that could take it.</summary>
public sealed class InheritTab : EquipmentTabBase
{
    public Node inheritableRoot = null!;
    public Node notInheritableStatus = null!;
    public GrowLevel growLevel = null!;
    public AuraLevels auraLevels = null!;
    public EquipmentSelector selector = null!;

    protected override void Show(EquipmentPanel.Parameter parameter)
    {
        inheritableRoot.SetActive(Equipment.InheritableAsSource);
        notInheritableStatus.SetActive(!Equipment.InheritableAsSource);
        // What follows sits out for a piece with nothing to give, whose root has just been hidden.
        if (!Equipment.InheritableAsSource)
            return;
        growLevel.Setup(parameter.ActualGrowLevel);
        auraLevels.Setup(parameter.AuraLevelParameter);
        // The best score comes first and equal scores go by the higher id, so the order is
        // settled: (100, 7), (100, 3), (90, 9).
        var heirs = EntityRepository.Get<PlayerEquipmentEntity>().Equipments
            .Where(piece => piece.EquipmentType == Equipment.EquipmentType && piece.InheritableAsDestination(Equipment))
            .OrderByDescending(piece => (piece.Score, piece.player_equipment_id));
        selector.Setup([.. heirs], onCellClick: OpenPreview);
    }

    void OpenPreview(EquipmentEquipment heir)
    {
        selector.Select(null);
        ViewDirector.Current.Push("CommonEquipmentInheritDialog", new CommonEquipmentInheritDialogProperties
        {
            SourcePlayerEquipmentId = Equipment.player_equipment_id,
            DestPlayerEquipmentId = heir.player_equipment_id,
            EquipmentTargetUnitId = TargetUnitId,
        });
    }
}
