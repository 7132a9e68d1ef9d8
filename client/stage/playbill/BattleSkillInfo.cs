namespace Korvane.Town.Produce;

public sealed class BattleSkillInfo : Component
{
    public SkillIcon skillIcon = null!;
    public Text nameText = null!;

    public void Setup(long battleSkillId)
    {
        skillIcon.Setup(SkillIcon.Type.Battle, battleSkillId);
        nameText.Set(MasterDataManager.Current.BattleSkill.FirstWith(skill => skill.Id, battleSkillId)?.Name ?? "");
    }
}
