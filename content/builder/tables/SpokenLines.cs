using System.Text;
using System.Text.Json.Nodes;
using Sheet = Korvane.Engine.Sheet;

namespace Korvane.Content;

/// <summary>The words of the performers' voices as a sheet of texts, so that they are written once, beside the performer.</summary>
static class SpokenLines
{
    public static Sheet ToSheet()
    {
        var sheet = new StringBuilder("key;en;ja\n");
        foreach (var (number, performer) in Performers.ReadAll())
        {
            var lines = performer["lines"]!.AsObject().Append(new(VoiceExtensions.CatchPhrase, performer[VoiceExtensions.CatchPhrase]));
            foreach (var (name, words) in lines)
                sheet.Append($"{VoiceExtensions.WordsKey(number, name)};{Cell(words!, "en")};{Cell(words!, "ja")}\n");
        }
        return new Sheet(Performers.Source, sheet.ToString());
    }

    static string Cell(JsonNode line, string language) => $"\"{((string)line[language]!).Replace("\"", "\"\"")}\"";
}
