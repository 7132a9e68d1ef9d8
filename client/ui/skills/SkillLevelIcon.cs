/*
 * Fills a skill icon, its lock and its level text, and offers a tooltip on a click. Setup stores
 * the id and level that the click handler from OnCreated reads later, so the tooltip message
 * carries the values of the latest Setup.
 */
namespace Pellox.Common;

/// <summary>A skill with its level, which can explain itself in a tooltip.</summary>
public sealed class SkillLevelIcon : Component
{
    public SkillIcon skillIcon = null!;
    public Text levelText = null!;
    public CommonPushButton tooltipButton = null!;
    public Vector2 tooltipOffset = new(0, 70);

    long skillId;
    int skillLevel;

    public void Setup(PassiveSkillAvatarData model, bool isLocked) =>
        Setup(SkillIcon.Type.Passive, model.PassiveSkillId, isLocked, isTooltipEnabled: false, isLevelVisible: false, level: 0);

    public void Setup(SkillIcon.Type iconType, long skillId, bool isLockVisible, bool isTooltipEnabled, bool isLevelVisible, int level)
    {
        (this.skillId, skillLevel) = (skillId, level);
        skillIcon.Setup(iconType, skillId);
        skillIcon.SetLockActive(isLockVisible);
        // An empty slot has nothing to explain, so its button stays hidden even with tooltips
        // enabled.
        tooltipButton.Node.SetActive(isTooltipEnabled && skillId != SkillConstants.EmptySkillId);
        levelText.Set(isLevelVisible ? level : " -");
    }

    protected override void OnCreated() => tooltipButton.OnClickUp
        .Subscribe(_ => Broker.Default.Publish(new ActiveBattleSkillTooltipMessage(skillIcon.Node, skillId, skillLevel, tooltipOffset)))
        .AddTo(this);
}
