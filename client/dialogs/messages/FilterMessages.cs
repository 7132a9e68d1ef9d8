namespace Pellox.Common.Messages;

/// <summary>A cell of a scrolling filter panel asks to switch its value.</summary>
public readonly record struct CommonFilterSelectedButtonMessage(bool IsOn, int Index);

/// <summary>The values that the cells of a scrolling filter panel show as on.</summary>
public readonly record struct CommonFilterUpdateStateButtonMessage(IEnumerable<int> Indexes);

public readonly record struct CommonFilterClearSelectedMessage;
