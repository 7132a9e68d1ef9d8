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

    public CueSheet? Load(string path) => Touch(ToKey(path)) ?? Keep(ToKey(path), Loader(path)());

    public void LoadAsync(string path)
    {
        var key = ToKey(path);
        if (Touch(key) is not null || loads.ContainsKey(key))
            return;
        var load = Job.Run(Loader(path));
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
        sheets.RemoveAll(info => info.Key == ToKey(path));
    }

    public void Clear()
    {
        loads.Clear();
        sheets.Clear();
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
                sheets.RemoveAt(i);
        }
    }

    static string ToKey(string path) => Path.ChangeExtension(path, null);

    static Func<CueSheet?> Loader(string path)
    {
        var (file, bankFile) = (SoundManager.ToFile(path, CueSheet.Extension), SoundManager.ToFile(path, CueSheet.BankExtension));
        return () =>
        {
            var sheet = CueSheet.Load(file, bankFile);
            if (sheet is null && File.Exists(file))
                Log.Warning($"The cue sheet {file} cannot be read.");

            // A sheet whose bank is still on its way would be remembered without its sounds.
            return sheet is { LacksOwnBank: false } ? sheet : null;
        };
    }

    CueSheet? Touch(string key)
    {
        var index = sheets.FindIndex(info => info.Key == key);
        if (index < 0)
            return null;
        var sheet = sheets[index].Sheet;
        sheets.RemoveAt(index);
        return Keep(key, sheet);
    }

    CueSheet? Keep(string key, CueSheet? sheet)
    {
        if (sheet is null)
            return null;
        if (sheets.Count >= limit && sheets.Find(info => !channels.IsSounding(info.Sheet)) is { } oldestSilent)
            sheets.Remove(oldestSilent);
        sheets.Add(new CueSheetInfo(key, sheet));
        return sheet;
    }

    sealed record CueSheetInfo(string Key, CueSheet Sheet)
    {
        public float DisposableTime { get; set; } = DisposableSeconds;
    }
}
