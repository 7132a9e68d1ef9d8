/*
 * Puts the chosen piece into the slot named by the dialog's properties, changing only local
 * entities.
 */
using Korvane.Town.Member;

namespace Korvane.Tutorial;

/// <summary>Hands over the first weapon, on this device alone. There is no other way out.</summary>
public sealed class TutorialMemberEquipmentChangeDialogLayer : TownMemberEquipmentChangeDialogLayer
{
    public string equipmentFocusId1 = "";

    protected override void OnLayerAppear()
    {
        dialog.IsDisableBgButton = true;
        Broker.Default.Publish(new FocusTutorialGuideMessage(equipmentFocusId1));
    }

    /// <summary>
    /// The order matters: the piece gets its new wearer and slot first, then the deck works from
    /// it, and only then does onWorn run.
    /// </summary>
    protected override void Wear(EquipmentEquipment piece, bool isInheritance, Action onWorn)
    {
        (piece.player_sub_unit_id, piece.equipped_index) = (Properties.EquipmentTargetPlayerSubUnitId, Properties.EquippedTargetIndex);
        piece.UpdateEntity(this);
        EntityRepository.Get<DeckEntity>().UpdateEquipments();
        onWorn();
    }
}
