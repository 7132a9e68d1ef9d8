/*
 * Keeps integers and strings in one dictionary, which is read from settings.json at first use and
 * written back as a whole. The public getters and setters go through Get and Set, and secrets are
 * stored as Base64 text among the other strings. Gate guards both the dictionary and isDirty,
 * which tells Save whether there is anything to write.
 */
using System.Buffers.Text;
using System.Text;
using System.Text.Json;
using System.Text.Json.Nodes;

namespace Korvane.Engine;

/// <summary>Small values by key, kept between runs. Safe on any thread; written on <see cref="Save"/>, on pause and on quitting.</summary>
public static class Settings
{
    static readonly Lock Gate = new();
    static Dictionary<string, object>? loaded;
    static bool isDirty;

    static Settings()
    {
        // The argument is ignored, so each change of the pause saves. That costs little, since
        // Save returns at once if nothing has changed.
        Application.PauseChanged += _ => Save();
        Application.Quitting += Save;
    }

    static string FilePath => DataFolder.PathOf("settings.json");

    /// <summary>
    /// Use it only while holding Gate. If loading throws, the field stays null and the next access
    /// tries again.
    /// </summary>
    static Dictionary<string, object> Values => loaded ??= Load();

    public static IReadOnlyList<string> Keys
    {
        get
        {
            lock (Gate)
                return [.. Values.Keys];
        }
    }

    public static bool HasKey(string key) => Get(key) is not null;

    public static int GetInt(string key, int fallback = 0) => Get(key) as int? ?? fallback;

    public static string GetString(string key, string fallback = "") => Get(key) as string ?? fallback;

    /// <summary>Reads what <see cref="SetSecret"/> stored.</summary>
    public static string GetSecret(string key, string fallback = "") =>
        Get(key) is string text && Base64.IsValid(text) && InstallationKey.Unprotect(Convert.FromBase64String(text)) is { } plain
            ? Encoding.UTF8.GetString(plain)
            : fallback;

    public static void SetInt(string key, int value) => Set(key, value);

    public static void SetString(string key, string? value) => Set(key, value ?? "");

    /// <summary>Stores a text enciphered with the <see cref="InstallationKey"/>.</summary>
    public static void SetSecret(string key, string value) =>
        Set(key, Convert.ToBase64String(InstallationKey.Protect(Encoding.UTF8.GetBytes(value))));

    public static void DeleteKey(string key)
    {
        lock (Gate)
            isDirty |= Values.Remove(key);
    }

    public static void DeleteAll()
    {
        // The file is not read first. The empty dictionary counts as a change, so the next Save
        // overwrites what the file held.
        lock (Gate)
            (loaded, isDirty) = ([], true);
    }

    public static void Save()
    {
        try
        {
            lock (Gate)
            {
                if (!isDirty)
                    return;
                var document = new JsonObject();
                foreach (var (key, value) in Values)
                    document[key] = value is int number ? number : (string)value;
                SafeFile.Write(FilePath, Encoding.UTF8.GetBytes(document.ToJsonString(new JsonSerializerOptions { WriteIndented = true })));
                // Reached only once the file is written. After a failure the values stay dirty,
                // and the next Save tries again.
                isDirty = false;
            }
        }
        catch (Exception exception) when (SafeFile.IsFailure(exception))
        {
            Log.Error("The settings could not be saved.", exception);
        }
    }

    /// <summary>
    /// The next access reads from whichever folder is open by then. DataFolder.Close calls this
    /// before it takes its own lock: Load and Save ask for the path while holding Gate, so the
    /// opposite order could deadlock.
    /// </summary>
    internal static void Forget()
    {
        lock (Gate)
            (loaded, isDirty) = (null, false);
    }

    static object? Get(string key)
    {
        lock (Gate)
            return Values.GetValueOrDefault(key);
    }

    static void Set(string key, object value)
    {
        // The empty key is what a caller has whose key could not be made; under it, unrelated values would overwrite each other.
        if (key.Length == 0)
            return;
        lock (Gate)
        {
            // Storing an equal value causes no write, but a change that is still unsaved stays
            // marked.
            isDirty |= !value.Equals(Values.GetValueOrDefault(key));
            Values[key] = value;
        }
    }

    /// <summary>
    /// Entries that are neither whole numbers nor strings are dropped, and the next write removes
    /// them from the file too.
    /// </summary>
    static Dictionary<string, object> Load() => UntypedJson.Read(SafeFile.ReadOrNull(FilePath)) is OrderedDictionary<string, object?> stored
        ? stored.Where(entry => entry.Value is long or string)
            .ToDictionary(entry => entry.Key, entry => entry.Value is long number ? (int)number : entry.Value!)
        : [];
}
