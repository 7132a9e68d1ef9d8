/*
 * Copies one owned unit from the hub's model onto the page, using the figures and the equipment
 * panel that the base class provides. It keeps no unit of its own, so Setup must run again
 * whenever the unit or its data changes.
 */
namespace Korvane.Town.Member.Top;

/// <summary>The page beside a performer: name, figures, tags, props and skills.</summary>
public sealed class MemberTopStatusInformation : UnitStatusPanel
{
    public Text nameText = null!;
    public Text titleText = null!;
    public Text levelText = null!;
    public Text weaponText = null!;
    public Text talentText = null!;
    public UnitTagList tagList = null!;
    public MemberTopSkills skillsUI = null!;

    public void Setup(MemberTopAvatarIconModel model)
    {
        var unit = model.SubPlayerUnit;
        ShowFigures(unit);
        nameText.SetPerformerHeading(unit.Avatar?.Name);
        titleText.Value = unit.Avatar?.Title ?? "";
        levelText.Set(unit.character.unit_level);
        (weaponText.Value, talentText.Value) = (unit.character.WeaponType.ToName(), unit.character.TalentType.ToName());
        // A unit without game data gets an empty list, which replaces the tags of the one before.
        tagList.Setup(unit.Unit?.Tags.Select(tag => tag.Name) ?? []);
        equipments.Setup(model.Equipments, model.DisableBadge);
        // Passive skills that are not yet learned are included and carry their lock along.
        skillsUI.Setup(
            [.. unit.character.BattleSkillLevels.Select(level => level.BattleSkillId)],
            unit.GetPassiveSkillsIncludeUnlearning().Select(skill => new MemberTopSkillModel(skill.PassiveSkill.Id, skill.IsLock)));
    }
}
