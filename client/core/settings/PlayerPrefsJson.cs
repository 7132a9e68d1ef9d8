namespace Thandry.Services.Core;

/// <summary>Records and lists in the settings store. Damaged text reads as missing. Nothing here writes to disk at once.</summary>
public static class PlayerPrefsJson
{
    public static T? GetPrefs<T>(string key) => RecordJson.Stored.ReadOrDefault<T>(Settings.GetString(key));

    /// <summary>Always a new list.</summary>
    public static List<T> GetPrefsList<T>(string key) => GetPrefs<ListSerialization<T>>(key)?.ToList() ?? [];

    public static void SetPrefs<T>(string key, T record) where T : notnull => Settings.SetString(key, RecordJson.Stored.Write(record));

    public static void SetPrefsList<T>(string key, List<T> list) => SetPrefs(key, new ListSerialization<T>(list));
}
