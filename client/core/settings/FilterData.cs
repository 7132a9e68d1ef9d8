namespace Thandry.Services.Core;

/// <summary>How the player last filtered one screen's list.</summary>
public sealed class FilterData(string viewName)
{
    [Stored] string viewName = viewName;
    [Stored] List<FilterInfo>? infos = [];
    [Stored] string? optional = "";

    FilterData() : this("") { }

    public string ViewName => viewName;
    public List<FilterInfo> Infos => infos ??= [];

    /// <summary>Whatever else the screen wants to keep.</summary>
    public string Optional => optional ?? "";

    /// <summary>Whether anything is selected in any category.</summary>
    public bool UseFilter() => Infos.Select(info => info?.EnableFilters).FirstOrDefault(selected => selected is not []) is not null;

    /// <summary>Whether a category was stored without its selection, which makes the record useless.</summary>
    public bool IsNullFilters() => Infos.Exists(info => info?.EnableFilters is null);

    /// <summary>Whether something with these values, one for each category, is shown. An empty category lets all pass.</summary>
    public bool Passes(params int[] values) =>
        Infos.TrueForAll(info => info.EnableFilters is not [_, ..] selected || selected.Contains(values[info.CategoryIndex]));

    public void ClearInfo() => Infos.Clear();

    public void SetOption(string optionalData) => optional = optionalData;

    public void ClearOption() => optional = "";
}
