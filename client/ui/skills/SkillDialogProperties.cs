/*
 * Carries what MemberSkillCell.OpenDetail picks to the link skill dialog and the level list
 * dialog. The keys are the properties' own names, so renaming one changes getter and setter
 * together.
 */
namespace Pellox.Common;

public sealed class LinkSkillDetailProperties : Properties
{
    public int LinkSkillId { get => Get<int>(nameof(LinkSkillId)); set => Set(nameof(LinkSkillId), value); }
    public int ActiveLinkSkillLevel { get => Get<int>(nameof(ActiveLinkSkillLevel)); set => Set(nameof(ActiveLinkSkillLevel), value); }

    public bool IsPopTransitionWhenClickUnit
    {
        get => Get<bool>(nameof(IsPopTransitionWhenClickUnit));
        set => Set(nameof(IsPopTransitionWhenClickUnit), value);
    }
}

public sealed class MemberSkillLevelListProperties : Properties
{
    public bool IsActiveSkill { get => Get<bool>(nameof(IsActiveSkill)); set => Set(nameof(IsActiveSkill), value); }
    /// <summary>
    /// To be read together with IsActiveSkill, as battle and passive groups are numbered in
    /// different tables.
    /// </summary>
    public int SkillGroupId { get => Get<int>(nameof(SkillGroupId)); set => Set(nameof(SkillGroupId), value); }
}
