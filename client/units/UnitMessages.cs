namespace Korvane.Town.Member;

// On the app's broker.

/// <summary>A slot of a row of props was clicked. Empty and shut slots have no model.</summary>
public sealed record EquipmentSelectedMessage(EquipmentEquipment? Model, int EquippedIndex);

// On the Town's broker.

public readonly record struct ActiveUnitListMessage(bool IsActive);

/// <summary>Best Fit was pressed, or else Take Off.</summary>
public readonly record struct MemberTopAutoSetEquipmentsMessage(bool IsAutoSet);

public readonly record struct MemberStatusDetailMessage(StatusTabType TabType);
public readonly record struct MemberSkillDetailMessage;
public sealed record LibraryDetailCloseMessage;
