using System.Diagnostics.CodeAnalysis;
using System.Reflection;

namespace Thandry.Services.View;

/// <summary>
/// What a view is opened with, and what it answers when it closes. A screen's own class derives from it and adds typed accessors
/// over <see cref="Get{T}(string)"/> and <see cref="Set"/>. Plain members are for the one screen that is handed this very object:
/// no link, restored screen or other class of bag sees them.
/// </summary>
public class Properties : IDictionary<string, object?>
{
    const BindingFlags OwnFields = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    Dictionary<string, object?> values = [];

    public int Count => values.Count;
    public ICollection<string> Keys => values.Keys;
    public ICollection<object?> Values => values.Values;
    public bool IsReadOnly => false;

    ICollection<KeyValuePair<string, object?>> Pairs => values;

    public object? this[string key]
    {
        get => values[key];
        set => values[key] = value;
    }

    /// <summary>A value of another type is an error; only an int and an enum read as each other.</summary>
    public T? Get<T>(string key) => TryGetValue<T>(key, out var value) ? value : default;

    /// <inheritdoc cref="Get{T}(string)"/>
    public T Get<T>(string key, T defaultValue) => TryGetValue<T>(key, out var value) ? value : defaultValue;

    public bool TryGetValue<T>(string key, [MaybeNullWhen(false)] out T value)
    {
        var isPresent = values.TryGetValue(key, out var stored);
        if (isPresent && stored is null && default(T) is not null)
            throw new InvalidCastException($"The property {key} holds nothing, which is no {typeof(T).Name}.");
        value = isPresent ? (T)stored! : default;
        return isPresent;
    }

    public void Set(string key, object? value) => values[key] = value;

    public bool Has(string key) => values.ContainsKey(key);

    public void Delete(string key) => values.Remove(key);

    /// <summary>Takes over every pair of <paramref name="other"/>, overwriting equal keys.</summary>
    public void Merge(IDictionary<string, object?>? other)
    {
        foreach (var (key, value) in other?.ToArray() ?? [])
            values[key] = value;
    }

    /// <summary>This very bag through the accessors of <typeparamref name="T"/>: what is written to one is read from both.</summary>
    public T As<T>() where T : Properties, new()
    {
        if (this is T typed)
            return typed;
        if (NamePlainMembers() is [_, ..] hidden)
            Log.Error($"{typeof(T).Name} cannot see what {GetType().Name} keeps beside its keys: {string.Join(", ", hidden)}.");
        var face = new T();
        foreach (var (key, preset) in face.values)
            values.TryAdd(key, preset);
        face.values = values;
        return face;
    }

    /// <summary>Adds the pairs of a link's query; see <see cref="QueryString"/>.</summary>
    public void Parse(string? query) => QueryString.Parse(query, values);

    /// <summary>The pairs that a link can carry, as a query.</summary>
    public override string ToString() => QueryString.Print(values);

    public bool TryGetValue(string key, out object? value) => values.TryGetValue(key, out value);
    public bool ContainsKey(string key) => values.ContainsKey(key);
    public void Add(string key, object? value) => values.Add(key, value);
    public bool Remove(string key) => values.Remove(key);
    public void Clear() => values.Clear();
    public void Add(KeyValuePair<string, object?> item) => Pairs.Add(item);
    public bool Contains(KeyValuePair<string, object?> item) => Pairs.Contains(item);
    public bool Remove(KeyValuePair<string, object?> item) => Pairs.Remove(item);
    public void CopyTo(KeyValuePair<string, object?>[] array, int arrayIndex) => Pairs.CopyTo(array, arrayIndex);
    public IEnumerator<KeyValuePair<string, object?>> GetEnumerator() => values.GetEnumerator();
    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    /// <summary>What the own class keeps beside the keys.</summary>
    List<string> NamePlainMembers()
    {
        List<string> found = [];
        for (var type = GetType(); type != typeof(Properties); type = type.BaseType!)
            found.AddRange(type.GetFields(OwnFields).Select(member => member.Name.TrimStart('<').Split('>')[0]));
        return found;
    }
}
