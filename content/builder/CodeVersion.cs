using System.Reflection;

namespace Korvane.Content;

/// <summary>Tells whether code has been compiled anew, for what depends on more of it than can be named.</summary>
static class CodeVersion
{
    public static string Of(Assembly assembly) => assembly.ManifestModule.ModuleVersionId.ToString("N");

    /// <summary>Of an assembly and all of ours that it uses.</summary>
    public static IEnumerable<string> OfAllBehind(Assembly assembly)
    {
        HashSet<Assembly> found = [assembly];
        var waiting = new Queue<Assembly>(found);
        while (waiting.TryDequeue(out var next))
        {
            foreach (var name in next.GetReferencedAssemblies().Where(name => name.Name!.StartsWith("Korvane.", StringComparison.Ordinal)))
            {
                if (Assembly.Load(name) is var used && found.Add(used))
                    waiting.Enqueue(used);
            }
        }
        return found.Select(Of).Order(StringComparer.Ordinal);
    }
}
