using Korvane.Engine;

namespace Korvane.Content;

/// <summary>The texts of all features ship with the app too, since it speaks before it has downloaded the game data.</summary>
public sealed class TextStep : IContentStep
{
    const string Folder = "content/texts";

    /// <exception cref="FormatException">A line is broken, or a key is written twice.</exception>
    public static List<TextRow> ReadAll()
    {
        var rows = Sources.In(Folder, "*.csv")
            .SelectMany(file => TextTable.Parse(file, Sources.ReadText(file)).Select(row => (File: file, Row: row))).ToList();
        var twice = rows.GroupBy(found => found.Row.Key, found => found.File).Where(files => files.Count() > 1)
            .Select(files => $"the text {files.Key} is written twice: {string.Join(" and ", files)}").ToList();
        return twice is [] ? rows.ConvertAll(found => found.Row) : throw new FormatException(string.Join('\n', twice));
    }

    public void Declare(ContentSet content)
    {
        content.AddBuiltIn(TextTable.BuiltInPath, Product.Of(string.Join('\n', Sources.In(Folder, "*.csv").Select(Sources.ReadText))));
        ReadAll();
    }
}
