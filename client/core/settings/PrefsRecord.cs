namespace Thandry.Services.Core;

/// <summary>A stored record whose key changes with the world. It is read again when the key does, and saved where it came from.</summary>
public sealed class PrefsRecord<T>(Func<string> currentKey) where T : class, new()
{
    string? key;
    T record = new();

    public T Value
    {
        get
        {
            if (currentKey() is var now && now != key)
                (key, record) = (now, PlayerPrefsJson.GetPrefs<T>(now) ?? new());
            return record;
        }
    }

    public void Save()
    {
        if (key is null)
            return;
        PlayerPrefsJson.SetPrefs(key, record);
        Settings.Save();
    }

    public void Forget() => key = null;
}
