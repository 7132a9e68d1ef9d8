namespace Pellox.Sound;

public sealed partial class SoundManager
{
    public const string DlcBasePath = "Sounds";
    public const string GlobalSettingsExtension = ".acf";
    public const int MaxStreamBgm = 10;
    public const int MaxStreamVoice = 10;

    // A fight speaks every few seconds, and each look into the catalogue leaves garbage.
    static readonly Dictionary<string, SheetFiles> VoiceFiles = [];

    readonly CueSheetCache bgmCueSheets;
    readonly CueSheetCache voiceCueSheets;
    CueSheet? seCueSheet;
    Job<CueSheet?>? seLoad;

    static SoundManager()
    {
        ResetHooks();
        MainLoop.Resetting += ResetHooks;
    }

    /// <summary>Stands before the files that are played, and before the effect sheet and the settings.</summary>
    public static string BasePath { get; set => Hook(ref field, value); } = DlcBasePath;

    /// <summary>From a sound file's path in the content to the file on the device.</summary>
    public static Func<string, string> ConvertPath { get; set => Hook(ref field, value); } = null!;

    /// <summary>The further wave banks of a voice file.</summary>
    public static Func<string, IEnumerable<string>> GetAttachWaveBankPaths { get; set => Hook(ref field, value); } = null!;

    public bool IsLoading => bgmCueSheets.IsLoading || voiceCueSheets.IsLoading || seLoad is not null;

    /// <summary>Loads ahead of a play. Here and in the releases <paramref name="path"/> is whole: it begins with the base path.</summary>
    public void LoadBGM(string path) => bgmCueSheets.Load(path);

    public void LoadBGMAsync(string path) => bgmCueSheets.LoadAsync(path);

    public void ReleaseBGM(string path) => bgmCueSheets.Release(path);

    public void ReleaseBGMAll() => bgmCueSheets.Clear();

    /// <inheritdoc cref="LoadBGM"/>
    public void LoadVoice(string path) => voiceCueSheets.Load(path);

    public void LoadVoiceAsync(string path) => voiceCueSheets.LoadAsync(path);

    public void ReleaseVoice(string path) => voiceCueSheets.Release(path);

    public void ReleaseVoiceAll() => voiceCueSheets.Clear();

    public void LoadSE(string path) => (seCueSheet, seLoad) = (CueSheet.Load(ToFile(ToKey(path), CueSheet.Extension)), null);

    public void LoadSEAsync(string path)
    {
        var file = ToFile(ToKey(path), CueSheet.Extension);
        var load = Job.Run(() => CueSheet.Load(file));
        (seCueSheet, seLoad) = (null, load);
        load.WhenDone(() =>
        {
            if (seLoad == load)
                (seCueSheet, seLoad) = (load.Result, null);
        });
    }

    public void ReleaseSE() => (seCueSheet, seLoad) = (null, null);

    /// <summary>None until the effect sheet is loaded.</summary>
    public List<string>? GetSENames() => seCueSheet?.CueNames.ToList();

    /// <summary>Reads how the categories stand to each other in the mix. A missing file changes nothing.</summary>
    public void LoadGlobalSettings(string path)
    {
        var file = ToFile(ToKey(path), GlobalSettingsExtension);
        if (File.Exists(file) && RecordJson.Stored.ReadOrDefault<MixSettings>(File.ReadAllText(file)) is { } settings)
            Mixer.Settings = settings;
    }

    internal static string ToFile(string key, string extension) => ConvertPath(Path.ChangeExtension(key, extension));

    static string ToKey(string file) => Path.Combine(BasePath, file).Replace('\\', '/');

    // Each start sets them again, with the catalogue of that start.
    static void Hook<T>(ref T hook, T value)
    {
        hook = value;
        VoiceFiles.Clear();
    }

    static void ResetHooks() => (BasePath, ConvertPath, GetAttachWaveBankPaths) = (DlcBasePath, static path => path, static _ => []);
}
