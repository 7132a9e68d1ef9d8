namespace Korvane.Town.Produce;

/// <summary>A song of one of the guests. Its icon tells what it does.</summary>
public sealed class BattleSkillInfo : Component
{
    public SkillIcon skillIcon = null!;
    public Text nameText = null!;
    public Vector2 tooltipOffset = new(0, 60);

    long battleSkillId;

    public void Setup(long battleSkillId)
    {
        this.battleSkillId = battleSkillId;
        skillIcon.Setup(SkillIcon.Type.Battle, battleSkillId);
        nameText.Set(MasterDataManager.Current.BattleSkill.FirstWith(skill => skill.Id, battleSkillId)?.Name ?? "");
    }

    // Guests know their songs at the first level only.
    protected override void OnCreated() => skillIcon.button.OnClickUp.AddListener(() => Broker.Default.Publish(
        new ActiveBattleSkillTooltipMessage(skillIcon.Node, battleSkillId, SkillLevel: 1, tooltipOffset)));
}
