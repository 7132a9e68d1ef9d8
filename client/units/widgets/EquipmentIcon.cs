/*
 * Draws one equipment slot and publishes a message with its content and index when it is clicked.
 * A full Setup takes the slot's index, type and lock and passes the content to the shorter Setup,
 * which also serves alone to swap the content. The scout preview reuses that shorter Setup with
 * nothing in the slot.
 */
namespace Korvane.Town.Member;

/// <summary>One of a unit's slots for props. Its states are filled, locked for a shut slot, on, and preview.</summary>
public sealed class EquipmentIcon : Component
{
    public CommonPushButton button = null!;
    public CommonEquipmentThumbnail thumbnail = null!;
    public Text levelText = null!;
    public Node badge = null!;
    public Node lockIcon = null!;
    public EquipmentTypeIcon equipmentTypeIcon = null!;

    /// <summary>The layout's, until a slot says otherwise.</summary>
    public EquipmentType equipmentType;

    EquipmentEquipment? equipment;
    /// <summary>
    /// Set by the full Setup alone; the other ways of filling the icon leave it as it was, 0 at
    /// first.
    /// </summary>
    int equippedIndex;

    /// <summary>
    /// An empty slot gives the constant for no equipment, so callers need no null check.
    /// </summary>
    public int PlayerEquipmentId => equipment?.player_equipment_id ?? EquipmentConstants.EmptyEquipmentPlayerId;
    public bool IsEmpty => equipment is null;
    public EquipmentType EquipmentType => equipmentType;

    public void Setup(TeamUnitEquipment slot, bool isBadge, bool isHideLevelText)
    {
        (equippedIndex, equipmentType) = (slot.Index, slot.EquipmentType);
        // Has to run before the type icon is set, because IsEmpty reads the equipment stored here.
        Setup(slot.Equipment, isBadge);
        Node.SetState(States.Locked, !slot.IsOpened);
        equipmentTypeIcon.Node.SetActive(slot.IsOpened && IsEmpty);
        if (slot.IsOpened)
            equipmentTypeIcon.Setup(slot.EquipmentType, slot.EquipableUnitType);
        // Comes last, as the inner Setup decides the level text anew and would undo an earlier
        // hiding.
        if (isHideLevelText)
            HideLevelText();
    }

    /// <summary>Changes only what lies in the slot.</summary>
    public void Setup(EquipmentEquipment? equipment, bool isBadge)
    {
        this.equipment = equipment;
        Node.SetState("filled", equipment is not null);
        badge.SetActive(isBadge);
        levelText.SetOrHide(equipment?.Level);
        RefreshLock();
        if (equipment is not null)
            thumbnail.Set(equipment);
    }

    /// <summary>Shows only what kind of prop belongs here.</summary>
    public void SetupScoutSubEquipment(UnitType unitType, EquipmentType equipmentType, WeaponType weaponType)
    {
        this.equipmentType = equipmentType;
        Setup(null, isBadge: false);
        Node.SetState("preview", true);
        equipmentTypeIcon.Node.SetActive(unitType > 0);
        equipmentTypeIcon.Setup(equipmentType, weaponType);
    }

    /// <summary>
    /// Can be called alone when the lock of the equipment already shown has changed.
    /// </summary>
    public void RefreshLock() => lockIcon.SetActive(equipment is { IsLocked: true });

    public void HideLevelText() => levelText.Node.SetActive(false);

    /// <summary>
    /// The fields are read at the time of the click, so one listener serves whatever the slot holds
    /// by then, null included.
    /// </summary>
    protected override void OnCreated() =>
        button.OnClickUp.AddListener(() => Broker.Default.Publish(new EquipmentSelectedMessage(equipment, equippedIndex)));
}
