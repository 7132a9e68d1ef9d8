namespace Thandry.Services.Core;

// A stored value is always a record, so a bare collection travels in one of these. Their field names are in the stored text.

public class ListSerialization<T>(List<T> items)
{
    [Stored] List<T>? target = items;

    public ListSerialization() : this([]) { }

    /// <summary>The wrapped list itself.</summary>
    public List<T> ToList() => target ??= [];
}

public sealed class JsonUtilityList<T>(List<T> items) : ListSerialization<T>(items)
{
    public JsonUtilityList() : this([]) { }
}

public sealed class JsonUtilityArray<T>(T[] items)
{
    [Stored] T[]? array = items;

    public JsonUtilityArray() : this(System.Array.Empty<T>()) { }

    public JsonUtilityArray(List<T> list) : this(list.ToArray()) { }

    public T[] Array => array ??= [];

    public List<T> ToList() => [.. Array];
}

public sealed class JsonUtilityDictionary<TKey, TValue>(Dictionary<TKey, TValue> target) : ISerializationCallbacks where TKey : notnull
{
    [Stored] List<TKey>? keys;
    [Stored] List<TValue>? values;
    Dictionary<TKey, TValue> dictionary = target;

    public JsonUtilityDictionary() : this([]) { }

    public Dictionary<TKey, TValue> ToDictionary() => dictionary;

    public void OnBeforeSerialize() => (keys, values) = ([.. dictionary.Keys], [.. dictionary.Values]);

    public void OnAfterDeserialize() => dictionary = (keys ?? []).Zip(values ?? []).DistinctBy(pair => pair.First).ToDictionary();
}
