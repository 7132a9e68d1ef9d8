using Korvane.Common.Equipment;

namespace Korvane.Common;

public static class EquipmentUtility
{
    /// <summary>The tag of the question that <see cref="CheckEquipmentExclusive(int)"/> asks.</summary>
    public const string EquipmentExclusiveConfirmationDialog = "EquipmentExclusiveConfirmationDialog";

    static MasterDataManager Tables => MasterDataManager.Current;

    /// <summary>
    /// True if the caller may go on. Otherwise the prop is made for somebody the player has never met, and they have been asked: the
    /// caller goes on at a primary answer with the tag.
    /// </summary>
    public static bool CheckEquipmentExclusive(int equipmentId)
    {
        var effects = Tables.EquipmentExclusiveEffect.AllWith(row => row.EquipmentId, equipmentId);
        var stubs = EntityRepository.Get<PlayerSubUnitFragmentEntity>();
        if (effects is [] || effects.Any(row => stubs.IsEverOpenedSubUnit(row.TargetSubUnitId)))
            return true;
        ViewDirector.Current.Push("CommonDialog", Questions.Of(EquipmentExclusiveConfirmationDialog,
            "EquipmentExclusiveConfirmationDialog-Title", "EquipmentExclusiveConfirmationDialog-Message", "DialogButtonCarryOut", "who"));
        return false;
    }

    /// <summary>The same for anything that is sold: only the fragments of a prop can be in question.</summary>
    public static bool CheckEquipmentExclusive(ItemType itemType, int itemId) => itemType != ItemType.equipment_fragment
        || Tables.EquipmentFragment.FirstOrDefault(itemId) is not { } fragment
        || CheckEquipmentExclusive(fragment.DestinationEquipmentId);

    public static void ShowTargetMembers(int equipmentId) => ViewDirector.Current
        .Push("CommonEquipmentTargetMemberDialog", new CommonEquipmentTargetMemberDialogProperties { EquipmentId = equipmentId });

    /// <summary>A piece as the game data describes it, with its set's grade.</summary>
    /// <param name="grownAs">The piece whose polish and sheen it keeps, and whose grade if it is in no set.</param>
    public static EquipmentEquipment CreatePreview(int equipmentId, int equipmentLevelId, int starCount, EquipmentEquipment? grownAs = null)
    {
        var piece = new EquipmentEquipment
        {
            equipment_id = equipmentId,
            equipment_level_id = equipmentLevelId,
            star_count = starCount,
            grow_level = grownAs?.grow_level ?? 0,
            ace_aura_point = grownAs?.ace_aura_point ?? 0,
            legend_aura_point = grownAs?.legend_aura_point ?? 0,
            IsCalcAdditionalStatusFromMaster = true,
        };
        var set = Tables.EquipmentSet.FirstOrDefault(piece.EquipmentSetId);
        piece.grade_type = (int)(set?.GradeType ?? grownAs?.GradeType ?? EquipmentGradeType.d_grade);
        (piece.status_min, piece.status_max) = (piece.GetMinStatus(piece.grow_level), piece.GetMaxStatus(piece.grow_level));
        return piece;
    }
}
