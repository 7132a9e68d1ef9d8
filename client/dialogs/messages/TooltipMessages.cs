namespace Pellox.Common.Messages;

public enum TooltipType { Item, BattleUnitState, GuildIcon, DropEquipment }

/// <summary>Opens the tooltip beside <paramref name="Parent"/>.</summary>
public record ActiveCommonTooltipMessage(
    Node Parent, TooltipType TooltipType = default, int Id = 0, ItemType ItemType = default, Vector2 Offset = default,
    bool IsDetail = false);

public sealed record ActiveBattleSkillTooltipMessage(Node Parent, long BattleSkillId, int SkillLevel, Vector2 Offset = default)
    : ActiveCommonTooltipMessage(Parent, Offset: Offset);

public sealed record ActiveDirectTextSettingTooltipMessage(Node Parent, string Title, string Description, Vector2 Offset = default)
    : ActiveCommonTooltipMessage(Parent, Offset: Offset);

/// <summary>Shows or hides the small slider dialog that belongs to <paramref name="Button"/>.</summary>
public sealed record CommonMiniDialogSliderActiveMessage(bool IsActive, Node? Button = null);
