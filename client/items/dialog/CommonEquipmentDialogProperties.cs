namespace Korvane.Common.Equipment;

public enum EquipmentDialogTabType { Information = 1, Strengthen, Customize, Inherit, Recycle }

public sealed class CommonEquipmentDialogProperties : Properties
{
    const string UnitScreen = "TownMember";
    const string WearerKey = "KeyEquipmentTargetPlayerSubUnitId", DisassembleKey = "KeyDisableColorDisassembleButton";

    public int PlayerEquipmentId { get => Get<int>("KeyPlayerEquipmentId"); set => Set("KeyPlayerEquipmentId", value); }

    /// <summary>Counts from 1.</summary>
    public int EquippedTargetIndex { get => Get<int>("KeyEquippedTargetIndex"); set => Set("KeyEquippedTargetIndex", value); }

    public bool DisableColorDisassembleButton { get => Get<bool>(DisassembleKey); set => Set(DisassembleKey, value); }

    /// <summary>The opener, which decides the answers in the foot.</summary>
    public string? ViewName { get => Get<string>("KeyViewName"); set => Set("KeyViewName", value); }

    public int EquipmentTargetPlayerSubUnitId { get => Get<int>(WearerKey); set => Set(WearerKey, value); }

    /// <summary>The unit for which main and personal statuses are judged.</summary>
    public int EquipmentTargetSubUnitId
    {
        get => Get<int>("KeyEquipmentTargetSubUnitId");
        set => Set("KeyEquipmentTargetSubUnitId", value);
    }

    public bool LockButtonEnable { get => Get<bool>("KeyLockButtonEnable"); set => Set("KeyLockButtonEnable", value); }

    /// <summary>The player has agreed once to pay Sea Glass for tuning.</summary>
    public bool IsCheckedCustomize { get => Get<bool>("KeyIsCheckedCustomize"); set => Set("KeyIsCheckedCustomize", value); }

    public EquipmentDialogTabType FirstViewTabType
    {
        get => Get("KeyFirstViewTabType", EquipmentDialogTabType.Information);
        set => Set("KeyFirstViewTabType", value);
    }

    public bool IsActiveMemberEquipments => ViewName == UnitScreen;

    /// <summary>For the piece in one of a unit's slots.</summary>
    public static CommonEquipmentDialogProperties ForUnit(int playerSubUnitId, TeamUnitEquipment slot) => new()
    {
        ViewName = UnitScreen,
        PlayerEquipmentId = slot.PlayerEquipmentId,
        EquippedTargetIndex = slot.Index,
        DisableColorDisassembleButton = true,
        LockButtonEnable = true,
        EquipmentTargetPlayerSubUnitId = playerSubUnitId,
        EquipmentTargetSubUnitId = EntityRepository.Get<PlayerUnitEntity>().GetSubUnit(playerSubUnitId)?.character.unit_id ?? 0,
        FirstViewTabType = EquipmentDialogTabType.Strengthen,
    };

    /// <summary>For a piece that nobody wears.</summary>
    public static CommonEquipmentDialogProperties ForInventory(int playerEquipmentId) =>
        new() { ViewName = "TownInventory", PlayerEquipmentId = playerEquipmentId };
}

public sealed class CommonEquipmentDialogExitProperties : Properties
{
    /// <summary>A slot has changed, or a piece was strengthened.</summary>
    public bool IsUpdated { get => Get<bool>("KeyIsUpdated"); set => Set("KeyIsUpdated", value); }
}
