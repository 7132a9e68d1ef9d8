/*
 * Reads and writes single JSON values. RecordJson asks Find first and composes a codec itself
 * where that returns null, as it does for enums, whose codec then goes through the one for their
 * underlying number. The codecs in the table hold no state of a call, so all RecordJson instances
 * share them.
 */
using System.Runtime.CompilerServices;
using System.Text.Json;

namespace Korvane.Engine;

static class ValueCodecs
{
    /// <summary>
    /// A getter throws on the wrong kind of token or a number out of range, such as 300 for a byte;
    /// RecordJson.Read turns either into a JsonException.
    /// </summary>
    static readonly Dictionary<Type, Codec> All = new()
    {
        [typeof(bool)] = new Value<bool>((ref reader) => reader.GetBoolean(), (writer, value) => writer.WriteBooleanValue(value)),
        [typeof(byte)] = new Value<byte>((ref reader) => reader.GetByte(), (writer, value) => writer.WriteNumberValue(value)),
        [typeof(short)] = new Value<short>((ref reader) => reader.GetInt16(), (writer, value) => writer.WriteNumberValue(value)),
        [typeof(int)] = new Value<int>((ref reader) => reader.GetInt32(), (writer, value) => writer.WriteNumberValue(value)),
        [typeof(uint)] = new Value<uint>((ref reader) => reader.GetUInt32(), (writer, value) => writer.WriteNumberValue(value)),
        [typeof(long)] = new Value<long>((ref reader) => reader.GetInt64(), (writer, value) => writer.WriteNumberValue(value)),
        [typeof(ulong)] = new Value<ulong>((ref reader) => reader.GetUInt64(), (writer, value) => writer.WriteNumberValue(value)),
        [typeof(float)] = new Value<float>((ref reader) => reader.GetSingle(), (writer, value) => writer.WriteNumberValue(value)),
        [typeof(double)] = new Value<double>((ref reader) => reader.GetDouble(), (writer, value) => writer.WriteNumberValue(value)),
        [typeof(string)] = new Value<string>((ref reader) => reader.GetString()!, (writer, value) => writer.WriteStringValue(value), ""),
        [typeof(DateTimeOffset)] =
            new Value<DateTimeOffset>((ref reader) => reader.GetDateTimeOffset(), (writer, value) => writer.WriteStringValue(value)),
    };

    /// <summary>
    /// Func cannot take its argument by ref, and the reader must be passed so for its position to
    /// advance for the caller.
    /// </summary>
    delegate T Reading<out T>(ref Utf8JsonReader reader);

    public static Codec? Find(Type type) => All.GetValueOrDefault(type);

    /// <summary>
    /// Only string passes an empty value of its own, because its default would be null.
    /// </summary>
    sealed class Value<T>(Reading<T> read, Action<Utf8JsonWriter, T> write, T empty = default!) : Codec<T>
    {
        public override T Read(ref Utf8JsonReader reader) => read(ref reader);

        public override void Write(Utf8JsonWriter writer, T value) => write(writer, value);

        public override T Empty() => empty;
    }
}

sealed class EnumCodec<TEnum, TNumber>(RecordJson json) : Codec<TEnum>
{
    readonly Codec<TNumber> number = json.CodecOf<TNumber>();

    /// <summary>
    /// BitCast needs both types to be of one size, which holds because Compose passes the enum's
    /// own underlying type. A number without a named member is kept, not refused.
    /// </summary>
    public override TEnum Read(ref Utf8JsonReader reader) => Unsafe.BitCast<TNumber, TEnum>(number.Read(ref reader));

    public override void Write(Utf8JsonWriter writer, TEnum value) => number.Write(writer, Unsafe.BitCast<TEnum, TNumber>(value));
}
