/*
 * Initialize loads the record by name, numbers the categories and restores their stored ticks, so
 * it has to run before anything is saved. After that, each report from a category, or a clear of
 * them all, copies the current ticks into the record and publishes it. SaveFilterData settles
 * those copies and stores the record, while DropChanges cancels them.
 */
namespace Pellox.Common;

/// <summary>
/// The categories of a filter sheet, tied to the record of one screen. Changes go to the record's working copy: they count once they
/// are saved, and are dropped with the sheet otherwise.
/// </summary>
public sealed class CommonFilterList : Component
{
    [Below] public List<CommonFilterCategory> filterCategories = [];
    [Below] public List<CommonFilterCategoryScroll> filterCategoryScrolls = [];

    FilterData filterData = new("");

    public bool IsChanged { get; private set; }

    IEnumerable<ICommonFilterCategory> Categories => filterCategories.Concat<ICommonFilterCategory>(filterCategoryScrolls);

    /// <summary>Comes before <see cref="Initialize"/>. A place without a category is ignored.</summary>
    public void AddCheckBoxFilter((int Index, string Label)[] checkboxes, int index, string title) =>
        filterCategories.ElementAtOrDefault(index)?.AddCheckBox(checkboxes, title);

    public void Initialize(string viewName)
    {
        filterData = ComponentLocator.Get<SortFilterDataManager>().GetFilterData(viewName);
        foreach (var (index, category) in Categories.Index())
        {
            // The index ties a category to its stored info. Plain categories are numbered before
            // scrolling ones: with two plain and one scrolling, the latter gets 2. Reordering them
            // would hand stored ticks to the wrong category.
            category.Index = index;
            category.Initialize(ReportChange);
            if (InfoOf(category)?.EnableFilters is [_, ..] selected)
                category.SetIsOn(selected);
        }
    }

    public void AllCategoryClear()
    {
        foreach (var category in Categories)
            category.Clear();
        ReportChange();
    }

    public void SaveFilterData()
    {
        UpdateFilterData();
        filterData.Infos.ForEach(static info => info.EndWork());
        ComponentLocator.Get<SortFilterDataManager>().SaveFilterData(filterData);
    }

    public void DropChanges() => filterData.Infos.ForEach(static info => info.CancelWork());

    protected override void OnDestroyed() => DropChanges();

    FilterInfo? InfoOf(ICommonFilterCategory category) => filterData.Infos.Find(info => info.CategoryIndex == category.Index);

    void ReportChange()
    {
        UpdateFilterData();
        TownBroker.Current.Publish(new CommonFilterUpdateFilterMessage(filterData));
    }

    void UpdateFilterData()
    {
        foreach (var category in Categories)
        {
            if (InfoOf(category) is not { } info)
            {
                filterData.Infos.Add(info = new() { CategoryIndex = category.Index, EnableFilters = [] });
                IsChanged = true;
            }
            int[] selected = [.. category.GetSelectFilter()];
            // Compared before the assignment below overwrites the old selection. Order counts, so
            // 1, 2 against 2, 1 is a change, and once true the flag stays true even if the player
            // goes back to the first choice.
            IsChanged |= !selected.SequenceEqual(info.EnableFilters);
            info.BeginWork();
            info.EnableFilters = selected;
        }
    }
}
