using Korvane.Engine;

namespace Korvane.Content;

/// <summary>Makes the game-data pack from the sheets in content/tables and content/texts.</summary>
public static class TableSource
{
    const string ClientTexts = nameof(MasterDataManager.Localization);
    const string ObjectTexts = nameof(MasterDataManager.LocalizationObjects);

    /// <summary>The sheets lie in these, apart from the words of the performers.</summary>
    public static readonly string[] Folders = ["content/tables", "content/texts", HelpPages.Folder];

    /// <summary>All files that a pack is made of.</summary>
    public static IEnumerable<string> Files => Folders.SelectMany(folder => Sources.In(folder, "*.csv")).Append(Performers.Source);

    /// <summary>Changes with all that a pack is made of, but the day.</summary>
    public static string Key => Sources.Hash([.. Folders, "content/builder/tables", Performers.Source]);

    /// <param name="today">The game day that relative dates count from.</param>
    /// <exception cref="InvalidDataException">Lists every mistake, each with its file and line.</exception>
    public static byte[] BuildPack(DateOnly today) => BuildPack(ReadTables(), ReadTexts(), today);

    /// <inheritdoc cref="BuildPack(DateOnly)"/>
    public static byte[] BuildPack(IEnumerable<Sheet> tables, IEnumerable<Sheet> texts, DateOnly today)
    {
        List<string> mistakes = [];
        Dictionary<string, IReadOnlyList<Sheet.Line>> lines = new() { [ClientTexts] = [.. texts.SelectMany(sheet => sheet.Lines)] };
        foreach (var sheet in tables)
        {
            var table = Path.GetFileNameWithoutExtension(sheet.Name);
            if (!PackSchema.Tables.ContainsKey(table) || table == ObjectTexts)
                mistakes.Add($"{sheet.Name}: there is no editable table {table}");
            else if (!lines.TryAdd(table, sheet.Lines))
                mistakes.Add($"{sheet.Name}: the table {table} has a file already");
        }

        // The object texts lie in the middle of the pack but come from all tables, so a first reading gathers them.
        var gathering = new SheetReader(lines, today, []);
        MasterDataManager.Read(gathering);
        gathering.CheckColumns();
        mistakes.AddRange(gathering.Mistakes);
        if (mistakes.Count > 0)
            throw new InvalidDataException(string.Join('\n', mistakes));
        return PackWriter.Write(new SheetReader(lines, today, gathering.InlineTexts));
    }

    public static Sheet[] ReadTables() => [.. ReadSheets("content/tables"), .. HelpPages.ToSheets()];

    public static Sheet[] ReadTexts() => [.. ReadSheets("content/texts"), SpokenLines.ToSheet()];

    static IEnumerable<Sheet> ReadSheets(string folder) =>
        Sources.In(folder, "*.csv").Select(file => new Sheet(file, Sources.ReadText(file)));
}
