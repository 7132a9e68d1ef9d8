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
            foreach (var line in performer.GetProperty("lines").EnumerateObject())
            {
                var key = VoiceExtensions.WordsKey(FirstPerformerId + index, line.Name);
                sheet.Append($"{key};{Cell(line.Value, "en")};{Cell(line.Value, "ja")}\n");
            }
        }
        return new Sheet(Source, sheet.ToString());
    }

    static string Cell(JsonElement line, string language) => $"\"{line.GetProperty(language).GetString()!.Replace("\"", "\"\"")}\"";
}
