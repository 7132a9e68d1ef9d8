using System.Globalization;

namespace Korvane.Services;

/// <summary>The services' own sheets: what is no business of the client, and so is not in the game data.</summary>
static class Sheets
{
    public static List<Sheet.Line> Read(string name) => new Sheet(name, Text(name + ".csv")).Lines;

    public static string Text(string fileName)
    {
        using var reader = new StreamReader(typeof(Sheets).Assembly.GetManifestResourceStream(fileName)!);
        return reader.ReadToEnd();
    }

    public static double Number(this Sheet.Line line, string column) =>
        line[column] is { Length: > 0 } cell ? double.Parse(cell, CultureInfo.InvariantCulture) : 0;

    public static int Whole(this Sheet.Line line, string column) => (int)line.Number(column);

    public static IEnumerable<int> Ids(this Sheet.Line line, string column) =>
        line[column].Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(int.Parse);

    /// <summary>From the two columns "….en" and "….ja".</summary>
    public static Words Words(this Sheet.Line line, string column) => new(line[column + ".en"], line[column + ".ja"]);

    /// <summary>A cell such as "500 money, 3 consumable_item 19".</summary>
    public static Goods[] Goods(this Sheet.Line line, string column = "Goods") => [..
        from entry in line[column].Split(',', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries)
        let parts = entry.Split(' ')
        select new Goods(Enum.Parse<ItemType>(parts[1]), parts is [_, _, var id] ? int.Parse(id) : 0, long.Parse(parts[0]))];
}
