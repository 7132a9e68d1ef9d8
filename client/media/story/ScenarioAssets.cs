/*
 * Loads what a story scene needs and keeps it in a dictionary by path, from which Get serves the
 * engine. Load runs in two stages: first the workbook and the common settings, then, once these
 * are parsed into a Scenario, the files which that scenario names. A failure in the first stage
 * leaves Scenario null, which the caller has to check.
 */
namespace Pellox.Scenario;

/// <summary>Fetches a workbook with its pictures and sounds, so that no page waits. Movies come when they are due.</summary>
sealed class ScenarioAssets : IStoryAssets
{
    readonly Dictionary<string, object?> loaded = [];

    /// <summary>Null if the workbook or the settings could not be had or read.</summary>
    public Korvane.Engine.Scenario? Scenario { get; private set; }

    /// <summary>
    /// Null for a path that was not loaded, and also for an asset of another type than T.
    /// </summary>
    public T? Get<T>(string path) where T : class => loaded.GetValueOrDefault(path) as T;

    public IEnumerator Load(string fileName, string language)
    {
        var settingsName = ResourcePaths.Format(PathType.AdventureScenario, ScenarioHelper.CommonSettingsFileName);
        // Both loads are requested while the array is built, before the first wait, so they don't
        // queue behind each other.
        yield return All([Load<string>(settingsName), Load<string>(fileName)]);
        if (Get<string>(fileName) is not { } book || Get<string>(settingsName) is not { } settings)
            yield break;
        try
        {
            Scenario = ScenarioHelper.Read(new Sheet(fileName, book), new Sheet(settingsName, settings), language);
        }
        catch (FormatException mistakes)
        {
            Log.Error($"The story {fileName} cannot be played.", mistakes);
            yield break;
        }
        // All its voices lie in one sheet.
        var files = Scenario.Files.Select(file => file.Kind == StoryFileKind.Voice ? file with { Name = fileName } : file).Distinct();
        // Voice entries that became equal under the workbook's name were merged by Distinct, so
        // their sheet is asked for once.
        yield return All([.. files.Select(Fetch)]);
    }

    /// <summary>
    /// Drops the nulls that Fetch returns for kinds it doesn't load, such as movies, and hands the
    /// rest to the routine runner to wait for one by one.
    /// </summary>
    static IEnumerator All(object?[] underWay) => underWay.Where(load => load is not null).GetEnumerator();

    static Routine Download(string sheet) => RoutineRunner.Run(RawAsset.DownloadAcbAndAwbIfNeeded($"{SoundManager.DlcBasePath}/{sheet}"));

    object? Fetch(StoryFile file) => file.Kind switch
    {
        StoryFileKind.Place => Load<PlaceArt>(file.Name),
        StoryFileKind.Figure => Load<FigureArt>(file.Name),
        StoryFileKind.Music => Download(ResourcePaths.Format(PathType.BGM, file.Name)),
        StoryFileKind.Voice => Download(ScenarioHelper.VoiceSheetOf(file.Name)),
        _ => null,
    };

    Operation Load<T>(string path) where T : class => AssetBundleSpawner.LoadAsync<T>(path, asset => loaded[path] = asset);
}
