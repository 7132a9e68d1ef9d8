/*
 * Reads typed values out of table cells while collecting mistakes instead of stopping at the
 * first. BeginTable selects a table and BeginRow a row, and the typed methods then answer for that
 * row, mostly through Cell, which also records the column as asked for. Texts written in localized
 * columns are moved to InlineTexts and replaced by keys. BeginTable checks the columns of the
 * table before it, so after the last table the caller has to call CheckColumns itself.
 */
using System.Globalization;
using Korvane.Engine;

namespace Korvane.Content;

/// <summary>Answers the rows' questions from the editable sheets, and notes the mistakes it meets on the way.</summary>
sealed class SheetReader(
    Dictionary<string, IReadOnlyList<Sheet.Line>> tables, DateOnly today, IReadOnlyList<SheetReader.InlineText> objectTexts) : ColumnReader
{
    const string ObjectTexts = nameof(MasterDataManager.LocalizationObjects);

    /// <summary>
    /// Gathered over all rows of the current table, including the names with .ja and .en.
    /// </summary>
    readonly HashSet<string> askedColumns = [];
    /// <summary>
    /// Cleared with each table, so an Id has to be unique only within its own.
    /// </summary>
    readonly HashSet<long> ids = [];
    IReadOnlyList<Sheet.Line> lines = [];
    string table = "";
    int index;

    public record InlineText(string Key, string Japanese, string English);

    public List<string> Mistakes { get; } = [];

    /// <summary>What stood in the localized columns, under the keys that the rows were given instead.</summary>
    public List<InlineText> InlineTexts { get; } = [];

    Sheet.Line Line => lines[index];

    public override int Int(string column = "")
    {
        var number = Long(column);
        // The cast wraps a number that does not fit: 2147483648 becomes -2147483648, differs, and
        // is refused.
        return number == (int)number ? (int)number : Refuse<int>(column, "too large");
    }

    public override long Long(string column = "")
    {
        // An empty Id is the row's place counted from 1, so the fifth row gets 5, which clashes if
        // another row has written 5. A relative date is taken only in a column that names a part
        // of it: on 1 February, "month" in a column StartMonth gives 2.
        var number = Cell(column).Trim() switch
        {
            "" => column == "Id" ? index + 1 : 0,
            var cell when long.TryParse(cell, out var value) => value,
            var cell => PartOfDate(column, RelativeDate.Resolve(cell, today)) ?? Refuse<int>(column, "no whole number"),
        };
        if (column == "Id" && !ids.Add(number))
            Mistakes.Add($"{Line.Place}: the Id {number} is used twice");
        return number;
    }

    public override float Float(string column = "") => Cell(column).Trim() switch
    {
        "" => 0,
        var cell when float.TryParse(cell, NumberStyles.Float, null, out var value) => value,
        _ => Refuse<float>(column, "no number"),
    };

    public override bool Bool(string column = "") => Cell(column).Trim().ToLowerInvariant() switch
    {
        "" or "0" or "false" => false,
        "1" or "true" => true,
        _ => Refuse<bool>(column, "neither true nor false"),
    };

    public override DateTimeOffset Date(string column = "")
    {
        var cell = Cell(column).Trim();
        var date = RelativeDate.Resolve(cell, today) ?? ServerDateTime.ParseOrDefault(cell);
        // An empty cell is a valid lack of a date, whereas other text that yields the default is a
        // mistake.
        return date != default || cell == "" ? date : Refuse<DateTimeOffset>(column, "no date");
    }

    /// <summary>
    /// The cast unboxes the member, so the enumeration has to be based on int.
    /// </summary>
    public override int Member(Type enumeration, string column) => Cell(column).Trim() switch
    {
        "" => 0,
        var cell when System.Enum.TryParse(enumeration, cell, out var member) => (int)member,
        _ => Refuse<int>(column, $"no member of {enumeration.Name}"),
    };

    /// <summary>
    /// The rows of ObjectTexts come from the constructor's list and not from a sheet, so Line is
    /// not touched for them.
    /// </summary>
    public override string String(string column = "") => (table, column) switch
    {
        (ObjectTexts, nameof(InlineText.Key)) => objectTexts[index].Key,
        (ObjectTexts, nameof(InlineText.Japanese)) => objectTexts[index].Japanese,
        (ObjectTexts, _) => objectTexts[index].English,
        (nameof(MasterDataManager.Localization), _) => Cell(column switch { "japanese" => "ja", "english" => "en", _ => "key" }),
        _ => Cell(column),
    };

    /// <summary>
    /// Words in a plain column, without .ja or .en, serve both languages.
    /// </summary>
    public override string TextKey(string column = "") =>
        Translation(column) ?? (Cell(column) is { Length: > 0 } words ? Register(column, words, words) : "");

    /// <summary>
    /// Answers a key when the localized columns are filled, and otherwise the cell's words
    /// themselves.
    /// </summary>
    public override string Words(string column = "") => Translation(column) ?? Cell(column);

    public override int BeginTable(string table)
    {
        // Has to come before the table and lines are replaced, since it reports on the old ones.
        CheckColumns();
        ids.Clear();
        (this.table, lines) = (table, tables.GetValueOrDefault(table) ?? []);
        return table == ObjectTexts ? objectTexts.Count : lines.Count;
    }

    public override void BeginRow(int index)
    {
        this.index = index;
        if (table != ObjectTexts && Line.Cells.Length > Line.Sheet.Columns.Length)
            Mistakes.Add($"{Line.Place}: {Line.Cells.Length} cells under {Line.Sheet.Columns.Length} columns");
    }

    /// <summary>Reports the header cells that no row of the table just read has asked for.</summary>
    public void CheckColumns()
    {
        foreach (var sheet in lines.Select(line => line.Sheet).Distinct())
        {
            foreach (var column in sheet.Columns.Except(askedColumns))
                Mistakes.Add($"{sheet.HeaderPlace}: {table} has no column '{column}'");
        }
        askedColumns.Clear();
    }

    protected override void RefuseRepeatedKey(string message) => Mistakes.Add($"{Line.Place}: {message}");

    static int? PartOfDate(string column, DateTimeOffset? date) =>
        column.EndsWith("Year", StringComparison.Ordinal) ? date?.Year
        : column.EndsWith("Month", StringComparison.Ordinal) ? date?.Month
        : column.EndsWith("Day", StringComparison.Ordinal) ? date?.Day
        : null;

    string? Translation(string column)
    {
        // The plain name counts as asked for even when the localized columns answer, or
        // CheckColumns would report it as unknown.
        askedColumns.Add(column);
        var (japanese, english) = (Cell(column + ".ja"), Cell(column + ".en"));
        if (japanese == "" != (english == ""))
            Mistakes.Add($"{Line.Place}: {column} is written in one language only");
        return japanese + english == "" ? null : Register(column, japanese, english);
    }

    string Register(string column, string japanese, string english)
    {
        // The key is made of table, column and row: column Name in the third row of a table Item
        // gives "Item.Name.3".
        InlineTexts.Add(new InlineText($"{table}.{column}.{index + 1}", japanese, english));
        return InlineTexts[^1].Key;
    }

    string Cell(string column)
    {
        askedColumns.Add(column);
        return Line[column];
    }

    /// <summary>
    /// Answers the default after noting the mistake, so reading goes on and one run can report
    /// many.
    /// </summary>
    T? Refuse<T>(string column, string reason)
    {
        Mistakes.Add($"{Line.Place}: {column} '{Line[column]}' is {reason}");
        return default;
    }
}
