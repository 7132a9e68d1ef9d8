/*
 * Copies an object graph by runtime type: Copy chooses a branch for each value, and the branches
 * call it again for what they hold. Strings and value types end the recursion. Shapes keeps the
 * factory and fields of each record type, so that they need not be looked up for each record.
 */
using System.Collections.Concurrent;
using System.Diagnostics.CodeAnalysis;
using System.Reflection;

namespace Korvane.Engine;

public static class RecordCopy
{
    static readonly ConcurrentDictionary<Type, (Func<object> Create, FieldInfo[] Fields)> Shapes = [];

    /// <summary>
    /// Copies public and <see cref="StoredAttribute"/> fields all the way down. Caches start empty, derived values are derived anew.
    /// </summary>
    [return: NotNullIfNotNull(nameof(record))]
    public static T? Deep<T>(T? record) => (T?)Copy(record);

    /// <summary>
    /// Arrays implement IList too, so their case must come first. A struct is returned as it is,
    /// and references inside it stay shared with the source.
    /// </summary>
    static object? Copy(object? value) => value switch
    {
        null or string or ValueType => value,
        Array array => CopyItems(array, (Array)array.Clone()),
        IList list => CopyItems(list, (IList)Activator.CreateInstance(list.GetType(), list)!),
        IDictionary map => CopyEntries(map, (IDictionary)Activator.CreateInstance(map.GetType())!),
        _ => CopyRecord(value),
    };

    /// <summary>
    /// The copy must already be as long as the source, since the indexer replaces items but adds
    /// none.
    /// </summary>
    static IList CopyItems(IList source, IList copy)
    {
        for (var i = 0; i < source.Count; i++)
            copy[i] = Copy(source[i]);
        return copy;
    }

    static IDictionary CopyEntries(IDictionary source, IDictionary copy)
    {
        foreach (DictionaryEntry entry in source)
            copy[entry.Key] = Copy(entry.Value);
        return copy;
    }

    static object CopyRecord(object record)
    {
        var shape = Shapes.GetOrAdd(record.GetType(), static type => (RecordFields.Factory(type), RecordFields.Of(type, true)));
        var copy = shape.Create();
        (record as ISerializationCallbacks)?.OnBeforeSerialize();
        // By now the source's hook has run, so the values read here include what it prepared.
        foreach (var field in shape.Fields)
            field.SetValue(copy, Copy(field.GetValue(record)));
        (copy as ISerializationCallbacks)?.OnAfterDeserialize();
        return copy;
    }
}
