using System.Buffers;
using System.Text.Json;

namespace Korvane.Services;

/// <summary>A value that lives in a JSON file, which is replaced whole or not at all. A spare copy is kept to fall back on.</summary>
sealed class SaveFile<T>(string path) where T : class, new()
{
    const int MostAnswers = 8;

    static readonly JsonWriterOptions Format = new() { Indented = true, SkipValidation = true };

    T? value;

    // A game is a megabyte after a month, and is written out at every call. So the buffers are kept.
    ArrayBufferWriter<byte> committed = new(), draft = new();
    readonly ArrayBufferWriter<byte> file = new();

    public T Value => value ??=
        committed.WrittenCount > 0 ? JsonSerializer.Deserialize<T>(committed.WrittenSpan, SavedJson.Options)! : Load();

    /// <summary>To the latest requests that changed the value, in case one of them is sent again after a restart.</summary>
    public OrderedDictionary<string, Reply> LastAnswers => Margin.LastAnswers;

    /// <summary>When the value last changed.</summary>
    public ClockTimes? LastTimes => Margin.LastTimes;

    /// <summary>Neither the file nor its spare could be read, and the value has begun anew.</summary>
    public bool WasLost { get; set; }

    string SparePath => SafeFile.SpareOf(path);

    /// <summary>What lies in the same file, but is no reason to write it.</summary>
    Notes Margin
    {
        get
        {
            _ = Value;
            return field;
        }
        set;
    } = new();

    /// <summary>
    /// Writes the file if the value has changed. A change and its answer go in one write, so no restart can fall between them.
    /// </summary>
    public void Commit(string request = "", Reply? answer = null, ClockTimes? times = null)
    {
        draft.ResetWrittenCount();
        Serialize(Value, draft);
        if (draft.WrittenSpan.SequenceEqual(committed.WrittenSpan))
            return;
        var answers = answer is null ? LastAnswers : new(LastAnswers.TakeLast(MostAnswers - 1)) { [request] = answer };
        var margin = new Notes { LastAnswers = answers, LastTimes = times };
        SafeFile.WriteWithSpare(path, answers.Count == 0 && times is null ? draft.WrittenSpan : Join(margin, draft.WrittenSpan));
        (committed, draft, Margin) = (draft, committed, margin);
    }

    /// <summary>Forgets what has changed since the last commit.</summary>
    public void RollBack() => value = null;

    /// <summary>Begins anew. The old file and its spare are kept beside the new ones.</summary>
    public void PutAside()
    {
        // The spare goes last: whatever interrupts this, the old value comes back whole, or the new one has begun.
        if (File.Exists(path) || File.Exists(SparePath))
            Log.Info($"The saved game is kept as {MoveAside(path, SparePath)}.");
        (value, Margin) = (null, new());
        committed.ResetWrittenCount();
    }

    static void Serialize<TWritten>(TWritten written, ArrayBufferWriter<byte> buffer)
    {
        using var writer = new Utf8JsonWriter(buffer, Format);
        JsonSerializer.Serialize(writer, written, SavedJson.Options);
    }

    // The notes become the first members of what would otherwise be the file.
    ReadOnlySpan<byte> Join(Notes margin, ReadOnlySpan<byte> json)
    {
        file.ResetWrittenCount();
        using (var writer = new Utf8JsonWriter(file, Format))
        {
            writer.WriteStartObject();
            writer.WritePropertyName(nameof(Notes.LastTimes));
            JsonSerializer.Serialize(writer, margin.LastTimes, SavedJson.Options);
            writer.WritePropertyName(nameof(Notes.LastAnswers));
            JsonSerializer.Serialize(writer, margin.LastAnswers, SavedJson.Options);
        }
        file.Write(","u8);
        file.Write(json[1..]);
        return file.WrittenSpan;
    }

    T Load()
    {
        if (Read(path) is { } saved)
            return saved;
        // A virus scanner or a sync tool may have taken the file away, and the spare is then all that there is.
        var isGone = !File.Exists(path);
        if (isGone && !File.Exists(SparePath))
            return new();

        var spare = Read(SparePath);
        // Of two damaged files either may hold what the other has lost.
        var aside = spare is null ? MoveAside(path, SparePath) : MoveAside(path);
        if (spare is null)
        {
            Log.Error($"{path} cannot be read and has no good spare. What there was is kept as {aside}.");
            WasLost = true;
            return new();
        }
        Log.Warning($"{path} {(isGone ? "is gone" : $"cannot be read, and is kept as {aside}")}. Its spare takes its place.");
        return spare;
    }

    T? Read(string from)
    {
        try
        {
            var json = SafeFile.ReadOrNull(from) ?? [];
            var read = JsonSerializer.Deserialize<T>(json, SavedJson.Options);
            if (read is null)
                return null;
            Margin = json is [(byte)'{', ..] ? JsonSerializer.Deserialize<Notes>(json, SavedJson.Options)! : new();
            Serialize(read, committed);
            return read;
        }
        catch (JsonException)
        {
            return null;
        }
    }

    /// <returns>The new names of those files that there are.</returns>
    static string MoveAside(params string[] files)
    {
        var ending = $"{DateTime.UtcNow:yyyyMMdd-HHmmss}.old";
        var found = Array.FindAll(files, File.Exists);
        Array.ForEach(found, file => SafeFile.Replace(file, $"{file}.{ending}"));
        return string.Join(" and ", found.Select(file => $"{file}.{ending}"));
    }

    sealed class Notes
    {
        public ClockTimes? LastTimes { get; init; }
        public OrderedDictionary<string, Reply> LastAnswers { get; init; } = [];
    }
}
