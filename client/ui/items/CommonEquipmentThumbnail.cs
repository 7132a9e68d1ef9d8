/*
 * Draws a thumbnail from a picture, a base and a frame, with level text and type icon where the
 * layout has them. The overloads for a piece and for a fragment look up master data and end in the
 * long Set, which does the drawing. Base and frame come from a display table by grade, or for
 * personal equipment by grade and level step.
 */
namespace Pellox.Common;

/// <summary>A piece of equipment or a part of one. Its grade is a state, and so is its sheen: ace, legend or star.</summary>
public sealed class CommonEquipmentThumbnail : Component
{
    public UITextureLoader thumbnail = null!;
    public UITextureLoader baseLoader = null!;
    public UITextureLoader frameLoader = null!;
    public Text? growLevelText;
    public EquipmentTypeIcon? equipmentTypeIcon;

    public void Set(EquipmentEquipment piece) => Set(piece, piece.grow_level);

    public void Set(EquipmentEquipment piece, int growLevel)
    {
        // A piece without master data leaves the thumbnail as it was, so a reused one keeps its
        // former look.
        if (piece.EquipmentData is not { } row)
            return;
        Set(row.ThumbnailId, piece.GradeType, row.EquipmentType, row.EquipableUnitType, growLevel, piece.AuraEffectColorType,
            isFragment: false, piece.HasPersonalStatus, piece.equipment_level_id);
    }

    /// <summary>False, and nothing changes, if the fragment leads to no equipment.</summary>
    public bool Set(EquipmentFragmentData fragment)
    {
        var tables = MasterDataManager.Current;
        if (tables.Equipment.FirstOrDefaultWithErrorLog(fragment.DestinationEquipmentId) is not { } whole)
            return false;
        // Grade, type and unit come from the equipment that the fragment leads to, and only the
        // picture from the fragment itself. Without a set row the grade falls back to d_grade.
        var grade = tables.EquipmentSet.FirstOrDefault(whole.EquipmentSetId)?.GradeType ?? EquipmentGradeType.d_grade;
        Set(fragment.ThumbnailId, grade, whole.EquipmentType, whole.EquipableUnitType, isFragment: true);
        return true;
    }

    public void Set(
        int thumbnailId, EquipmentGradeType gradeType, EquipmentType equipmentType, EquipableUnitType equipableUnitType, int growLevel = 0,
        AuraEffectColorType effectColorType = default, bool isFragment = false, bool isPersonalEquipment = false, int levelId = 0)
    {
        // A level of 0 hides the text, as happens for fragments, which pass none.
        growLevelText?.SetOrHide(growLevel > 0 ? growLevel : null);
        thumbnail.Show(isFragment ? PathType.EquipmentFragmentThumbnail : PathType.EquipmentThumbnail, thumbnailId, isResumeReload: false);
        Node.SetState("ace", effectColorType == AuraEffectColorType.Ace);
        Node.SetState("legend", effectColorType == AuraEffectColorType.Legend);
        Node.SetState("star", effectColorType == AuraEffectColorType.Star);
        Node.SetStateOf(gradeType);
        equipmentTypeIcon?.Setup(equipmentType, equipableUnitType);

        // With no row to be found, base and frame stay as they were, though picture and states
        // have already changed.
        if ((isPersonalEquipment ? PersonalLook(gradeType, levelId) : Look(gradeType)) is not var (backgroundId, frameId))
            return;
        baseLoader.Show(isFragment ? PathType.EquipmentFragmentBase : PathType.EquipmentBase, backgroundId, false, false);
        frameLoader.Show(isFragment ? PathType.EquipmentFragmentFrame : PathType.EquipmentFrame, frameId, false, false);
    }

    static (int BackgroundId, int FrameId)? Look(EquipmentGradeType grade)
    {
        if (MasterDataManager.Current.EquipmentThumbnailDisplay.FirstOrDefault(row => row.GradeType == grade) is { } look)
            return (look.BackgroundId, look.FrameId);
        Log.Error($"衣装サムネイルデータがありません　GradeType:{grade}");
        return null;
    }

    // The highest step that the piece has reached; at that step its own grade's row beats the one for all grades.
    static (int BackgroundId, int FrameId)? PersonalLook(EquipmentGradeType grade, int levelId)
    {
        var tables = MasterDataManager.Current;
        var step = tables.EquipmentLevel.FirstOrDefaultWithErrorLog(levelId)?.EquipmentLevel ?? 0;
        // At step 3, rows for steps 1 and 3 remain and one for 5 drops out. A row for all grades
        // at 3 beats the own grade's row at 1, because the step is compared first.
        var look = tables.EquipmentPersonalThumbnailDisplay
            .Where(row => row.StepLevel <= step && (row.GradeType == grade || row.GradeType == EquipmentGradeType.none))
            .OrderBy(row => (row.StepLevel, row.GradeType == grade))
            .LastOrDefault();
        // With no personal row, the piece looks like ordinary equipment of its grade.
        return look is null ? Look(grade) : (look.BackgroundId, look.FrameId);
    }
}
