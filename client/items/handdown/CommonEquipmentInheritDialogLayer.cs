/*
 * Previews an inheritance, with the source on one panel and the heir as it would become on the
 * other, and tags for what moves. Both pieces are looked up among the owned ones by id, and
 * preparation fails when either is gone. The request carries the two ids alone, so the previewed
 * figures are for display only.
 */
namespace Korvane.Common.Equipment;

/// <summary>Shows a piece beside its heir as that will be, and hands down.</summary>
public sealed class CommonEquipmentInheritDialogLayer : ItemSheetLayer<CommonEquipmentInheritDialogProperties>
{
    public Text sourceEquippedMemberName = null!;
    public EquipmentPanel sourcePanel = null!;
    public EquipmentPanel destPanel = null!;
    public Node growLevelInheritableTag = null!;
    public Node auraStatusInheritableTag = null!;

    protected override bool Prepare()
    {
        if (Owned.Get(Properties.SourcePlayerEquipmentId) is not { } source || Owned.Get(Properties.DestPlayerEquipmentId) is not { } heir)
            return false;
        // Something moves only if the source has it and the heir lacks it: an enhanced source
        // lights the first tag for an unenhanced heir, but an heir that is already enhanced keeps
        // its own level.
        var merge = new EquipmentInheritMergeModel(source, heir);
        growLevelInheritableTag.SetActive(merge.IsInheritGrowLevel);
        auraStatusInheritableTag.SetActive(merge.IsInheritAuraStatus);
        sourceEquippedMemberName.Value = EntityRepository.Get<PlayerUnitEntity>().GetSubUnitOrNull(source.player_sub_unit_id) is { } wearer
            ? LocalizationText.Format("props.carried_by", wearer.SubUnitAvatar?.Name)
            : LocalizationText.Get("CommonEquipmentInheritDialogLayer-02");
        sourcePanel.Setup(new(source, isShowUse: true, Properties.EquipmentTargetUnitId));
        destPanel.Setup(new(merge.Merge(), SetStatusDisplayType.DisplayInDisabledColor, Properties.EquipmentTargetUnitId));

        var request = new EquipmentInheritanceRequest
        {
            source_player_equipment_id = source.player_equipment_id,
            dest_player_equipment_id = heir.player_equipment_id,
        };
        dialog.OnAnswer(ButtonType.Normal1, () => SendAndClose(request, SeType.EquipmentAttaching));
        return true;
    }
}
