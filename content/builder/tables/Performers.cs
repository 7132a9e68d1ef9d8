using System.Text.Json.Nodes;
using Korvane.Painter;

namespace Korvane.Content;

/// <summary>The entries of the performers' file, each with the number that its pictures, texts and voice share.</summary>
static class Performers
{
    public const string Source = "content/world/performers.json";

    public static IEnumerable<(int Number, JsonNode Entry)> ReadAll() =>
        World.Performers.Zip(JsonNode.Parse(Sources.ReadText(Source))!.AsArray(), (performer, entry) => (performer.Number, entry!));
}
