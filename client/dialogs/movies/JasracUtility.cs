namespace Pellox.Common;

/// <summary>Which assets count when the plays of music are reported to those who hold its rights.</summary>
public static class JasracUtility
{
    public static IReadOnlyList<string> JasracResourcePaths { get; } = ["Sounds/BGM/", "Movies/"];

    public static bool IsCountTarget(string path) => JasracResourcePaths.Any(folder => path.StartsWith(folder, StringComparison.Ordinal));
}
