namespace Korvane.Town.Member.LinkSkill;

// All of these travel on the Town's broker.

public readonly record struct ClickLinkUnitCellMessage(int CellIndex, LinkUnitModel Model);

/// <summary>One of a link unit's skills was clicked or held.</summary>
public readonly record struct ClickLinkUnitLinkSkillMessage(int LinkSkillId);

public readonly record struct ClickActiveLinkSkillMessage(ActiveLinkSkillModel Model);
