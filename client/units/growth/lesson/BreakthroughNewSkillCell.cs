namespace Korvane.Town.Member.Lesson;

/// <summary>A skill that a breakthrough brings, with its name and what it does.</summary>
public sealed class BreakthroughNewSkillCell : Component
{
    public SkillIcon skillIcon = null!;
    public Text nameText = null!;
    public Text descriptionText = null!;

    /// <summary>Without a skill it is hidden.</summary>
    public void Setup(PassiveSkillData? skill)
    {
        Node.SetActive(skill is not null);
        if (skill is not null)
            Show(SkillIcon.Type.Passive, skill.Id, skill.Name, skill.Text);
    }

    public void Setup(BattleSkillLevelData level) =>
        Show(SkillIcon.Type.Battle, level.BattleSkillId, level.BattleSkill?.Name, level.BaseSkillEffectText);

    void Show(SkillIcon.Type type, long id, string? name, string description)
    {
        skillIcon.Setup(type, id);
        nameText.Set(name);
        descriptionText.Set(description);
    }
}
