namespace Korvane.Town.Breed;

/// <summary>The passive skills that a breeding may teach or raise. The local services draw from the very same lists.</summary>
public sealed class BreedPassiveSkillLearnableModel
{
    public BreedPassiveSkillLearnableModel(UnitCharacter baseUnit, UnitCharacter? partnerUnit)
    {
        BasePassiveSkills = Listed(baseUnit);
        PartnerSkills = partnerUnit is null ? [] : Listed(partnerUnit);
        var learned = baseUnit.PassiveSkills.Select(skill => skill.PassiveSkillGroupLevel).OfType<PassiveSkillGroupLevelData>().ToList();

        BaseLearnableSkills = [..
            from skill in baseUnit.SubUnit?.GetLotteryPassiveSkill() ?? []
            where skill.GroupId != partnerUnit?.PassiveSkillGroup?.Id && !learned.Exists(own => own.PassiveSkillGroupId == skill.GroupId)
            select skill];
        LearnableSkillsFromPartner = [.. PartnerSkills.Where(skill => BasePassiveSkills.All(own => own.GroupId != skill.GroupId))
            .Select(skill => skill.PassiveSkillGroupLevel?.AtLevel(1)?.PassiveSkill).OfType<PassiveSkillData>()];
        UpgradeSkills = InOrder(
            from own in learned
            let theirs = PartnerSkills.FirstWith(skill => skill.GroupId, own.PassiveSkillGroupId)?.PassiveSkillGroupLevel
            where theirs is not null && BreedPassiveSkillUtility.CanUpgrade(own.Level, theirs.Level)
            select own.AtLevel(own.Level + 1)?.PassiveSkill);
        LearnableSkills = InOrder(
            BaseLearnableSkills.Where(skill => partnerUnit?.passive_skill_ids.Contains(skill.Id) != true)
                .Concat(LearnableSkillsFromPartner));
    }

    /// <summary>Without those that breeding cannot change.</summary>
    public PassiveSkillData[] BasePassiveSkills { get; }

    /// <inheritdoc cref="BasePassiveSkills"/>
    public PassiveSkillData[] PartnerSkills { get; }

    /// <summary>The first levels of the lines that the base may draw by lot and has not learned.</summary>
    public PassiveSkillData[] BaseLearnableSkills { get; }

    public PassiveSkillData[] LearnableSkillsFromPartner { get; }

    /// <summary>The next levels of the lines that both have.</summary>
    public PassiveSkillData[] UpgradeSkills { get; }

    public PassiveSkillData[] LearnableSkills { get; }

    static PassiveSkillData[] Listed(UnitCharacter unit) => [.. unit.PassiveSkills.Except(unit.FixedPassiveSkills())];

    static PassiveSkillData[] InOrder(IEnumerable<PassiveSkillData?> skills) =>
        [.. skills.OfType<PassiveSkillData>().Distinct().OrderBy(skill => (skill.SortOrder, skill.Id))];
}
