/*
 * Reads performers, enemies and tips from JSON embedded in the assembly and keeps them in arrays
 * for the life of the program. The static fields are filled from top to bottom, so Options must
 * stand above the arrays that deserialise with it, and Performers and Strays above Actors. A
 * missing resource or key makes the whole class fail to initialise.
 */
using System.Text.Json;
using System.Text.Json.Serialization;

namespace Korvane.Painter;

/// <summary>The people and Strays of <c>content/world</c>, numbered as the game data numbers them.</summary>
static class World
{
    /// <summary>
    /// A number is the first one plus the position in the file, so the third performer is 103. An
    /// entry inserted in the middle renumbers those after it.
    /// </summary>
    const int FirstPerformer = 101,
        FirstStray = 201;

    static readonly JsonSerializerOptions Options = new() { Converters = { new JsonStringEnumConverter(), new Colours() } };

    public static readonly Performer[] Performers =
    [
        .. Read("performers")
            .EnumerateArray()
            .Select(
                (entry, index) =>
                    new Performer(
                        FirstPerformer + index,
                        Text(entry, "id"),
                        NameOf(entry),
                        Text(entry, "element"),
                        entry.GetProperty("look").Deserialize<Look>(Options)!)),
    ];

    /// <summary>
    /// The groups are joined before they are numbered, so the count runs on: after a first group of
    /// three, the next group starts at 204.
    /// </summary>
    public static readonly Stray[] Strays =
    [
        .. Read("enemies")
            .EnumerateObject()
            .SelectMany(group => group.Value.EnumerateArray())
            .Select(
                (entry, index) =>
                {
                    // Needs at least three colours, in the order main, second, trim; further ones
                    // are ignored.
                    var colours = entry.GetProperty("look").GetProperty("colours").Deserialize<SKColor[]>(Options)!;
                    return new Stray(
                        FirstStray + index,
                        Text(entry, "id"),
                        NameOf(entry),
                        Text(entry, "element"),
                        colours[0],
                        colours[1],
                        colours[2]);
                }),
    ];

    public static readonly Actor[] Actors = [.. Performers, .. Strays];

    public static readonly Tip[] Tips =
    [
        .. Read("tips").EnumerateArray().Select(entry => new Tip(
            entry.GetProperty("number").GetInt32(),
            Text(entry, "guide"),
            Text(entry, "place"),
            [.. entry.GetProperty("steps").EnumerateArray().Select(step => new Tip.Step(Text(step, "icon"), WordsOf(step)))])),
    ];

    /// <summary>
    /// Throws if no performer has the id; Strays are not searched.
    /// </summary>
    public static Performer Who(string id) => Performers.First(performer => performer.Id == id);

    /// <summary>Somebody for a number that counts from 1, or for a performer's own number.</summary>
    public static Performer Numbered(int number) =>
        Performers.FirstOrDefault(performer => performer.Number == number) ?? Performers[Math.Abs(number - 1) % Performers.Length];

    static JsonElement Read(string name)
    {
        using var file = typeof(World).Assembly.GetManifestResourceStream($"world/{name}.json")!;
        // Parse reads the stream to its end, so the stream can be closed on return. The document
        // stays undisposed because its elements are read afterwards.
        return JsonDocument.Parse(file).RootElement;
    }

    static string Text(JsonElement entry, string key) => entry.GetProperty(key).GetString()!;

    static Words NameOf(JsonElement entry) => WordsOf(entry.GetProperty("name"));

    static Words WordsOf(JsonElement entry) => new(Text(entry, "en"), Text(entry, "ja"));

    sealed class Colours : JsonConverter<SKColor>
    {
        public override SKColor Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options) => Hex(reader.GetString()!);

        public override void Write(Utf8JsonWriter writer, SKColor colour, JsonSerializerOptions options) =>
            writer.WriteStringValue(colour.ToString());
    }
}
