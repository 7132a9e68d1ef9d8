/*
 * Joins one owned unit's record with its master data and with the stored entities. The interface
 * members pass raw fields on to screens, ToUpdateEntity puts this object into PlayerUnitEntity,
 * and the skill list combines what the unit has learned with what its kind could still unlock.
 * Star level limits come from the lesson table and depend on the breakthrough.
 */
namespace Korvane.Network.Apis;

/// <summary>One owned unit. Its <see cref="id"/> names this very unit; <c>character.unit_id</c> names its kind.</summary>
public partial class UnitPlayerSubUnit : IPlayerUnit
{
    /// <summary>
    /// Nullable so that a computed 0 counts as known and is not looked up again. It holds the limit
    /// for the breakthrough at the first read.
    /// </summary>
    int? maxStarLevel;

    public int Id => id;
    public int UniqueUnitId => id;
    public UnitBaseBattleParameter BaseBattleParameter => base_battle_parameter;
    public UnitBaseParameter BaseParameter => base_parameter;
    public UnitBattleParameter BattleParameter => battle_parameter;
    public UnitBattleParameterPercentage BattleParameterPercentage => battle_parameter_percentage;
    public UnitBattleParameterUpRate BattleParameterUpRate => battle_parameter_up_rate;
    public UnitSpecialParameter SpecialParameter => special_parameter;
    public UnitCharacter Character => character;
    /// <summary>
    /// Found by the kind in character.unit_id, not by id, and without an error log when the row is
    /// missing.
    /// </summary>
    public SubUnitData? Unit => field ??= MasterDataManager.Current.SubUnit.FirstOrDefault(character.unit_id);
    public SubUnitAvatarData? SubUnitAvatar => field ??= MasterDataManager.Current.SubUnitAvatar.FirstOrDefault(character.avatar_id);
    public IAvatar? Avatar => SubUnitAvatar;
    public bool IsAwakened => character.IsAwakened;
    public bool IsLiteAwakened => character.IsLiteAwakened;
    public int MaxStarLevel => maxStarLevel ??= GetMaxStarLevel(character.breakthrough);
    public bool IsMaxStarLevel => character.star_level >= MaxStarLevel;
    /// <summary>
    /// Without an avatar or a rarity setting the limit is null, and comparing with null gives
    /// false.
    /// </summary>
    public bool IsMaxBreakthrough => character.breakthrough >= SubUnitAvatar?.RaritySetting?.MaxBreakthroughCount;

    /// <summary>
    /// Takes the breakthrough as an argument, so a caller can also ask about a count the unit has
    /// not reached. It picks the highest star level among the matching lesson rows: rows for 1, 2
    /// and 3 give 3. With no row it logs once and returns 0.
    /// </summary>
    public int GetMaxStarLevel(int breakthrough)
    {
        var groupId = Unit?.LessonGroupId;
        var lesson = MasterDataManager.Current.Lesson
            .Where(row => row.LessonGroupId == groupId && row.Breakthrough == breakthrough)
            .MaxBy(row => row.StarLevel);
        if (lesson is null)
            Log.ErrorOnce($"lesson.xlsx「レッスン」に該当項目が存在しません,lesson_group_id({groupId}),breakthrough({breakthrough})");
        return lesson?.StarLevel ?? 0;
    }

    /// <summary>
    /// Stores this very object, so later in-place changes to the held unit and this one can be the
    /// same. The result tells what changed, and is null when there is no PlayerUnitEntity.
    /// </summary>
    public UnitUpdateDifference? ToUpdateEntity() => EntityRepository.Get<PlayerUnitEntity>()?.SetUnit(this);

    /// <summary>
    /// Looked up by the owned id, since two units of one kind are bred separately. No breeding
    /// record counts as 0.
    /// </summary>
    public int GetPassiveSkillAcquiredNumberByBreed() =>
        EntityRepository.Get<PlayerBreedEntity>()?.GetPlayerBreedSubUnitOrNull(id)?.passive_skill_acquired_number_by_breed ?? 0;

    /// <summary>Learned and locked skills together: the unique one, those of the avatars, the talent, then the rest.</summary>
    public List<UnitPassiveSkill> GetPassiveSkillsIncludeUnlearning()
    {
        List<UnitPassiveSkill> skills = [];
        // Null skills are left out. A skill counts as unlearned when its id is not in
        // passive_skill_ids, and lockValue is what it takes to unlock it: a breakthrough count, a
        // rarity name, or null for none.
        void Add(PassiveSkillData? skill, PassiveSkillType type, object? lockValue)
        {
            if (skill is not null)
                skills.Add(new(skill, type, !character.passive_skill_ids.Contains(skill.Id), lockValue));
        }

        if (Unit?.UniquePassiveSkill is { } unique)
            Add(unique, PassiveSkillType.Unique, UnitCharacter.UnlockedAt(BreakthroughFunctionType.set_passive_skill_group));

        // Takes the skills of all the kind's avatars, above the current rarity too, so that locked
        // ones are listed. GetEnabledAvatarPassiveSkills is the one that stops at the current
        // rarity.
        var avatarSkills = (Unit?.Avatars ?? []).SelectMany(avatar => avatar.AvatarPassiveSkills);
        foreach (var row in avatarSkills.OrderBy(row => row.PassiveSkill?.SortOrder))
            Add(row.PassiveSkill, PassiveSkillType.AvatarRarity, row.SubUnitAvatar?.Rarity.ToName());

        // When no talent skill has been learned, the one of the normal talent takes its place, so
        // the talent row can still be shown as locked.
        var talent = character.PassiveSkills.FirstOrDefault(skill => skill.IsTalentPassiveSkill) ?? UnitTalentType.normal.ToPassiveSkill();
        Add(talent, PassiveSkillType.Talent, UnitCharacter.UnlockedAt(BreakthroughFunctionType.active_talent_passive_skill));

        // Adds the learned skills that are not listed yet. The spread takes a copy of the placed
        // skills first, because Add extends the same list during the loop. These skills come from
        // passive_skill_ids, so they show as learned and need no lock value.
        foreach (var skill in character.PassiveSkills.Except([.. skills.Select(placed => placed.PassiveSkill)]))
            Add(skill, PassiveSkillType.Normal, null);
        return skills;
    }
}
