using System.Text.Json;

namespace Thandry.Services.Core;

/// <summary>Records and lists in the settings store. Damaged text reads as missing. Nothing here writes to disk at once.</summary>
public static class PlayerPrefsJson
{
    public static T? GetPrefs<T>(string key)
    {
        try
        {
            return Settings.GetString(key) is { Length: > 0 } json ? RecordJson.Stored.Read<T>(json) : default;
        }
        catch (JsonException exception)
        {
            Log.Warning($"The setting {key} is damaged: {exception.Message}");
            return default;
        }
    }

    /// <summary>Always a new list.</summary>
    public static List<T> GetPrefsList<T>(string key) => GetPrefs<ListSerialization<T>>(key)?.ToList() ?? [];

    public static List<T> GetPrefsListStruct<T>(string key) where T : struct => GetPrefsList<T>(key);

    public static void SetPrefs<T>(string key, T record) where T : notnull => Settings.SetString(key, RecordJson.Stored.Write(record));

    public static void SetPrefsList<T>(string key, List<T> list) => SetPrefs(key, new ListSerialization<T>(list));
}
