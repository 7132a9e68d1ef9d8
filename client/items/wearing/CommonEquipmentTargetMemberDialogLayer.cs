/*
 * Lists the performers a piece is meant for, one avatar each, in a scrolling grid. Prepare takes
 * the units from the wearer restrictions if the piece has any, and otherwise from its exclusive
 * effects.
 */
namespace Korvane.Common.Equipment;

/// <summary>Lists the performers that a prop is meant for.</summary>
public sealed class CommonEquipmentTargetMemberDialogLayer : ItemSheetLayer<CommonEquipmentTargetMemberDialogProperties>
{
    public InfiniteGridScroll gridScroll = null!;

    /// <summary>Says that others can wear it too, only without its effects.</summary>
    public Node goComment = null!;

    protected override bool Prepare()
    {
        var onlyWearers = Tables.EquipmentSubUnitOnlySetting.AllWith(row => row.EquipmentId, Properties.EquipmentId);
        var unitIds = onlyWearers is [_, ..]
            ? onlyWearers.Select(row => row.TargetSubUnitId)
            : Tables.EquipmentExclusiveEffect.AllWith(row => row.EquipmentId, Properties.EquipmentId).Select(row => row.TargetSubUnitId);
        // A unit named by several rows appears once, and one without a row or a valid avatar is
        // left out. Ordinal comparison keeps the order independent of the device's language.
        var avatars = unitIds.Distinct()
            .Select(id => Tables.SubUnit.FirstOrDefaultWithErrorLog(id)?.Avatars.FirstOrDefault(avatar => avatar.IsValid))
            .OfType<SubUnitAvatarData>()
            .OrderBy(avatar => avatar.Character?.Phonetic, StringComparer.Ordinal)
            .ToArray();

        goComment.SetActive(onlyWearers is []);
        // The callback is given before the length, and the length keeps each cell's index within
        // avatars.
        gridScroll.Fill<EquipmentTargetMemberCell>(cell => cell.memberProfile.Setup(avatars[cell.Index], level: -1));
        gridScroll.Setup(avatars.Length);
        return true;
    }
}

public sealed class EquipmentTargetMemberCell : InfiniteGridCell
{
    public CommonMemberProfile memberProfile = null!;
}
