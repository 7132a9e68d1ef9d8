namespace Korvane.Town.Live.GameEvent;

/// <summary>What the player has been shown of a tour, as it is kept on the device: areas opening, or scenes.</summary>
public sealed class ViewedIds
{
    [Stored] int areaEventId;
    [Stored] List<int>? viewedIds = [];

    public int AreaEventId => areaEventId;
    public IReadOnlyList<int> Ids => viewedIds ?? [];

    public static ViewedIds Load(string key) => PlayerPrefsJson.GetPrefs<ViewedIds>(key) ?? new();

    public static void Save(string key, int areaEventId, IEnumerable<int> ids)
    {
        PlayerPrefsJson.SetPrefs(key, new ViewedIds { areaEventId = areaEventId, viewedIds = [.. ids.Distinct()] });
        Settings.Save();
    }
}
