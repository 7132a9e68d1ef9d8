namespace Thandry.Services.Assets;

/// <summary>
/// Brings the catalogue of the right content version onto the device, and answers what it lists and what is still missing.
/// </summary>
public static partial class Indexer
{
    /// <summary>The version that stands for "use no downloaded content".</summary>
    public const string LocalVersion = "local";

    static readonly object PauseBetweenRounds = Wait.Seconds(0.5f, Clock.Real);

    static volatile Catalogue catalogue = Catalogue.Empty;
    static Routine readying = Routine.Ended;

    static Indexer() => MainLoop.Resetting += () =>
        (catalogue, readying, cleaning, Resolver, IsReady, Version, BaseURL) =
            (Catalogue.Empty, Routine.Ended, null, null, false, null, "");

    /// <summary>Set by the start-up before anything asks for content.</summary>
    public static IIndexVersionResolver? Resolver { get; set; }

    public static bool IsReady { get; private set; }
    public static bool IsReadying => readying.IsRunning;
    public static string? Version { get; set; }
    public static string BaseURL { get; set; } = "";
    public static string TargetName => WireSettings.ContentTarget;
    public static string DataPrefixPath => DataFolder.PathOf(ContentNames.BaseDirectory);
    public static string IndexDataPath => Path.Combine(DataPrefixPath, ContentNames.IndexDirectory);
    public static string AssetBundleDataPath => Path.Combine(DataPrefixPath, ContentNames.ShelvesDirectory);
    public static string RawsDataPath => Path.Combine(DataPrefixPath, ContentNames.RawsDirectory);
    public static string ScrambledDataPath => Path.Combine(DataPrefixPath, ContentNames.ScramblesDirectory);

    /// <summary>Ends once the catalogue is ready, however long the server takes. All callers share one run.</summary>
    public static IEnumerator Ready()
    {
        while (!IsReady)
        {
            if (!IsReadying)
                readying = RoutineRunner.Run(MakeReady(Resolver ?? throw new InvalidOperationException("failed: create reolver")));
            var shared = readying;
            yield return shared;
            if (shared.Error is { } error)
                throw new InvalidOperationException("The catalogue could not be made ready.", error);
        }
    }

    /// <summary>
    /// The next <see cref="Ready"/> resolves the version anew. Until then the lookups answer from the catalogue they have.
    /// </summary>
    public static void ClearResolver()
    {
        IsReady = false;
        readying.Stop();
        Resolver?.ResetStart();
    }

    /// <summary>False if the file is missing or unusable; the catalogue in use then stays.</summary>
    public static bool LoadJson(string path) => Adopt(Catalogue.Load(path));

    static IEnumerator MakeReady(IIndexVersionResolver resolver)
    {
        while (true)
        {
            yield return resolver.Resolve();
            if (resolver.Version == LocalVersion)
                IsReady = true;
            else if (SafeFile.IsPlainName(resolver.Version))
                yield return LoadVersion(resolver.Version, resolver.HostingURL);
            else
                Log.Info("resolve index version error. retrying...");
            if (IsReady)
                yield break;
            yield return PauseBetweenRounds;
        }
    }

    static IEnumerator LoadVersion(string version, string baseUrl)
    {
        (Version, BaseURL) = (version, baseUrl);
        Log.Info($"DLC Version:{version}\n");
        var current = Path.Combine(DataPrefixPath, ContentNames.CurrentIndexFile);
        var loading = Job.Run(() => Catalogue.Load(current));
        yield return loading;

        if (loading.Result?.Version != version)
        {
            var downloaded = Path.Combine(IndexDataPath, version);
            if (!File.Exists(downloaded))
                yield return Download(ContentNames.IndexPrefix + version, AssetType.None);
            if (!File.Exists(downloaded))
            {
                Log.Warning($"downloaded json does not exist. path={downloaded}");
                yield break;
            }
            yield return loading = Job.Run(() =>
            {
                SafeFile.Replace(downloaded, current);
                return Catalogue.Load(current);
            });
        }

        IsReady = Adopt(loading.Result);
        if (IsReady)
            StartCleaner();
        else
            Log.Info($"load failed {loading.Error?.Message}");
    }

    static bool Adopt(Catalogue? loaded)
    {
        catalogue = loaded ?? catalogue;
        return loaded is not null;
    }
}
