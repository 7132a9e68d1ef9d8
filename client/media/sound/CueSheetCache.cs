namespace Pellox.Sound;

/// <summary>
/// The sheets of a category that were used last, by their path without extension. One that fails to load is not remembered.
/// </summary>
sealed class CueSheetCache(int limit, SoundChannels channels)
{
    const float DisposableSeconds = 5;

    /// <summary>The least recently used comes first.</summary>
    readonly List<CueSheetInfo> sheets = [];

    readonly Dictionary<string, Job> loads = [];

    public bool IsLoading => loads.Count > 0;

    public CueSheet? Load(string path) => Load(new SheetFiles(path));

    public CueSheet? Load(SheetFiles files) => Touch(files.Key) ?? Keep(files.Key, Read(files.Sheet, files.Bank));

    public void LoadAsync(string path)
    {
        var files = new SheetFiles(path);
        var key = files.Key;
        if (Touch(key) is not null || loads.ContainsKey(key))
            return;
        var (file, bankFile) = (files.Sheet, files.Bank);
        var load = Job.Run(() => Read(file, bankFile));
        loads[key] = load;
        load.WhenDone(() =>
        {
            if (loads.GetValueOrDefault(key) == load && loads.Remove(key) && Touch(key) is null)
                Keep(key, load.Result);
        });
    }

    public void Release(string path)
    {
        loads.Remove(ToKey(path));
        if (sheets.FirstWith(static info => info.Key, ToKey(path)) is { } known)
            Drop(known);
    }

    public void Clear()
    {
        loads.Clear();
        while (sheets is [.., var last])
            Drop(last);
    }

    /// <summary>Lets go of the sheets that nobody has asked for or heard for a while.</summary>
    public void DropIdle(float seconds)
    {
        for (var i = sheets.Count - 1; i >= 0; i--)
        {
            if ((sheets[i].DisposableTime -= seconds) >= 0)
                continue;
            if (channels.IsSounding(sheets[i].Sheet))
                sheets[i].DisposableTime = DisposableSeconds;
            else
                Drop(sheets[i]);
        }
    }

    internal static string ToKey(string path) => Path.ChangeExtension(path, null);

    static CueSheet? Read(string file, string bankFile)
    {
        var sheet = CueSheet.Load(file, bankFile);
        if (sheet is null && File.Exists(file))
            Log.Warning($"The cue sheet {file} cannot be read.");

        // A sheet whose bank is still on its way would be remembered without its sounds.
        return sheet is { LacksOwnBank: false } ? sheet : null;
    }

    CueSheet? Touch(string key)
    {
        if (sheets.FirstWith(static info => info.Key, key) is not { } known)
            return null;
        sheets.Remove(known);
        sheets.Add(known);
        known.DisposableTime = DisposableSeconds;
        return known.Sheet;
    }

    CueSheet? Keep(string key, CueSheet? sheet)
    {
        if (sheet is null)
            return null;
        if (sheets.Count >= limit && sheets.Find(info => !channels.IsSounding(info.Sheet)) is { } oldestSilent)
            Drop(oldestSilent);
        sheets.Add(new CueSheetInfo(key, sheet));
        return sheet;
    }

    void Drop(CueSheetInfo info)
    {
        sheets.Remove(info);
        info.Sheet.Unload();
    }

    sealed record CueSheetInfo(string Key, CueSheet Sheet)
    {
        public float DisposableTime { get; set; } = DisposableSeconds;
    }
}
