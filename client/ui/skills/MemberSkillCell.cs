/*
 * Copies a MemberSkillCellModel into a grid row and opens the fitting detail dialog on a click.
 * Setup hides the body for a null model and otherwise writes the icon, texts, tags and lock,
 * switching optional parts both on and off so that nothing is left from the former model.
 * OpenDetail chooses the dialog by icon type and passes the ids on as properties.
 */
using SkiaSharp;

namespace Pellox.Common;

/// <summary>The row that describes a skill. Its states: "max" at the highest level, "untagged" while its last line is empty.</summary>
public sealed class MemberSkillCell : InfiniteGridCell
{
    /// <summary>All that goes when the row is empty.</summary>
    public Node body = null!;

    public SkillIcon skillIcon = null!;
    public Text skillName = null!;
    public Text spText = null!;
    public Text levelText = null!;
    public Text descriptionText = null!;
    public SkillTagGroup tagGroup = null!;
    public CommonLock commonLock = null!;
    public Node goLastChance = null!;
    public CommonPushButton? detailButton;

    MemberSkillCellModel? model;

    public void Setup(MemberSkillCellModel? model)
    {
        this.model = model;
        body.SetActive(model is not null);
        if (model is null)
            return;
        skillIcon.Setup(model.IconType, model.SkillId);
        skillIcon.SetLockActive(model.IsLockSkillIcon);
        (skillName.Value, descriptionText.Value) = (model.SkillName, model.EffectText);
        // Null asks for hiding, so a visible SP of 0 is still passed on as 0.
        spText.SetOrHide(model.IsSpVisible ? model.Sp : null);
        levelText.Node.SetActive(model.IsLevelVisible);
        levelText.Format(model.Level, model.MaxLevel);
        // Level 5 of 5 sets the state and 4 of 5 clears it. A model that sets no levels has 0 of 0
        // and so takes it too.
        Node.SetState("max", model.Level >= model.MaxLevel);
        tagGroup.Setup(model.Tags);
        detailButton?.Node.SetActive(model.IsActiveDetailButton);
        goLastChance.SetActive(model.IsDeadUnitSkill);
        commonLock.Node.SetActive(model.IsLock);
        // Tags, the last-chance mark and the lock each fill the last line, so one of them is
        // enough to clear the state.
        Node.SetState("untagged", !(model.HasTag || model.IsDeadUnitSkill || model.IsLock));
        if (model.IsLock)
            commonLock.Setup(model.LockType, model.LockValue);
    }

    public void SetSkillNameColor(SKColor color) => skillName.Color = color;

    /// <summary>
    /// Reads the field at the click, so a refilled cell opens the skill it shows now.
    /// </summary>
    protected override void OnCreated() => detailButton?.OnClickUp.Subscribe(_ => OpenDetail(model!)).AddTo(this);

    static void OpenDetail(MemberSkillCellModel skill)
    {
        var director = ViewDirector.Current;
        // Link skills have a dialog of their own, which is opened at level 1 whatever level the
        // row shows.
        if (skill.IconType == SkillIcon.Type.LinkSkill)
        {
            director.Push("TownMemberLinkSkillDetailDialog", new LinkSkillDetailProperties
            {
                LinkSkillId = (int)skill.SkillId, ActiveLinkSkillLevel = 1, IsPopTransitionWhenClickUnit = skill.IsFromUnitDetail,
            });
            return;
        }
        // Battle and passive skills share this dialog; the flag tells it which kind of group the
        // id belongs to.
        director.Push("TownMemberSkillLevelListDialog", new MemberSkillLevelListProperties
        {
            IsActiveSkill = skill.IconType == SkillIcon.Type.Battle, SkillGroupId = skill.SkillGroupId,
        });
    }
}
