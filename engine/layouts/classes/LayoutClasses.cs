using System.Reflection;

namespace Korvane.Engine.Compiling;

/// <summary>The classes that layouts may name: those of the engine and of what is built on it. No code is ever loaded.</summary>
static class LayoutClasses
{
    static readonly Assembly Engine = typeof(Node).Assembly;
    static readonly HashSet<Assembly> Examined = [], Seen = [];
    static readonly Dictionary<string, List<Type>> ByName = [];

    static LayoutClasses() => AddLoadedAssemblies();

    public static bool IsVisibleToLayouts(this Type type) =>
        Seen.Contains(type.Assembly) && !type.IsEnum && !type.IsSubclassOf(typeof(Delegate));

    /// <summary>
    /// The classes of that name that fit; more than one means that the name needs its namespace (<c>Town.Badge</c>). A bare name
    /// belongs to the engine first, and to a nested class last.
    /// </summary>
    public static List<Type> Find(string name, Type wanted)
    {
        var found = Candidates(name, wanted);
        if (found is [] && AddLoadedAssemblies())
            found = Candidates(name, wanted);
        return [.. found.GroupBy(type => type.Assembly == Engine ? 0 : type.IsNested ? 2 : 1).MinBy(rank => rank.Key)?.ToList() ?? []];
    }

    public static IEnumerable<string> NamesOf(Type wanted) =>
        ByName.Where(named => named.Value.Exists(wanted.IsAssignableFrom)).Select(named => named.Key);

    public static string QualifiedName(Type type) => type.FullName!.Replace('+', '.');

    static List<Type> Candidates(string name, Type wanted) => ByName.GetValueOrDefault(name[(name.LastIndexOf('.') + 1)..], [])
        .FindAll(type => wanted.IsAssignableFrom(type) && $".{QualifiedName(type)}".EndsWith($".{name}", StringComparison.Ordinal));

    static bool AddLoadedAssemblies()
    {
        var before = Seen.Count;
        foreach (var assembly in AppDomain.CurrentDomain.GetAssemblies().Where(Examined.Add).Where(IsBuiltOnEngine))
        {
            Seen.Add(assembly);
            foreach (var type in assembly.GetTypes().Where(CanBeMade))
            {
                ByName.TryAdd(type.Name, []);
                ByName[type.Name].Add(type);
            }
        }
        return Seen.Count > before;
    }

    static bool IsBuiltOnEngine(Assembly assembly) =>
        assembly == Engine || Array.Exists(assembly.GetReferencedAssemblies(), other => other.FullName == Engine.FullName);

    static bool CanBeMade(Type type) =>
        !type.IsAbstract && !type.ContainsGenericParameters && !type.Name.StartsWith('<')
        && (type.IsValueType || type.GetConstructor(Type.EmptyTypes) is not null);
}
