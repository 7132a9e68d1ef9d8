namespace Pellox.Town.Home;

/// <summary>The home events that have been seen by this troupe on this device. Every change is stored at once.</summary>
public sealed class HomeAdventures
{
    [Stored] List<int> viewedIds = [];

    public IReadOnlyList<int> ViewedIds => viewedIds;

    /// <summary>A damaged record reads as an empty one.</summary>
    public static HomeAdventures Load() => PlayerPrefsJson.GetPrefs<HomeAdventures>(PlayerPrefsKeys.HomeAdv) ?? new();

    public bool Contains(int id) => viewedIds.Contains(id);

    public void Add(int id) => Set(viewedIds.Union([id]));

    public void Remove(int id) => Set(viewedIds.Except([id]));

    public void Set(IEnumerable<int> ids)
    {
        var changed = ids.ToList();
        if (changed.SequenceEqual(viewedIds))
            return;
        viewedIds = changed;
        PlayerPrefsJson.SetPrefs(PlayerPrefsKeys.HomeAdv, this);
        Settings.Save();
    }
}
