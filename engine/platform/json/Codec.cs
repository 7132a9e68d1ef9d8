using System.Text.Json;

namespace Korvane.Engine;

/// <summary>Reads and writes the values of one type. A read begins on the value's first token and ends on its last.</summary>
abstract class Codec
{
    public abstract object ReadBoxed(ref Utf8JsonReader reader);

    public abstract void WriteBoxed(Utf8JsonWriter writer, object value);

    protected static void Expect(ref Utf8JsonReader reader, JsonTokenType token)
    {
        if (reader.TokenType != token)
            throw new JsonException($"Expected {token} but found {reader.TokenType} at byte {reader.TokenStartIndex}.");
    }
}

abstract class Codec<T> : Codec
{
    public abstract T Read(ref Utf8JsonReader reader);

    public abstract void Write(Utf8JsonWriter writer, T value);

    /// <summary>What stands in for an unset value.</summary>
    public virtual T Empty() => default!;

    public sealed override object ReadBoxed(ref Utf8JsonReader reader) => Read(ref reader)!;

    public sealed override void WriteBoxed(Utf8JsonWriter writer, object value) => Write(writer, (T)value);
}
