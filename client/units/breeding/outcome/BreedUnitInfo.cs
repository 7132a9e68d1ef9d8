/*
 * Draws one BreedUnitInfoModel: the traits, one pooled icon per battle and passive skill, and the
 * count of rare passive skills against the limit from the settings.
 */
namespace Korvane.Town.Breed;

/// <summary>All that a breeding can change in a unit, with marks on what it has changed.</summary>
public sealed class BreedUnitInfo : Component
{
    public BreedTraits traits = null!;
    [Prototype] public BreedSkillIcon battleSkill = null!;
    [Prototype] public BreedSkillIcon passiveSkill = null!;
    public ScrollArea passiveScroll = null!;
    public Text rareSkillCountText = null!;

    ComponentPool BattleSkills => field ??= new(battleSkill);
    ComponentPool PassiveSkills => field ??= new(passiveSkill);

    public void Setup(BreedUnitInfoModel model)
    {
        traits.Setup(model);
        // Setup can run again on the same panel when the player picks anew, so icons from the
        // earlier call go back first or old rows would stay among the new.
        BattleSkills.ReturnAll();
        foreach (var skill in model.BattleSkillModels)
            BattleSkills.Get<BreedSkillIcon>().Setup(skill);
        PassiveSkills.ReturnAll();
        foreach (var skill in model.PassiveSkillModels)
            PassiveSkills.Get<BreedSkillIcon>().Setup(skill);
        passiveScroll.NormalizedPosition = Vector2.One;
        rareSkillCountText.Format(model.RarePassiveSkillCount, CommonSettingType.max_rare_passive_skill_quantity.ToValue());
    }
}
