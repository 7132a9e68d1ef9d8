namespace Thandry.Services.Core;

/// <summary>
/// A stored record whose key changes with the world. It is read again when its key or its stored text has changed, and saved where it
/// came from.
/// </summary>
public sealed class PrefsRecord<T>(Func<string> findKey) where T : class, new()
{
    string? key;
    string text = "";
    T record = new();

    public T Value
    {
        get
        {
            var currentKey = findKey();
            var stored = Settings.GetString(currentKey);
            if (currentKey != key || stored != text)
                (key, text, record) = (currentKey, stored, PlayerPrefsJson.GetPrefs<T>(currentKey) ?? new());
            return record;
        }
    }

    public void Save()
    {
        if (key is null)
            return;
        PlayerPrefsJson.SetPrefs(key, record);
        text = Settings.GetString(key);
        Settings.Save();
    }
}
