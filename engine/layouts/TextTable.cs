namespace Korvane.Engine;

/// <summary>Texts as they are written: lines of <c>key;en;ja</c>, with <c>\n</c> for a line break and <c>\;</c> for a semicolon.</summary>
public static class TextTable
{
    /// <summary>The built-in asset with all of them, for the time before any download.</summary>
    public const string BuiltInPath = "Built-in/Texts.csv";

    public const string Header = "key;en;ja";

    const char HiddenSemicolon = '\uE000';

    public static List<TextRow> ReadBuiltIn() => Parse(BuiltInPath, BuiltIn.Load<string>(BuiltInPath) ?? "");

    /// <exception cref="FormatException">A line does not have three columns.</exception>
    public static List<TextRow> Parse(string file, string text)
    {
        List<TextRow> rows = [];
        foreach (var (index, line) in text.ReplaceLineEndings("\n").Split('\n').Index())
        {
            if (line is "" or Header or ['#', ..])
                continue;
            if (line.Replace(@"\;", $"{HiddenSemicolon}").Split(';') is not [var key, var english, var japanese])
                throw new FormatException($@"{file}:{index + 1}: a text is {Header}; write \; for a semicolon in it");
            rows.Add(new TextRow(key, Unescape(english), Unescape(japanese)));
        }
        return rows;
    }

    static string Unescape(string text) => text.Replace(@"\n", "\n").Replace(HiddenSemicolon, ';');
}

public sealed record TextRow(string Key, string English, string Japanese);
