namespace Pellox.Common.Messages;

// All of these travel on the Town's broker.

/// <summary>A cell of a scrolling filter panel asks to switch its value.</summary>
public readonly record struct CommonFilterSelectedButtonMessage(bool IsOn, int Index);

/// <summary>The values that the cells of a scrolling filter panel show as on.</summary>
public readonly record struct CommonFilterUpdateStateButtonMessage(IEnumerable<int> Indexes);

public readonly record struct CommonFilterClearSelectedMessage;

/// <summary>The player has changed a filter that is being edited.</summary>
public sealed record CommonFilterUpdateFilterMessage(FilterData FilterData);

public readonly record struct SelectorSelectionChangeMessage;
public readonly record struct SelectorCellClickMessage(SelectorToggleCell Cell);
