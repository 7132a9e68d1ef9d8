/*
 * Shows a passive skill with the base effect text of its battle skill, or hides itself if the
 * model has none.
 */
namespace Korvane.Town.Battle;

public sealed class DeadUnitSkillDetail : Component
{
    public MemberSkillCell memberSkillCell = null!;
    public Text description = null!;

    public void Setup(DeadUnitSkillDetailModel model)
    {
        Node.SetActive(model.HasBattleSkill);
        if (model is not { PassiveSkill: { } knack, TargetBattleSkillLevel: { } song })
            return;
        memberSkillCell.Setup(new MemberSkillCellModel(knack));
        description.Set(song.BaseSkillEffectText);
    }
}
