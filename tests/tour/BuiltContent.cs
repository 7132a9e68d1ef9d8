using Korvane.Content;
using Thandry.Services.Assets;

namespace Korvane.Tour;

/// <summary>The content of this checkout, brought up to date once for each process.</summary>
public static class BuiltContent
{
    static readonly Lazy<BuildResult> Built = new(() =>
    {
        var result = ContentBuilder.Build(progress: Console.WriteLine);
        BuiltIn.Folder = Path.Combine(ContentBuilder.DefaultFolder, "built-in");
        return result;
    });

    public static BuildResult Ensure() => Built.Value;

    /// <summary>Has layouts and code speak "en" or "ja".</summary>
    public static void Speak(string language) => Locale.ChangeLanguage(language == "ja" ? LanguageType.japanese : LanguageType.english);

    /// <summary>Opens every bundle with layouts and those that they need, straight from the server's folder.</summary>
    public static void OpenLayouts()
    {
        var server = Path.Combine(ContentBuilder.DefaultFolder, "server");
        Indexer.LoadJson(Path.Combine(server, ContentNames.IndexPrefix, Ensure().Version));
        var bundles = Indexer.GetAssets(AssetFormats.Layout).SelectMany(path => Indexer.GetDependencies(path, isScene: false));
        foreach (var bundle in bundles.Distinct())
            Bundle.Open(Path.Combine(server, ContentNames.BundlePrefix, bundle));
    }

    /// <inheritdoc cref="Layouts.Check"/>
    public static List<string> CheckLayouts(params IReadOnlyCollection<string> names) =>
        Layouts.Check(TextTable.ReadBuiltIn().Select(row => row.Key).ToHashSet(), names);
}
