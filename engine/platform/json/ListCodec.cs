/*
 * Reads and writes lists and arrays as JSON arrays, with one codec for the items; ArrayCodec
 * leaves the work to a ListCodec.
 */
using System.Runtime.InteropServices;
using System.Text.Json;

namespace Korvane.Engine;

sealed class ListCodec<T>(RecordJson json) : Codec<List<T>>
{
    readonly Codec<T> item = json.CodecOf<T>();

    public override List<T> Read(ref Utf8JsonReader reader)
    {
        Expect(ref reader, JsonTokenType.StartArray);
        List<T> items = [];
        // A null becomes the item's empty value, so [[1], null] read as a list of lists gives [1]
        // and an empty list.
        while (reader.Read() && reader.TokenType != JsonTokenType.EndArray)
            items.Add(reader.TokenType == JsonTokenType.Null ? item.Empty() : item.Read(ref reader));
        return items;
    }

    /// <summary>
    /// The span looks straight into the list, so nothing may add to or remove from it during the
    /// write.
    /// </summary>
    public override void Write(Utf8JsonWriter writer, List<T> value) => WriteItems(writer, CollectionsMarshal.AsSpan(value));

    public override List<T> Empty() => [];

    public void WriteItems(Utf8JsonWriter writer, ReadOnlySpan<T> items)
    {
        writer.WriteStartArray();
        foreach (var value in items)
            item.Write(writer, value ?? item.Empty());
        writer.WriteEndArray();
    }
}

sealed class ArrayCodec<T>(RecordJson json) : Codec<T[]>
{
    readonly ListCodec<T> list = new(json);

    public override T[] Read(ref Utf8JsonReader reader) => [.. list.Read(ref reader)];

    public override void Write(Utf8JsonWriter writer, T[] value) => list.WriteItems(writer, value);

    public override T[] Empty() => [];
}
