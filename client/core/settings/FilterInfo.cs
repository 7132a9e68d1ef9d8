namespace Thandry.Services.Core;

/// <summary>The ids selected in one category. A dialog edits a copy, from <see cref="BeginWork"/> until it applies or cancels.</summary>
public sealed class FilterInfo
{
    [Stored] int categoryIndex;
    [Stored] int[]? enableFilters;
    int[]? workingFilters;
    bool isWorking;

    public int CategoryIndex { get => categoryIndex; set => categoryIndex = value; }
    public int[]? EnableFilters { get => Active; set => Active = value; }

    ref int[]? Active => ref isWorking ? ref workingFilters : ref enableFilters;

    public void BeginWork() => (workingFilters, isWorking) = ([.. enableFilters ?? []], true);

    public void EndWork()
    {
        enableFilters = Active;
        CancelWork();
    }

    public void CancelWork() => (workingFilters, isWorking) = (null, false);
}
