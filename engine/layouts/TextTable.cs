namespace Korvane.Engine;

/// <summary>Texts as a <see cref="Sheet"/> with the columns <c>key;en;ja</c>.</summary>
public static class TextTable
{
    /// <summary>The built-in asset with all of them, for the time before any download.</summary>
    public const string BuiltInPath = "Built-in/Texts.csv";

    public static List<TextRow> ReadBuiltIn() => Parse(BuiltInPath, BuiltIn.Load<string>(BuiltInPath) ?? "");

    /// <exception cref="FormatException">A line does not have three columns.</exception>
    public static List<TextRow> Parse(string file, string text) =>
    [
        // Files are shipped joined together, so the header may come again.
        .. new Sheet(file, text).Lines.Where(line => line.Cells is not ["key", "en", "ja"]).Select(ToRow),
    ];

    static TextRow ToRow(Sheet.Line line) => line.Cells is [var key, var english, var japanese]
        ? new TextRow(key, english, japanese)
        : throw new FormatException($"{line.Place}: a line is key;en;ja; put a text with a semicolon in quotes");
}

public sealed record TextRow(string Key, string English, string Japanese);
