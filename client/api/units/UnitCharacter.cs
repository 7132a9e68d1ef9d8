/*
 * Interprets the raw growth fields of a unit: its kind, avatar, awakening, breakthrough and
 * skills. Master data rows are looked up on first use and kept, while flags that depend on
 * token_id or breakthrough are computed at each read. The breakthrough gates go through UnlockedAt
 * or a common setting, and the skill methods build on those gates. A missing master row mostly
 * leads to null, an empty sequence or false instead of an exception.
 */
namespace Korvane.Network.Apis;

/// <summary>How far a unit has grown.</summary>
public partial class UnitCharacter
{
    DateTimeOffset? insertedAt;

    public UnitType UnitType => (UnitType)unit_type;
    public UnitTalentType TalentType => (UnitTalentType)talent_type;
    public long TokenId => token_id;
    /// <summary>
    /// Computed at each read, because finishing an awakening writes a new token_id into this
    /// object.
    /// </summary>
    public bool IsAwakened => token_id > 0;
    public bool IsLiteAwakened => is_lite_awakened;
    /// <summary>
    /// A row that is found is kept. A null result is not, so each further read searches again.
    /// </summary>
    public CharacterData? Character => field ??= MasterDataManager.Current.Character.FirstOrDefaultWithErrorLog(character_id);
    public SubUnitData? SubUnit => field ??= MasterDataManager.Current.SubUnit.FirstOrDefaultWithErrorLog(unit_id);
    public SubUnitAvatarData? SubUnitAvatar => field ??= MasterDataManager.Current.SubUnitAvatar.FirstOrDefaultWithErrorLog(avatar_id);
    /// <summary>
    /// Falls back to the enum's zero value when the unit has no master row.
    /// </summary>
    public WeaponType WeaponType => SubUnit?.WeaponType ?? 0;
    public EquipmentType[] SubEquipmentTypes => sub_equipment_slots.ToEquipmentTypes();
    public PassiveSkillGroupData? PassiveSkillGroup => SubUnit?.UniquePassiveSkillGroup;
    /// <summary>
    /// The avatar of lowest rarity counts as the first one, so any other avatar_id means upgraded.
    /// A unit without avatar rows counts as not upgraded.
    /// </summary>
    public bool IsAvatarUpgraded => SubUnit?.Avatars.MinBy(avatar => avatar.Rarity) is { } first && first.Id != avatar_id;

    /// <summary>
    /// Parsed on the first read and then kept, so later changes to inserted_at do not show.
    /// </summary>
    public DateTimeOffset InsertedAt => insertedAt ??= ServerDateTime.ParseOrDefault(inserted_at);

    /// <summary>What is left of the wait after obtaining the unit; negative once it is over.</summary>
    public TimeSpan InsertedCoolTimeSpan => InsertedAt.AddDays(CommonSettingType.unit_get_days_cool_time.ToValue()) - ServerDateTime.Now;

    /// <summary>
    /// Reaching the setting is enough: with a setting of 3, a breakthrough of 2 is locked and 3 is
    /// not.
    /// </summary>
    public bool IsLockedBreed => breakthrough < CommonSettingType.unit_breed_breakthrough_count.ToValue();
    public bool IsSelectableBreedPartner => breakthrough >= CommonSettingType.unit_breed_consumed_breakthrough_count.ToValue();
    public bool IsOpenedBreakSkin => breakthrough >= CommonSettingType.unit_break_skin_breakthrough_count.ToValue();
    /// <summary>
    /// Compares with a nullable count. With an unlock at 4, a breakthrough of 3 gives locked here
    /// and inactive for the two skill checks below; with no row, all three are false.
    /// </summary>
    public bool IsLockedSubEquipmentSlots => breakthrough < UnlockedAt(BreakthroughFunctionType.open_sub_equipment_slots);
    public bool IsActiveTalentPassiveSkill => breakthrough >= UnlockedAt(BreakthroughFunctionType.active_talent_passive_skill);
    public bool IsActiveSetPassiveSkillGroup => breakthrough >= UnlockedAt(BreakthroughFunctionType.set_passive_skill_group);

    /// <summary>
    /// Ids without a master row are dropped, so the array can be shorter than
    /// battle_skill_level_ids and positions in the two need not match.
    /// </summary>
    public BattleSkillLevelData[] BattleSkillLevels => field ??=
    [
        .. battle_skill_level_ids
            .Select(id => MasterDataManager.Current.BattleSkillLevel.FirstOrDefaultWithErrorLog(id))
            .OfType<BattleSkillLevelData>(),
    ];

    /// <summary>
    /// Ordered by SortOrder and not by the order of the ids. The array is kept after the first
    /// read, so a new skill set needs a new UnitCharacter.
    /// </summary>
    public PassiveSkillData[] PassiveSkills => field ??=
    [
        .. passive_skill_ids
            .Select(id => MasterDataManager.Current.PassiveSkill.FirstOrDefaultWithErrorLog(id))
            .OfType<PassiveSkillData>()
            .OrderBy(skill => skill.SortOrder),
    ];

    public PassiveSkillData? TalentPassiveSkill => IsActiveTalentPassiveSkill ? TalentType.ToPassiveSkill() : null;

    /// <summary>The breakthrough count that opens a function. Without a row it is null, which compares false either way.</summary>
    public static int? UnlockedAt(BreakthroughFunctionType function)
    {
        // The first row for the function wins. The scan runs at each call, and a miss is logged
        // before null is returned.
        foreach (var row in MasterDataManager.Current.BreakthroughUnlockFunctionSetting)
        {
            if (row.BreakthroughFunctionType == function)
                return row.Breakthrough;
        }
        Log.ErrorOnce($"No breakthrough count opens {function}.");
        return null;
    }

    /// <summary>
    /// An avatar brings its skills along with those of the lower rarities: with rarities 1, 2 and 3
    /// and the current avatar at 2, the skills of 1 and 2 are enabled. Without a current avatar row
    /// the comparison is false and nothing is.
    /// </summary>
    public IEnumerable<SubUnitAvatarPassiveSkillData> GetEnabledAvatarPassiveSkills() =>
        (SubUnit?.Avatars ?? []).Where(avatar => avatar.Rarity <= SubUnitAvatar?.Rarity).SelectMany(avatar => avatar.AvatarPassiveSkills);

    /// <summary>The skills that breeding cannot change.</summary>
    public IEnumerable<PassiveSkillData> FixedPassiveSkills()
    {
        // A skill whose gate is closed goes in as null, and OfType below drops it together with
        // avatar rows that have no skill.
        PassiveSkillData?[] own = [TalentPassiveSkill, IsActiveSetPassiveSkillGroup ? SubUnit?.UniquePassiveSkill : null];
        return own.Concat(GetEnabledAvatarPassiveSkills().Select(row => row.PassiveSkill)).OfType<PassiveSkillData>();
    }

    /// <summary>One that has no levels was a reward, and makes no room for another.</summary>
    public static bool IsRemovablePassiveSkill(PassiveSkillData passiveSkill, PassiveSkillData? uniquePassiveSkill) =>
        passiveSkill is { IsNonLevelPassiveSkill: false, PassiveSkillGroupLevel: not null } && passiveSkill.Id != uniquePassiveSkill?.Id;

    /// <summary>
    /// Checks the learned skills alone, and the unit's unique skill is held back by its id.
    /// </summary>
    public IEnumerable<PassiveSkillData> GetRemovablePassiveSkills() =>
        PassiveSkills.Where(skill => IsRemovablePassiveSkill(skill, SubUnit?.UniquePassiveSkill));
}
