using System.Buffers;
using System.Collections.Concurrent;
using System.Text;
using System.Text.Encodings.Web;
using System.Text.Json;

namespace Korvane.Engine;

/// <summary>
/// JSON for plain records: fields by their exact names in order of declaration, enums as numbers, unknown members ignored and
/// <c>null</c> read as absent. Safe on any thread.
/// </summary>
public sealed class RecordJson
{
    static readonly JsonWriterOptions WriterOptions =
        new() { Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping, SkipValidation = true };

    readonly ConcurrentDictionary<Type, Codec> codecs = [];

    RecordJson(bool isStored, bool runsRecordCode) => (IsStored, RunsRecordCode) = (isStored, runsRecordCode);

    /// <summary>For requests and answers: public fields. Unset lists and records are read and written as empty ones.</summary>
    public static RecordJson Wire { get; } = new(isStored: false, runsRecordCode: true);

    /// <summary>For what stays on the device: also <see cref="StoredAttribute"/> fields. What is absent stays absent.</summary>
    public static RecordJson Stored { get; } = new(isStored: true, runsRecordCode: true);

    /// <summary>As <see cref="Wire"/>, for a server: no constructor or hook of a record runs, since those reach into the client.</summary>
    public static RecordJson Inert { get; } = new(isStored: false, runsRecordCode: false);

    internal bool IsStored { get; }
    internal bool RunsRecordCode { get; }

    /// <exception cref="JsonException">The text is no JSON, or a member has the wrong kind.</exception>
    public T Read<T>(string json) => Read<T>(Encoding.UTF8.GetBytes(json));

    /// <inheritdoc cref="Read{T}(string)"/>
    public T Read<T>(ReadOnlySpan<byte> json) => (T)Read(typeof(T), json);

    /// <inheritdoc cref="Read{T}(string)"/>
    public object Read(Type type, ReadOnlySpan<byte> json)
    {
        var reader = new Utf8JsonReader(json);
        try
        {
            reader.Read();
            var value = CodecOf(type).ReadBoxed(ref reader);
            // Throws if anything but white space follows.
            reader.Read();
            return value;
        }
        catch (Exception exception) when (exception is InvalidOperationException or FormatException)
        {
            throw new JsonException($"A {type.Name} could not be read at byte {reader.TokenStartIndex}.", exception);
        }
    }

    /// <summary>Empty or unreadable text counts as missing.</summary>
    public T? ReadOrDefault<T>(string? json)
    {
        try
        {
            return string.IsNullOrEmpty(json) ? default : Read<T>(json);
        }
        catch (JsonException)
        {
            return default;
        }
    }

    public string Write(object record) => Encoding.UTF8.GetString(WriteBytes(record));

    public byte[] WriteBytes(object record)
    {
        var buffer = new ArrayBufferWriter<byte>();
        using (var writer = new Utf8JsonWriter(buffer, WriterOptions))
            CodecOf(record.GetType()).WriteBoxed(writer, record);
        return buffer.WrittenSpan.ToArray();
    }

    internal Codec<T> CodecOf<T>() => (Codec<T>)CodecOf(typeof(T));

    Codec CodecOf(Type type) => codecs.GetOrAdd(type, static (type, json) => ValueCodecs.Find(type) ?? json.Compose(type), this);

    Codec Compose(Type type)
    {
        var codec = type switch
        {
            { IsEnum: true } => typeof(EnumCodec<,>).MakeGenericType(type, type.GetEnumUnderlyingType()),
            { IsArray: true } => typeof(ArrayCodec<>).MakeGenericType(type.GetElementType()!),
            { IsGenericType: true } when type.GetGenericTypeDefinition() == typeof(List<>) =>
                typeof(ListCodec<>).MakeGenericType(type.GenericTypeArguments),
            _ => typeof(RecordCodec<>).MakeGenericType(type),
        };
        return (Codec)Activator.CreateInstance(codec, this)!;
    }
}
