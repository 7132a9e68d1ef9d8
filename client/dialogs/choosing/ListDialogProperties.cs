namespace Pellox.Common;

public sealed class SortDialogProperties : Properties
{
    /// <summary>The name of the stored record. Without one the sheet uses its own view's.</summary>
    public string? SortViewName { get => Get<string>("KeySortViewName"); set => Set("KeySortViewName", value); }
}

public sealed class FilterDialogProperties : Properties
{
    /// <summary>The name of the stored record. Without one the sheet uses its own view's.</summary>
    public string? FilterViewName { get => Get<string>("KeyFilterViewName"); set => Set("KeyFilterViewName", value); }

    /// <summary>The length of the unfiltered list.</summary>
    public int MaxCount { get => Get<int>("KeyMaxCount"); set => Set("KeyMaxCount", value); }

    /// <summary>Counts what would pass a filter.</summary>
    public Func<FilterData, int>? FilterExecutor
    {
        get => Get<Func<FilterData, int>>("KeyFilterExecutor");
        set => Set("KeyFilterExecutor", value);
    }
}

/// <summary>What a sort or a filter sheet answers when the player has confirmed; cancelled, it answers nothing.</summary>
public sealed class ListDialogExitProperties : Properties
{
    public bool IsChanged { get => Get<bool>("KeyIsChanged"); set => Set("KeyIsChanged", value); }

    /// <summary>Only a filter sheet gives it.</summary>
    public int? FilteredCount { get => Get<int?>("FilteredCount"); set => Set("FilteredCount", value); }
}
