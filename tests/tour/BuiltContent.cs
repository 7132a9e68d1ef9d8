using Korvane.Content;
using Thandry.Services.Assets;

namespace Korvane.Tour;

/// <summary>The content of this checkout, brought up to date once for each process.</summary>
public static class BuiltContent
{
    static readonly Lazy<BuildResult> Built = new(() =>
    {
        var result = ContentBuilder.Build(Folder, progress: Console.WriteLine, today: FrameClock.Day);
        BuiltIn.Folder = Path.Combine(Folder, "built-in");
        return result;
    });

    /// <summary>Apart from the content that is played, whose dates count from the true day.</summary>
    public static string Folder => Sources.PathOf("artifacts/test-content");

    public static string ServerFolder => Path.Combine(Folder, "server");

    public static Almanac Almanac { get; } = new(FrameClock.Day);

    public static BuildResult Ensure() => Built.Value;

    /// <summary>False if the content has mistakes, which it tells. There is no use in playing it then.</summary>
    public static bool IsSound()
    {
        foreach (var error in Ensure().Errors)
            Console.Error.WriteLine(error);
        return Ensure().Errors is [];
    }

    /// <summary>Has layouts and code speak "en" or "ja".</summary>
    public static void Speak(string language) => Locale.ChangeLanguage(language == "ja" ? LanguageType.japanese : LanguageType.english);

    /// <summary>Opens every bundle with layouts and those that they need, straight from the server's folder.</summary>
    public static void OpenLayouts()
    {
        Indexer.LoadJson(Path.Combine(ServerFolder, ContentNames.IndexPrefix, Ensure().Version));
        var bundles = Indexer.GetAssets(AssetFormats.Layout).SelectMany(path => Indexer.GetDependencies(path, isScene: false));
        foreach (var bundle in bundles.Distinct())
            Bundle.Open(Path.Combine(ServerFolder, ContentNames.BundlePrefix, bundle));
    }

    /// <inheritdoc cref="Layouts.Check"/>
    public static List<string> CheckLayouts(params IReadOnlyCollection<string> names) =>
        Layouts.Check(TextTable.ReadBuiltIn().Select(row => row.Key).ToHashSet(), names);
}
