/*
 * Reflects over a type and caches the result, so Of gives the same object for a type each time.
 * The constructor puts public instance members into a table keyed by name with a lowered initial,
 * which the indexer searches. Needed waits until it is first read, because finding it may create
 * an instance.
 */
using System.Collections.Concurrent;
using System.Reflection;

namespace Korvane.Engine.Compiling;

/// <summary>A class as a layout sees it: its public fields and settable properties, its lists and its events.</summary>
sealed class Kind
{
    static readonly ConcurrentDictionary<Type, Kind> Known = new();

    readonly OrderedDictionary<string, Member> members = [];

    Kind(Type type)
    {
        Type = type;
        const BindingFlags Public = BindingFlags.Public | BindingFlags.Instance;
        var fields = type.GetFields(Public).Select(declared => new Member(declared, declared.FieldType, !declared.IsInitOnly));
        var properties = type.GetProperties(Public)
            .Where(property => property.CanRead && !property.PropertyType.IsByRefLike && property.GetIndexParameters() is [])
            .Select(property => new Member(property, property.PropertyType, property.SetMethod is { IsPublic: true }));
        Fields = [.. fields];
        // Fields come first and TryAdd keeps the first entry, so a field icon wins over a property
        // Icon.
        foreach (var member in Fields.Concat(properties))
        {
            // A read-only list gets in because it can be filled in place; a read-only array cannot
            // grow and stays out.
            if (member.IsWritable || member.IsEvent || (member.Item is not null && member.Type is { IsArray: false, IsClass: true }))
                members.TryAdd(member.Name, member);
        }
        Main = Members.FirstOrDefault(member => member.IsMain);
    }

    public Type Type { get; }
    public Member? Main { get; }
    public Member[] Fields { get; }
    public IEnumerable<Member> Members => members.Values;

    /// <summary>The fields that may not be null and to which the class gives no value.</summary>
    public Member[] Needed => field ??= FindNeeded();

    public Member? this[string name] => members.GetValueOrDefault(Member.LowerInitial(name));

    public static Kind Of(Type type) => Known.GetOrAdd(type, static type => new Kind(type));

    public object New() => Activator.CreateInstance(Type)!;

    Member[] FindNeeded()
    {
        var candidates = Array.FindAll(Fields, member => member.IsWritable && member.IsNotNull);
        if (candidates is [])
            return [];
        var fresh = New();
        // What an initializer or the constructor has set drops out: a string field with = "" is
        // not needed, a bare one is.
        return Array.FindAll(candidates, member => member.Get(fresh) is null);
    }
}
