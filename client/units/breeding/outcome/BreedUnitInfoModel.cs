/*
 * Turns a unit into the lists that the breeding views draw, each skill tagged with how it changed.
 * One constructor reads the unit alone and marks its skills Same; the other sets the server's
 * answer against the unit and gets the marks from the two Compare methods. Battle skills are
 * matched by slot, passive skills by id or group.
 */
namespace Korvane.Town.Breed;

/// <summary>In the order in which changed skills are listed.</summary>
public enum SkillChangeType { Learning, Upgrade, Change, Forget, Same }

public sealed record BreedBattleSkillModel(BattleSkillLevelData BattleSkillLevel, SkillChangeType SkillChangeType)
{
    public string SkillName => BattleSkillLevel.BattleSkill?.Name ?? "";
}

public sealed record BreedPassiveSkillModel(PassiveSkillData PassiveSkillData, SkillChangeType SkillChangeType);

/// <summary>
/// A unit as breeding sees it, before or after. Gaps in the answer are passed over: the player has to reach the choice, or the breeding
/// would stay open for ever.
/// </summary>
public sealed class BreedUnitInfoModel
{
    public BreedUnitInfoModel(UnitCharacter character)
    {
        (TalentType, WeaponType) = (character.TalentType, character.WeaponType);
        SubEquipmentTypes = [.. character.SubEquipmentTypes.Select(type => (type, false))];
        BattleSkillModels = [.. character.BattleSkillLevels.Select(level => new BreedBattleSkillModel(level, SkillChangeType.Same))];
        // The talent skill has a test of its own, so that it is listed even where IsLearned turns
        // it down.
        PassiveSkillModels = [..
            from skill in character.PassiveSkills
            where skill.IsTalentPassiveSkill || IsLearned(skill, character)
            select new BreedPassiveSkillModel(skill, SkillChangeType.Same)];
        RarePassiveSkillCount = CountRare(character.PassiveSkills);
    }

    public BreedUnitInfoModel(UnitCharacter character, IAfterUnitBreedResponse after)
    {
        var tables = MasterDataManager.Current;
        (TalentType, WeaponType) = (after.AfterTalentType, character.WeaponType);
        IsChangedTalentType = TalentType != character.TalentType;
        // A slot that is missing or 0 in the answer keeps the unit's own type, unmarked. Types 3
        // and 4 answered by 3 and 0 give (3, false) and (4, false); answered by 3 and 5 they give
        // (3, false) and (5, true).
        SubEquipmentTypes = [.. character.SubEquipmentTypes.Select((before, slot) =>
            after.AfterSubEquipmentTypes.ElementAtOrDefault(slot) is not 0 and var type ? (type, type != before) : (before, false))];
        // The index is taken before unknown levels are dropped, so a gap does not shift later
        // skills onto the wrong former slot.
        BattleSkillModels = [..
            from entry in after.AfterBattleSkillLevelIds.Index()
            let level = tables.BattleSkillLevel.FirstOrDefaultWithErrorLog(entry.Item)
            where level is not null
            let former = character.BattleSkillLevels.ElementAtOrDefault(entry.Index)
            select new BreedBattleSkillModel(level, Compare(former, level, character))];

        var skills = after.AfterPassiveSkillIds.Select(id => tables.PassiveSkill.FirstOrDefaultWithErrorLog(id)).OfType<PassiveSkillData>()
            .ToList();
        // The enum's order decides first and SortOrder only within one kind of change, so
        // reordering SkillChangeType would reorder this list.
        PassiveSkillModels = [.. Compare(character, skills).OrderBy(model => (model.SkillChangeType, model.PassiveSkillData.SortOrder))];
        RarePassiveSkillCount = CountRare(skills);
    }

    public UnitTalentType TalentType { get; }
    public bool IsChangedTalentType { get; }
    public IReadOnlyList<(EquipmentType Type, bool IsChanged)> SubEquipmentTypes { get; }
    public WeaponType WeaponType { get; }
    public IReadOnlyList<BreedBattleSkillModel> BattleSkillModels { get; }
    public IReadOnlyList<BreedPassiveSkillModel> PassiveSkillModels { get; }
    public int RarePassiveSkillCount { get; }

    /// <summary>Neither the unit's own, nor that of a costume or a talent.</summary>
    static bool IsLearned(PassiveSkillData skill, UnitCharacter character) =>
        !skill.IsNonLevelPassiveSkill && skill.GroupId != character.PassiveSkillGroup?.Id;

    /// <summary>
    /// Rare skills of one group count once: groups 5, 5 and 7 give 2. Both callers pass the full
    /// list, including skills that are not shown.
    /// </summary>
    static int CountRare(IEnumerable<PassiveSkillData> skills) =>
        skills.Where(skill => skill.IsRare).DistinctBy(skill => skill.GroupId).Count();

    /// <summary>
    /// An empty former slot means Learning. The ids are compared before the groups, because the
    /// same level is also in the same group and would otherwise pass for an Upgrade.
    /// </summary>
    static SkillChangeType Compare(BattleSkillLevelData? before, BattleSkillLevelData after, UnitCharacter character)
    {
        int GroupOf(BattleSkillLevelData level) => MemberSkillUtility.GetBattleSkillLearningGroupId(level, character.unit_id);
        return before is null ? SkillChangeType.Learning
            : before.Id == after.Id ? SkillChangeType.Same
            : GroupOf(before) == GroupOf(after) ? SkillChangeType.Upgrade
            : SkillChangeType.Change;
    }

    static IEnumerable<BreedPassiveSkillModel> Compare(UnitCharacter character, List<PassiveSkillData> skills)
    {
        var before = Array.FindAll(character.PassiveSkills, skill => IsLearned(skill, character));
        var after = skills.FindAll(skill => IsLearned(skill, character));
        foreach (var skill in after)
        {
            // Group 0 does not count as a shared group; without that test two unrelated skills of
            // group 0 would look like one that was upgraded.
            var former = Array.Find(before, old => old.Id == skill.Id || (old.GroupId != 0 && old.GroupId == skill.GroupId));
            var change = former is null ? SkillChangeType.Learning : former == skill ? SkillChangeType.Same : SkillChangeType.Upgrade;
            yield return new(skill, change);
        }
        if (skills.Find(skill => skill.IsTalentPassiveSkill) is { } talent)
            yield return new(talent, talent == character.TalentPassiveSkill ? SkillChangeType.Same : SkillChangeType.Change);
        // An upgraded skill still has its group among the later ones, so it is not listed a second
        // time as forgotten.
        foreach (var skill in before.Where(old => !after.Exists(kept => kept.GroupId == old.GroupId)))
            yield return new(skill, SkillChangeType.Forget);
    }
}
