using System.Text.RegularExpressions;

namespace Korvane.Engine;

/// <summary>Texts as lines of <c>key;en;ja</c>. <c>\n</c> is a line break, and a text with a semicolon is quoted.</summary>
public static partial class TextTable
{
    /// <summary>The built-in asset with all of them, for the time before any download.</summary>
    public const string BuiltInPath = "Built-in/Texts.csv";

    const string Header = "key;en;ja";

    public static List<TextRow> ReadBuiltIn() => Parse(BuiltInPath, BuiltIn.Load<string>(BuiltInPath) ?? "");

    /// <exception cref="FormatException">A line does not have three columns.</exception>
    public static List<TextRow> Parse(string file, string text)
    {
        List<TextRow> rows = [];
        foreach (var (index, line) in text.ReplaceLineEndings("\n").Split('\n').Index())
        {
            if (line is "" or Header or ['#', ..])
                continue;
            if (Cell().Matches(line + ";").Select(Read).ToList() is not [var key, var english, var japanese])
                throw new FormatException($"{file}:{index + 1}: a line is {Header}; put a text with a semicolon in quotes");
            rows.Add(new TextRow(key, english, japanese));
        }
        return rows;
    }

    static string Read(Match cell) =>
        (cell.Groups["quoted"] is { Success: true } quoted ? quoted.Value.Replace("\"\"", "\"") : cell.Value[..^1]).Replace(@"\n", "\n");

    [GeneratedRegex("""(?:"(?<quoted>(?:[^"]|"")*)"|[^;]*);""")]
    private static partial Regex Cell();
}

public sealed record TextRow(string Key, string English, string Japanese);
