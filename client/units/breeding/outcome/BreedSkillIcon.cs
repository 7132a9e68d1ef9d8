/*
 * Fills one skill row from either a battle or a passive skill model. Both public overloads set the
 * icon themselves and hand the change type, name and level to the private one, which turns the
 * change into node states.
 */
namespace Korvane.Town.Breed;

/// <summary>A skill and its change. Its states are "changed" for a gain, also "rare" for a rare one, and grey for a loss.</summary>
public sealed class BreedSkillIcon : Component
{
    public SkillIcon skillIcon = null!;
    public BreedSkillChangeMark changeMark = null!;
    public Text nameText = null!;
    public Text levelText = null!;

    public void Setup(BreedBattleSkillModel model)
    {
        skillIcon.Setup(SkillIcon.Type.Battle, model.BattleSkillLevel.BattleSkillId);
        Setup(model.SkillChangeType, isRare: false, model.SkillName, model.BattleSkillLevel.ToLevel);
    }

    public void Setup(BreedPassiveSkillModel model)
    {
        var skill = model.PassiveSkillData;
        skillIcon.Setup(SkillIcon.Type.Passive, skill.Id);
        Setup(model.SkillChangeType, skill.IsRare, skill.Name, skill.PassiveSkillGroupLevel?.Level);
    }

    void Setup(SkillChangeType type, bool isRare, string name, int? level)
    {
        changeMark.Setup(type);
        nameText.Set(name);
        levelText.SetOrHide(level);
        // Same is neither a gain nor a loss, so it leaves all three states false. Each call sets
        // all three, so nothing lingers when a pooled icon is filled again.
        var isGain = type is SkillChangeType.Learning or SkillChangeType.Upgrade or SkillChangeType.Change;
        Node.SetState("changed", isGain);
        Node.SetState("rare", isGain && isRare);
        Node.SetState(States.Grey, type == SkillChangeType.Forget);
    }
}
