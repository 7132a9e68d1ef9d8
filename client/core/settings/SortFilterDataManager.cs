namespace Thandry.Services.Core;

/// <summary>Remembers each screen's sorting and filter, for each world. A screen changes its record in place and then saves it.</summary>
public sealed class SortFilterDataManager : Component
{
    readonly StoredList<SortData> sorts = new(() => PlayerPrefsKeys.SortData, data => data.ViewName);
    readonly StoredList<FilterData> filters = new(() => PlayerPrefsKeys.FilterData, data => data.ViewName);

    /// <summary>The first call for a screen stores its defaults.</summary>
    public SortData GetSortData(string viewName, bool isDefaultAscending, int defaultSortType)
    {
        if (sorts.Find(viewName) is not { } data)
            sorts.Save(data = new SortData(viewName, isDefaultAscending, defaultSortType));
        return data;
    }

    public void SaveSortData(SortData sortData) => sorts.Save(sortData);

    /// <summary>A screen without a usable record gets an empty one, which is not kept until it is saved.</summary>
    public FilterData GetFilterData(string viewName) => filters.Find(viewName) is { } data && !data.IsNullFilters() ? data : new(viewName);

    public void SaveFilterData(FilterData filterData) => filters.Save(filterData);

    public void ClearFilter(string viewName)
    {
        if (filters.Find(viewName) is not { } data)
            return;
        data.ClearInfo();
        filters.Save(data);
    }

    sealed class StoredList<T>(Func<string> currentKey, Func<T, string> nameOf) where T : class
    {
        List<T> records = [];
        string key = "";

        public T? Find(string viewName)
        {
            FollowWorld();
            return records.Find(record => nameOf(record) == viewName);
        }

        public void Save(T record)
        {
            if (Find(nameOf(record)) is { } former)
                records[records.IndexOf(former)] = record;
            else
                records.Add(record);
            PlayerPrefsJson.SetPrefsList(key, records);
        }

        // After a change of world the old world's records must not be written under the new key.
        void FollowWorld()
        {
            if (currentKey() is var current && current != key)
                (key, records) = (current, PlayerPrefsJson.GetPrefsList<T>(current).FindAll(record => record is not null));
        }
    }
}
