namespace Korvane.Town.Member;

/// <summary>A unit's slots for props, in their order.</summary>
public sealed class MemberEquipments : Component
{
    [Below] public List<EquipmentIcon> equipmentIcons = [];
    public CommonPushButton? autoSetButton;
    public CommonPushButton? autoDetachButton;

    /// <summary>Says, in a preview, that there is no further slot yet.</summary>
    public Node? memberEquipmentUnlockLabelObj;

    public void Setup(IEnumerable<TeamUnitEquipment> models, bool disableBadge = false, bool isHideLevelText = false)
    {
        foreach (var slot in models)
            equipmentIcons.ElementAtOrDefault(slot.Index - 1)?.Setup(slot, slot.IsBadge && !disableBadge, isHideLevelText);
    }

    /// <summary>Another player's props: each slot shows the first of its kind.</summary>
    public void Setup(IReadOnlyList<EquipmentEquipment> models)
    {
        foreach (var icon in equipmentIcons)
            icon.Setup(models.FirstOrDefault(piece => piece.EquipmentType == icon.EquipmentType), isBadge: false);
    }

    /// <summary>A preview of the kinds of a unit's further slots.</summary>
    public void Setup(UnitType unitType, EquipmentType[] equipmentTypes, WeaponType weaponType)
    {
        memberEquipmentUnlockLabelObj?.SetActive(equipmentTypes is []);
        foreach (var (index, icon) in equipmentIcons.Index())
        {
            icon.Node.SetActive(index < equipmentTypes.Length);
            if (index < equipmentTypes.Length)
                icon.SetupScoutSubEquipment(unitType, equipmentTypes[index], weaponType);
        }
    }

    /// <param name="index">Counts from 1; 0 for none.</param>
    public void SetSelected(int index)
    {
        foreach (var (position, icon) in equipmentIcons.Index())
            icon.button.SetStateOn(index == position + 1, isIgnoreEvent: true);
    }

    public void RefreshLocks() => equipmentIcons.ForEach(static icon => icon.RefreshLock());

    protected override void OnCreated()
    {
        autoSetButton?.OnClickUp.AddListener(() => TownBroker.Current.Publish(new MemberTopAutoSetEquipmentsMessage(IsAutoSet: true)));
        autoDetachButton?.OnClickUp.AddListener(() => TownBroker.Current.Publish(new MemberTopAutoSetEquipmentsMessage(IsAutoSet: false)));
    }
}
