namespace MasterData;

/// <summary>One complete, unchanging set of the game-data tables. Ask for <see cref="Current"/> at each use and keep none.</summary>
public sealed partial class MasterDataManager
{
    static readonly MasterDataManager Empty = Read(new EmptyPack());
    static MasterDataManager? loaded;
    [ThreadStatic] static MasterDataManager? ofThisThread;

    static MasterDataManager() => MainLoop.Resetting += () => loaded = null;

    /// <summary>The tables of the running game; all are empty until a pack has been loaded.</summary>
    public static MasterDataManager Current => CurrentOrNull ?? Empty;

    public static string BinaryHash => Convert.ToHexStringLower(PackSchema.Trailer);

    internal static MasterDataManager? CurrentOrNull => ofThisThread ?? loaded;

    /// <summary>Replaces all tables at once, or none when the pack is refused.</summary>
    public static void ReloadBasicPackBytes(byte[] buffer) => Load(buffer).MakeCurrent();

    /// <summary>Decodes a pack into a set of its own, on any thread.</summary>
    /// <exception cref="InvalidDataException">The pack is damaged, or was made for other columns.</exception>
    public static MasterDataManager Load(byte[] buffer)
    {
        var reader = new PackReader(buffer);
        var tables = Read(reader);
        return reader.IsAtTrailer ? tables : throw new InvalidDataException("The game data has bytes left after its last table.");
    }

    public static MasterDataManager Read(ColumnReader reader)
    {
        reader.Owner = new();
        return reader.Owner.Value = new MasterDataManager(reader);
    }

    /// <summary>
    /// Has everything on screen look its words up again. Rows need no telling: they answer in the language of the moment.
    /// </summary>
    public static void ClearLocalizationCache() => Texts.Use(LocalizationText.Get);

    public void MakeCurrent()
    {
        loaded = this;
        ClearLocalizationCache();
    }

    /// <summary>
    /// Until disposed, the lookups on the calling thread read this set, whatever the game has loaded. Never await inside.
    /// </summary>
    public IDisposable UseOnThisThread()
    {
        var before = ofThisThread;
        ofThisThread = this;
        return Disposable.Create(before, static tables => ofThisThread = tables);
    }

    /// <summary>The object text of the key in the current language, or the empty text.</summary>
    public string ObjectText(string key) => FindObjectText(key) ?? "";

    /// <summary>What a moment lets everybody say.</summary>
    internal Dictionary<VoicePlayType, CommonVoiceSettingData[]> CommonVoices => field ??=
        CommonVoiceSetting.GroupBy(static row => row.VoicePlayType).ToDictionary(static rows => rows.Key, static rows => rows.ToArray());

    /// <summary>What a moment lets one target say.</summary>
    internal Dictionary<(VoicePlayType, int), CustomVoiceSettingData[]> CustomVoices => field ??=
        CustomVoiceSetting.GroupBy(static row => (row.VoicePlayType, row.TargetId))
            .ToDictionary(static rows => rows.Key, static rows => rows.ToArray());

    /// <summary>The object text that the words are the key of, or else the words as they stand.</summary>
    internal string Translate(string words) => FindObjectText(words) ?? words;

    Dictionary<string, LocalizationObjectsData> ObjectTexts =>
        field ??= LocalizationObjects.DistinctBy(text => text.Key).ToDictionary(text => text.Key);

    string? FindObjectText(string key) =>
        ObjectTexts.TryGetValue(key, out var text) ? LocalizationText.InCurrentLanguage(text.Japanese, text.English) : null;
}
