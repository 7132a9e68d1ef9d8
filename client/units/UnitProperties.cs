/*
 * Holds what the status, skill and equipment views of a unit are opened with, and what the
 * equipment change answers. Most values go through Get and Set under a string key, so a key must
 * be the same on both sides and be read as the type it was written with. Another player's unit and
 * ranks are plain properties outside that store. The static factories OfOwn and For fill the
 * properties from a unit, so that callers need not pick out ids themselves.
 */
namespace Korvane.Town.Member;

public enum StatusTabType { Status, Resistance }

public enum SkillTabType { ActiveSkill, PassiveSkill }

public sealed class TownMemberStatusDetailProperties : Properties
{
    public StatusTabType TabType { get => Get<StatusTabType>("KeyTabType"); set => Set("KeyTabType", value); }
    public int PlayerSubUnitId { get => Get<int>("KeyPlayerSubUnitId"); set => Set("KeyPlayerSubUnitId", value); }

    /// <summary>Shown in place of an own unit.</summary>
    public UnitPlayerSubUnit? OtherPlayerSubUnit { get; set; }

    /// <summary>
    /// Goes with OtherPlayerSubUnit: the ranks of the same other player, whose data is handed over
    /// instead of being looked up by id.
    /// </summary>
    public CharacterPlayerCharacterRank[]? OtherPlayerCharacterRanks { get; set; }
}

public sealed class MemberSkillProperties : Properties
{
    /// <summary>
    /// The keys in this class have no "Key" prefix, unlike those of its neighbours; code that reads
    /// them by string must use exactly "TabType".
    /// </summary>
    public SkillTabType TabType { get => Get<SkillTabType>("TabType"); set => Set("TabType", value); }
    public UnitPlayerSubUnit? Unit { get => Get<UnitPlayerSubUnit>("Unit"); set => Set("Unit", value); }

    /// <summary>With one of these two, only that skill is shown.</summary>
    public BattleSkillLevelData? BattleSkillLevel
    {
        get => Get<BattleSkillLevelData>("BattleSkillLevel");
        set => Set("BattleSkillLevel", value);
    }
    public PassiveSkillData? PassiveSkill { get => Get<PassiveSkillData>("PassiveSkill"); set => Set("PassiveSkill", value); }

    /// <summary>For the player's own units: also lists what is still locked, and offers to forget.</summary>
    public bool IsIncludeUnlearningPassiveSkills
    {
        // The key is the property's own name, so renaming the property renames the key too.
        get => Get<bool>(nameof(IsIncludeUnlearningPassiveSkills));
        set => Set(nameof(IsIncludeUnlearningPassiveSkills), value);
    }

    /// <summary>For a click on one of an own unit's skill icons.</summary>
    public static MemberSkillProperties OfOwn(UnitPlayerSubUnit unit, SkillIcon.Type clicked) => new()
    {
        Unit = unit,
        TabType = clicked == SkillIcon.Type.Battle ? SkillTabType.ActiveSkill : SkillTabType.PassiveSkill,
        IsIncludeUnlearningPassiveSkills = true,
    };
}

public sealed class TownMemberEquipmentChangeDialogProperties : Properties
{
    /// <summary>The kind of unit, for props that only some may wear.</summary>
    public int EquipmentTargetUnitId { get => Get<int>("KeyEquipmentTargetUnitId"); set => Set("KeyEquipmentTargetUnitId", value); }

    /// <summary>
    /// The one unit the player owns, by unit.id; EquipmentTargetUnitId beside it is the kind, from
    /// character.unit_id. Two units of one kind share the latter but not this.
    /// </summary>
    public int EquipmentTargetPlayerSubUnitId
    {
        get => Get<int>("KeyEquipmentTargetPlayerSubUnitId");
        set => Set("KeyEquipmentTargetPlayerSubUnitId", value);
    }

    /// <summary>What is in the slot now; 0 for nothing.</summary>
    public int SelectedPlayerEquipmentId
    {
        get => Get<int>("KeySelectedPlayerEquipmentId");
        set => Set("KeySelectedPlayerEquipmentId", value);
    }

    public EquipableUnitType EquipableUnitType
    {
        get => Get<EquipableUnitType>("KeyEquipableUnitType");
        set => Set("KeyEquipableUnitType", value);
    }

    public EquipmentType EquipmentType { get => Get<EquipmentType>("KeyEquipmentType"); set => Set("KeyEquipmentType", value); }
    /// <summary>
    /// Which slot is being changed, from slot.Index; the equipment type alone would not tell two
    /// slots of one type apart.
    /// </summary>
    public int EquippedTargetIndex { get => Get<int>("KeyEquippedTargetIndex"); set => Set("KeyEquippedTargetIndex", value); }

    /// <summary>
    /// Takes the values from the unit and the slot at the time of the call, so a slot that changes
    /// afterwards needs new properties.
    /// </summary>
    public static TownMemberEquipmentChangeDialogProperties For(UnitPlayerSubUnit unit, TeamUnitEquipment slot) => new()
    {
        EquipmentTargetUnitId = unit.character.unit_id,
        EquipmentTargetPlayerSubUnitId = unit.id,
        SelectedPlayerEquipmentId = slot.PlayerEquipmentId,
        EquipableUnitType = slot.EquipableUnitType,
        EquipmentType = slot.EquipmentType,
        EquippedTargetIndex = slot.Index,
    };
}

public sealed class TownMemberEquipmentChangeExitProperties : Properties
{
    public bool IsUpdated { get => Get<bool>("KeyIsUpdated"); set => Set("KeyIsUpdated", value); }
}
