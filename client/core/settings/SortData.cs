namespace Thandry.Services.Core;

/// <summary>How the player last sorted one screen's list.</summary>
public sealed class SortData(string viewName, bool isDefaultAscending, int defaultSortType)
{
    const int Ascending = 0;
    const int Descending = 1;

    [Stored] string viewName = viewName;
    [Stored] int sortType = defaultSortType;
    [Stored] int sortOrder = isDefaultAscending ? Ascending : Descending;

    SortData() : this("", true, 0) { }

    public string ViewName => viewName;

    /// <summary>A value of the screen's own enumeration.</summary>
    public int SortType { get => sortType; set => sortType = value; }

    public int SortOrder { get => sortOrder; set => sortOrder = value; }
    public bool IsAscending { get => sortOrder == Ascending; set => sortOrder = value ? Ascending : Descending; }
}
