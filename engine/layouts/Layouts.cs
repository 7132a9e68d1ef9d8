using Korvane.Engine.Compiling;

namespace Korvane.Engine;

/// <summary>Layouts that do not come as assets, and the check of those that do.</summary>
public static class Layouts
{
    /// <summary>Where the layout files lie among the assets.</summary>
    public const string Folder = "layouts/";

    /// <summary>The files whose constants and templates every layout knows.</summary>
    public const string ThemeFolder = Folder + "theme/";

    /// <summary>Whether the file ships with the app, as the theme and the folder "built-in" do.</summary>
    public static bool IsBuiltIn(string path) =>
        path.Contains(ThemeFolder, StringComparison.Ordinal) || path.Contains(Folder + "built-in/", StringComparison.Ordinal);

    /// <summary>The first layout in the text. It knows the theme if the content has been built.</summary>
    /// <exception cref="LayoutException">With every mistake in it.</exception>
    public static Template Parse(string text) => (Template)OpenFirst(text);

    /// <inheritdoc cref="Parse"/>
    public static T ParseData<T>(string text) where T : DataAsset => (T)OpenFirst(text);

    /// <summary>Every mistake in the layouts that are built in or lie in an open bundle, unknown text keys included.</summary>
    /// <param name="names">If there are any, only the files in which these stand are checked.</param>
    public static List<string> Check(IReadOnlySet<string> textKeys, params IReadOnlyCollection<string> names)
    {
        var mistakes = new Mistakes();
        var files = Assets.Stores.SelectMany(store => store.PathsIn(Folder).Select(store.Load<LayoutFile>)).OfType<LayoutFile>();
        foreach (var file in files.Where(file => names.Count == 0 || names.Any(file.Entries.ContainsKey)))
            file.Check(mistakes, textKeys);
        return mistakes.ToList();
    }

    /// <summary>What the content builder must know of a file.</summary>
    public static LayoutSummary Summarize(string text)
    {
        var file = LayoutParser.Parse("", text);
        var paths = file.Entries.Values.Concat(file.Definitions.Values.Select(definition => definition.Line))
            .SelectMany(line => line.AllValues)
            .Concat(file.Definitions.Values.SelectMany(definition => definition.Parameters.Values).OfType<Value>())
            .Concat(file.Constants.Values)
            .Where(value => value.Form == Form.Plain)
            .SelectMany(value => value.Text.Split(','))
            .Where(word => word.Contains('/'));
        return new LayoutSummary([.. file.Entries.Keys], [.. file.Uses.Select(use => Folder + use.Text).Concat(paths).Distinct()]);
    }

    static object OpenFirst(string text)
    {
        var file = LayoutParser.Parse("text", text);
        return file.Open(file.Entries.Keys.FirstOrDefault() ?? "");
    }
}

/// <param name="Entries">The names at the margin: scenes, and by path templates and data.</param>
/// <param name="Paths">The assets that it may refer to.</param>
public sealed record LayoutSummary(string[] Entries, string[] Paths);
