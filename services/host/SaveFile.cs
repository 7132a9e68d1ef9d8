using System.Buffers;
using System.Reflection;
using System.Text.Json;
using System.Text.Json.Serialization.Metadata;

namespace Korvane.Services;

/// <summary>A value that lives in a JSON file, which is replaced whole or not at all. A spare copy is kept to fall back on.</summary>
sealed class SaveFile<T>(string path) where T : class, new()
{
    static readonly JsonSerializerOptions Options = new()
    {
        IncludeFields = true,
        TypeInfoResolver = new DefaultJsonTypeInfoResolver { Modifiers = { DropDerivedValues } },
    };

    T? value;

    // A game is a megabyte after a month, and is written out at every call. So the two buffers are kept, and change places.
    ArrayBufferWriter<byte> committed = new(), draft = new();

    public T Value => value ??= Load();

    /// <summary>Neither the file nor its spare could be read, and the value has begun anew.</summary>
    public bool WasLost { get; set; }

    string SparePath => $"{path}.spare";

    public bool HasChanged => !WriteDraft().SequenceEqual(committed.WrittenSpan);

    /// <summary>Writes the file if the value has changed.</summary>
    public void Commit()
    {
        if (!HasChanged)
            return;
        SafeFile.Write(path, draft.WrittenSpan);
        File.WriteAllBytes(SparePath, draft.WrittenSpan);
        (committed, draft) = (draft, committed);
    }

    public void RollBack() => value = null;

    /// <summary>Begins anew. The old file is kept beside the new one.</summary>
    public void PutAside()
    {
        MoveAside();
        if (File.Exists(SparePath))
            File.Delete(SparePath);
        value = null;
    }

    ReadOnlySpan<byte> WriteDraft()
    {
        var current = Value;
        draft.ResetWrittenCount();
        using var writer = new Utf8JsonWriter(draft, new() { Indented = true, SkipValidation = true });
        JsonSerializer.Serialize(writer, current, Options);
        return draft.WrittenSpan;
    }

    T Load()
    {
        committed.ResetWrittenCount();
        if (!File.Exists(path))
            return new();
        if (Read(path) is { } saved)
            return saved;

        var aside = MoveAside();
        if (Read(SparePath) is { } spare)
        {
            Log.Warning($"{path} cannot be read, and its spare takes its place. It is kept as {aside}.");
            SafeFile.Write(path, committed.WrittenSpan);
            return spare;
        }
        Log.Error($"{path} cannot be read and has no good spare. It is kept as {aside}.");
        WasLost = true;
        return new();
    }

    T? Read(string file)
    {
        try
        {
            var json = SafeFile.ReadOrNull(file) ?? [];
            var read = JsonSerializer.Deserialize<T>(json, Options);
            if (read is not null)
                committed.Write(json);
            return read;
        }
        catch (JsonException)
        {
            return null;
        }
    }

    string MoveAside()
    {
        var aside = $"{path}.{DateTime.UtcNow:yyyyMMdd-HHmmss}.old";
        if (File.Exists(path))
            File.Move(path, aside, overwrite: true);
        return aside;
    }

    // The client's records may be saved too, but their properties reach into the client.
    static void DropDerivedValues(JsonTypeInfo type)
    {
        for (var i = type.Properties.Count - 1; i >= 0; i--)
        {
            if (type.Properties[i].AttributeProvider is PropertyInfo property
                && (!property.CanWrite || property.DeclaringType!.Assembly == typeof(IRequest).Assembly))
                type.Properties.RemoveAt(i);
        }
    }
}
