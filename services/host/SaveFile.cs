using System.Buffers;
using System.Text.Json;

namespace Korvane.Services;

/// <summary>A value that lives in a JSON file, which is replaced whole or not at all. A spare copy is kept to fall back on.</summary>
sealed class SaveFile<T>(string path) where T : class, new()
{
    static readonly JsonWriterOptions Format = new() { SkipValidation = true };

    T? value;

    // A game is hundreds of kilobytes after a month, and is written out at every call. So the buffers are kept.
    ArrayBufferWriter<byte> committed = new(), draft = new();

    public T Value => value ??=
        committed.WrittenCount > 0 ? JsonSerializer.Deserialize<T>(committed.WrittenSpan, SavedJson.Options)! : Load();

    /// <summary>Neither the file nor its spare could be read, and the value has begun anew.</summary>
    public bool WasLost { get; set; }

    /// <summary>Writes the file if the value has changed.</summary>
    /// <param name="sign">Notes in the changed value what is no reason to write it.</param>
    /// <returns>Whether it has.</returns>
    public bool Commit(Action<T>? sign = null)
    {
        Serialize();
        if (draft.WrittenSpan.SequenceEqual(committed.WrittenSpan))
            return false;
        if (sign is not null)
        {
            sign(Value);
            Serialize();
        }
        SafeFile.WriteWithSpare(path, draft.WrittenSpan);
        (committed, draft) = (draft, committed);
        return true;
    }

    /// <summary>Forgets what has changed since the last commit.</summary>
    public void RollBack() => value = null;

    /// <summary>Begins anew. The old file and its spare are kept beside the new ones.</summary>
    public void PutAside()
    {
        MoveAside();
        value = null;
        committed.ResetWrittenCount();
    }

    void Serialize()
    {
        draft.ResetWrittenCount();
        using var writer = new Utf8JsonWriter(draft, Format);
        JsonSerializer.Serialize(writer, Value, SavedJson.Options);
    }

    T Load()
    {
        if (SafeFile.ReadEither(path, Read) is { } saved)
            return saved;
        // Of two damaged files either may hold what the other has lost.
        if (MoveAside())
        {
            Log.Error($"{path} cannot be read and has no good spare.");
            WasLost = true;
        }
        return new();
    }

    T? Read(byte[] json)
    {
        try
        {
            var read = JsonSerializer.Deserialize<T>(json, SavedJson.Options);
            if (read is not null)
                committed.Write(json);
            return read;
        }
        catch (JsonException)
        {
            return null;
        }
    }

    /// <returns>Whether there was any file.</returns>
    bool MoveAside()
    {
        // The spare goes last: whatever interrupts this, the old value comes back whole, or the new one has begun.
        var found = Array.FindAll([path, SafeFile.SpareOf(path)], File.Exists);
        foreach (var file in found)
        {
            var kept = $"{file}.{DateTime.UtcNow:yyyyMMdd-HHmmss}.old";
            SafeFile.Replace(file, kept);
            Log.Info($"{file} is kept as {kept}.");
        }
        return found.Length > 0;
    }
}
