using System.Text;

namespace Korvane.Engine;

/// <summary>
/// A table as editable text: a header of column names, then a row a line. The header decides whether ';' or ',' separates the cells.
/// A cell may stand in double quotes, \n is a line break, and a line that starts with # is a comment.
/// </summary>
public sealed class Sheet
{
    readonly string text;
    readonly char separator;
    int position;
    int lineNumber = 1;

    public Sheet(string name, string text)
    {
        Name = name;
        this.text = text.ReplaceLineEndings("\n");
        SkipToRow();
        separator = this.text.Skip(position).TakeWhile(letter => letter != '\n').Contains(';') ? ';' : ',';
        HeaderPlace = $"{name}:{lineNumber}";
        Columns = position < this.text.Length ? [.. ReadCells().Select(column => column.Trim())] : [];
        while (SkipToRow())
            Lines.Add(new Line(this, lineNumber, ReadCells()));
    }

    public string Name { get; }
    public string HeaderPlace { get; }
    public string[] Columns { get; }
    public List<Line> Lines { get; } = [];

    public sealed record Line(Sheet Sheet, int Number, string[] Cells)
    {
        /// <summary>Empty for a column that the sheet or the line leaves out.</summary>
        public string this[string column] => Cells.ElementAtOrDefault(Array.IndexOf(Sheet.Columns, column)) ?? "";

        public string Place => $"{Sheet.Name}:{Number}";
    }

    bool SkipToRow()
    {
        while (position < text.Length && text[position] is '\n' or '#')
        {
            var end = text.IndexOf('\n', position);
            position = end < 0 ? text.Length : end + 1;
            lineNumber++;
        }
        return position < text.Length;
    }

    string[] ReadCells()
    {
        List<string> cells = [ReadCell()];
        while (position < text.Length && text[position] == separator)
        {
            position++;
            cells.Add(ReadCell());
        }
        return [.. cells];
    }

    string ReadCell()
    {
        var cell = new StringBuilder();
        var isQuoted = Take('"');
        while (position < text.Length && (isQuoted || text[position] != separator && text[position] != '\n'))
        {
            var letter = text[position++];
            if (letter == '\n')
                lineNumber++;
            if (isQuoted && letter == '"' && !Take('"'))
                isQuoted = false;
            else
                cell.Append(letter == '\\' && Take('n') ? '\n' : letter);
        }
        return cell.ToString();
    }

    bool Take(char letter)
    {
        var isNext = position < text.Length && text[position] == letter;
        if (isNext)
            position++;
        return isNext;
    }
}
