using System.Reflection;
using System.Text.Json;
using System.Text.Json.Serialization.Metadata;

namespace Korvane.Services;

/// <summary>A value that lives in a JSON file, which is replaced whole or not at all.</summary>
sealed class SaveFile<T>(string path) where T : class, new()
{
    static readonly JsonSerializerOptions Options = new()
    {
        IncludeFields = true,
        WriteIndented = true,
        TypeInfoResolver = new DefaultJsonTypeInfoResolver { Modifiers = { DropDerivedValues } },
    };

    T? value;
    byte[] committed = [];

    public T Value => value ??= Load();

    public bool HasChanged => !JsonSerializer.SerializeToUtf8Bytes(Value, Options).AsSpan().SequenceEqual(committed);

    /// <summary>Writes the file if the value has changed.</summary>
    public void Commit()
    {
        var json = JsonSerializer.SerializeToUtf8Bytes(Value, Options);
        if (json.AsSpan().SequenceEqual(committed))
            return;
        SafeFile.Write(path, json);
        committed = json;
    }

    public void RollBack() => value = null;

    /// <summary>Begins anew. The old file is kept beside the new one.</summary>
    public void PutAside()
    {
        if (File.Exists(path))
            File.Move(path, $"{path}.{DateTime.UtcNow:yyyyMMdd-HHmmss}.old", overwrite: true);
        (value, committed) = (null, []);
    }

    T Load()
    {
        try
        {
            committed = SafeFile.ReadOrNull(path) ?? [];
            return committed is [] ? new() : JsonSerializer.Deserialize<T>(committed, Options) ?? new();
        }
        catch (JsonException exception)
        {
            Log.Error($"{path} cannot be read and is put aside.", exception);
            PutAside();
            return new();
        }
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
