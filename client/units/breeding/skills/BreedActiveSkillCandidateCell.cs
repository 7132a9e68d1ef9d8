namespace Korvane.Town.Breed;

/// <summary>A level of an active skill. It is grey while a characteristic that it asks for is missing.</summary>
public sealed class BreedActiveSkillCandidateCell : Component
{
    public SkillIcon skillIcon = null!;
    public Text nameText = null!;
    public Text levelText = null!;
    public Text effectText = null!;
    public SkillTagGroup tagGroup = null!;

    public void Setup(BreedCandidateActiveSkillModel model, UnitPlayerSubUnit? unit)
    {
        var level = model.BattleSkillLevel;
        skillIcon.Setup(level, unit);
        nameText.Set(level.BattleSkill?.Name);
        levelText.Set(level.ToLevel);
        effectText.Set(level.BaseSkillEffectText);
        tagGroup.Setup(model.TagParameters);
        Node.SetState(States.Grey, !model.IsCovered);
    }
}
