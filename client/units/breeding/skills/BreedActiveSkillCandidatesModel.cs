/*
 * Works out what one active skill slot of the base unit may turn into through breeding. Evolution
 * and Change both go through Candidates, the first asking for the level above the present one and
 * the second for the same level. Only Evolution looks up a probability row, so a model from Change
 * has a Chance of 0.
 */
namespace Korvane.Town.Breed;

/// <param name="TagParameters">Its characteristics; those that base or partner bring are lit.</param>
public sealed record BreedCandidateActiveSkillModel(BattleSkillLevelData BattleSkillLevel, SkillTag.Parameter[] TagParameters)
{
    /// <summary>
    /// All is true of an empty array, so a skill without characteristics counts as covered.
    /// </summary>
    public bool IsCovered => TagParameters.All(tag => tag.IsEnabledColor);
}

/// <summary>What one active skill slot may become: a level higher, or another skill of the same level.</summary>
public sealed record BreedActiveSkillCandidatesModel(
    BreedCandidateActiveSkillModel[] Models, BattleSkillLevelUpProbabilityData? LevelUpProbability)
{
    public bool HasCandidates => Models.Length > 0;
    public bool HasLevelUp => LevelUpProbability is not null;
    public bool CanLevelUp => HasLevelUp && Models.Any(model => model.IsCovered);

    /// <summary>From 0 to 1.</summary>
    public float Chance => CanLevelUp ? LevelUpProbability!.Probability : 0;

    public static BreedActiveSkillCandidatesModel Evolution(UnitCharacter baseUnit, UnitCharacter? partnerUnit, int slot)
    {
        var level = baseUnit.BattleSkillLevels[slot].ToLevel;
        // Both ends of the range count: a row for 1 to 3 matches level 3 but not level 4. If no
        // row matches, LevelUpProbability is null and Chance is 0.
        var chance = MasterDataManager.Current.BattleSkillLevelUpProbability
            .FirstOrDefault(row => row.LevelRangeStart <= level && level <= row.LevelRangeEnd);
        return new(Candidates(baseUnit, partnerUnit, slot, level + 1), chance);
    }

    public static BreedActiveSkillCandidatesModel Change(UnitCharacter baseUnit, UnitCharacter? partnerUnit, int slot) =>
        new(Candidates(baseUnit, partnerUnit, slot, baseUnit.BattleSkillLevels[slot].ToLevel), null);

    static BreedCandidateActiveSkillModel[] Candidates(UnitCharacter baseUnit, UnitCharacter? partnerUnit, int slot, int level)
    {
        var groupIds = (slot == 0 ? baseUnit.SubUnit?.ActiveSkillLearningGroupIds1 : baseUnit.SubUnit?.ActiveSkillLearningGroupIds2) ?? [];
        // The base is indexed directly, so the slot must exist there. A partner with fewer skills,
        // or no partner, just adds no ids.
        int[] brought =
        [
            .. baseUnit.BattleSkillLevels[slot].SkillCharacteristicsIds,
            .. partnerUnit?.BattleSkillLevels.ElementAtOrDefault(slot)?.SkillCharacteristicsIds ?? [],
        ];
        return [..
            from row in MasterDataManager.Current.BattleSkillLearningDetail
            where row.Weight > 0 && row.Level == level && groupIds.Contains(row.BattleSkillLearningGroupId)
            let skill = row.BattleSkillLevel
            where skill is not null && !baseUnit.BattleSkillLevels.Contains(skill)
            select new BreedCandidateActiveSkillModel(
                skill, [.. skill.Characteristics.Select(trait => new SkillTag.Parameter(trait.Name, brought.Contains(trait.Id)))])];
    }
}
