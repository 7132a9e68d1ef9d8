using System.Text;
using System.Text.Json;
using Sheet = Korvane.Engine.Sheet;

namespace Korvane.Content;

/// <summary>The words of the performers' voices as a sheet of texts, so that they are written once, beside the performer.</summary>
static class SpokenLines
{
    public const string Source = "content/world/performers.json";

    const int FirstPerformerId = 101;

    public static Sheet ToSheet()
    {
        using var performers = JsonDocument.Parse(Sources.ReadText(Source));
        var sheet = new StringBuilder("key;en;ja\n");
        foreach (var (index, performer) in performers.RootElement.EnumerateArray().Index())
        {
            var lines = performer.GetProperty("lines").EnumerateObject().Select(line => (line.Name, line.Value))
                .Append((VoiceExtensions.CatchPhrase, performer.GetProperty(VoiceExtensions.CatchPhrase)));
            foreach (var (name, words) in lines)
            {
                var key = VoiceExtensions.WordsKey(FirstPerformerId + index, name);
                sheet.Append($"{key};{Cell(words, "en")};{Cell(words, "ja")}\n");
            }
        }
        return new Sheet(Source, sheet.ToString());
    }

    static string Cell(JsonElement line, string language) => $"\"{line.GetProperty(language).GetString()!.Replace("\"", "\"\"")}\"";
}
