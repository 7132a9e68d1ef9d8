/*
 * Lists the exclusive effects of a piece for one performer at a time, and greys the lines while
 * they are not active for the target unit. LineOf is shared with EquipmentSetParameter, so both
 * word a raised parameter alike.
 */
namespace Korvane.Common.Equipment;

/// <summary>What a piece does for the performer it was made for. It is grey while somebody else, or nobody, wears it.</summary>
public sealed class EquipmentPersonalStatus : StatusBlock
{
    public CommonPushButton detailButton = null!;

    int equipmentId;

    public void Setup(EquipmentEquipment piece, int targetUnitId)
    {
        equipmentId = piece.equipment_id;
        var effects = piece.GetExclusiveEffects();
        // The target unit's own effects come first, else those of the first performer listed. With
        // effects for units 3, 3 and 7, target 7 shows one line and target 5 shows the two of unit
        // 3.
        var first = effects.FirstWith(effect => effect.TargetSubUnitId, targetUnitId) ?? effects.FirstOrDefault();
        // Without effects first is null, but the filter then never runs, and Show hides the block.
        Show(effects.Where(effect => effect.TargetSubUnitId == first!.TargetSubUnitId)
            .Select(effect => LineOf(effect.TargetParameter, effect.AddType, effect.Value)));
        lines.ForEach(line => line.Node.SetState(States.Grey, !piece.IsActivePersonalStatus(targetUnitId)));
    }

    public static CommonParameter.Parameter LineOf(UnitParameterType raised, AddType how, float value) =>
        new(raised.ToName(), how.ToDisplayedValue(value), how.ToParameterLocalizationKey(value));

    protected override void OnCreated() => detailButton.OnClickUp.AddListener(() => EquipmentUtility.ShowTargetMembers(equipmentId));
}
