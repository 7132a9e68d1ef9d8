/*
 * Keeps lists in the settings as JSON inside one of two wrapper records, so a key written by Write
 * belongs with Read, and one written by WriteArray with ReadArray.
 */
namespace Korvane.Network.Entities;

/// <summary>Lists in the settings. One that is absent or unreadable is empty.</summary>
static class StoredLists
{
    public static List<T> Read<T>(string key) =>
        RecordJson.Stored.ReadOrDefault<ListSerialization<T>>(Settings.GetString(key))?.ToList() ?? [];

    public static void Write<T>(string key, List<T> items) =>
        Settings.SetString(key, RecordJson.Stored.Write(new ListSerialization<T>(items)));

    public static T[] ReadArray<T>(string key) =>
        RecordJson.Stored.ReadOrDefault<JsonUtilityArray<T>>(Settings.GetString(key))?.Array ?? [];

    /// <summary>
    /// The sequence is run through here, before anything is stored.
    /// </summary>
    public static void WriteArray<T>(string key, IEnumerable<T> items) =>
        Settings.SetString(key, RecordJson.Stored.Write(new JsonUtilityArray<T>(items.ToArray())));
}
