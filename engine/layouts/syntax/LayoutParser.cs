/*
 * Turns the text of one layout into a LayoutFile, line by line. Read closes the open lines that
 * are not above the new one, then sends it to the margin readers, which fill Uses, Constants,
 * Entries and Definitions, or to ReadBelow, which hangs it under the last open line. ReadWords
 * cuts the current text into words, and ReadLine and ReadHead make a Line of them. Mistakes are
 * gathered in the file, and parsing goes on after them.
 */
namespace Korvane.Engine.Compiling;

/// <summary>Reads layout text into lines and words. It knows nothing of classes: only indentation, marks and quotes.</summary>
sealed class LayoutParser
{
    const int Step = 2;

    readonly LayoutFile file;
    /// <summary>
    /// Indents grow strictly from bottom to top, so the top is the parent of a deeper line.
    /// </summary>
    readonly Stack<(Line Line, int Indent)> open = new();
    string text = "";
    int row;

    LayoutParser(LayoutFile file) => this.file = file;

    public static LayoutFile Parse(string name, string text)
    {
        var parser = new LayoutParser(new LayoutFile(name));
        foreach (var line in text.AsSpan().EnumerateLines())
            parser.Read(line.ToString());
        return parser.file;
    }

    void Read(string line)
    {
        (text, row) = (line.TrimEnd(), row + 1);
        var indent = text.AsSpan().IndexOfAnyExcept(' ');
        if (indent < 0 || text[indent] == '#')
            return;
        // After lines at 0, 2 and 4, an indent of 2 closes the last two. Use lines and constants
        // are not pushed, so nothing can hang below them.
        while (open.TryPeek(out var last) && last.Indent >= indent)
            open.Pop();

        if (text[indent] == '\t')
            Complain(indent, "a tab: indent with two spaces");
        else if (indent == 0)
            ReadAtMargin();
        else if (!open.TryPeek(out var above))
            Complain(indent, "nothing stands above this line");
        else
        {
            // The line is still read after a wrong step, so that mistakes in it and below it show
            // too.
            if (indent != above.Indent + Step)
                Complain(indent, $"indented by {indent - above.Indent}: two spaces a step");
            ReadBelow(above.Line, indent);
        }
    }

    void ReadAtMargin()
    {
        var equals = text.IndexOf(" = ", StringComparison.Ordinal);
        // A # or colon before the equals sign means that the sign belongs to an entry's words, as
        // in save: Button "a = b". A head that ends with a bracket is a definition all the same,
        // since parameters may hold those characters.
        if (text.StartsWith("use ", StringComparison.Ordinal))
            file.Uses.AddRange(ReadWords(4).Select(word => word.Value));
        else if (equals < 0 || text.AsSpan(0, equals).ContainsAny("#:") && !text.AsSpan(0, equals).EndsWith(')'))
            ReadEntry();
        else if (char.IsLower(text[0]))
            ReadConstant(text[..equals].Trim(), equals + 3);
        else
            ReadDefinition(text[..equals].Trim(), equals + 3);
    }

    void ReadEntry()
    {
        var line = ReadLine(Mark.Object, 0, 0);
        var name = line.Names is [var first, ..] ? first.Text : line.Type;
        // The first of two entries is kept, but the second is still opened so that the lines below
        // it are read.
        if (!file.Entries.TryAdd(name, line))
            Complain(0, $"{name} is written twice");
        open.Push((line, 0));
    }

    void ReadConstant(string name, int from)
    {
        if (ReadWords(from) is not [var word])
            Complain(0, $"{name} needs one value");
        else if (!file.Constants.TryAdd(name, word.Value))
            Complain(0, $"{name} is written twice");
    }

    void ReadDefinition(string head, int from)
    {
        var bracket = head.IndexOf('(');
        var definition = new Definition(bracket > 0 ? head[..bracket] : head, [], [], ReadLine(Mark.Object, 0, from));
        // The head starts at index 0 of the text, so its indexes hold there as well. In
        // Card(title! size=4), title is needed and has no default, and size defaults to 4.
        foreach (var word in bracket > 0 ? ReadWords(bracket + 1, head.Length - 1) : [])
        {
            var name = word.Key ?? word.Value.Text.TrimEnd('!');
            definition.Parameters[name] = word.Key is null ? null : word.Value;
            if (word.Key is null && word.Value.Text.EndsWith('!'))
                definition.Needed.Add(name);
        }
        if (!file.Definitions.TryAdd(definition.Name, definition))
            Complain(0, $"{definition.Name} is written twice");
        open.Push((definition.Line, 0));
    }

    void ReadBelow(Line above, int indent)
    {
        var line = text.AsSpan(indent) switch
        {
            ['+', ..] => ReadLine(Mark.Also, indent, indent + 1),
            ['-', ..] => ReadLine(Mark.Record, indent, indent + 1),
            ['.', '.', '.', ..] => ReadLine(Mark.Slot, indent, indent + 3),
            ['w', 'h', 'e', 'n', ' ', ..] => ReadLine(Mark.When, indent, indent + 5),
            _ => ReadLine(Mark.Object, indent, indent),
        };
        above.Lines.Add(line);
        open.Push((line, indent));
    }

    /// <summary><c>name: What words + Further words</c></summary>
    Line ReadLine(Mark mark, int indent, int from)
    {
        var words = new Queue<Word>(ReadWords(from));
        var line = ReadHead(new Line(mark, PlaceOf(indent)), words);
        // A lone + starts an Also line under the whole line, not under the previous +. In Button
        // wide + Shadow size=2, the size goes to Shadow.
        for (var current = line; words.TryDequeue(out var word);)
        {
            if (Plain(word) == "+")
                line.Lines.Add(current = ReadHead(new Line(Mark.Also, word.Value.Place), words));
            else
                current.Words.Add(word);
        }
        return line;
    }

    Line ReadHead(Line line, Queue<Word> words)
    {
        string? Next() => words.TryPeek(out var word) ? Plain(word) : null;

        for (; Next() is [.. var names, ':' or ',']; words.Dequeue())
            line.Names.AddRange(names.Split(',').Select(name => new Label(name.TrimStart('*'), name.StartsWith('*'))));

        // A state after when may be lower case, and records and slots can do without a type.
        if (line.Mark == Mark.Object && Next() is ['.', _, ..])
            (line.Mark, line.Type) = (Mark.Part, words.Dequeue().Value.Text[1..]);
        else if (Next() is [var initial, ..] && (char.IsUpper(initial) || line.Mark == Mark.When))
            line.Type = words.Dequeue().Value.Text;
        else if (line.Mark is not (Mark.Record or Mark.Slot))
            file.Mistakes.Add(line.Place, "a line begins with what it is (Button, Text …), after a name and a colon if it has one");
        return line;
    }

    /// <summary>
    /// Null for quoted, keyed and @ words, so a quoted "+" or "name:" is not taken as syntax.
    /// </summary>
    static string? Plain(Word word) => word is { Key: null, Value.Form: Form.Plain } ? word.Value.Text : null;

    List<Word> ReadWords(int at, int? until = null)
    {
        var end = until ?? text.Length;
        List<Word> words = [];
        while (true)
        {
            while (at < end && text[at] == ' ')
                at++;
            // A # begins a comment when it ends the line or stands before a space; #FF0000 is a
            // word.
            if (at >= end || text.AsSpan(at) is ['#'] or ['#', ' ', ..])
                return words;
            var key = ReadKey(ref at, end);
            if ((at < end && text[at] == '"' ? ReadQuoted(ref at) : ReadUnquoted(ref at, end)) is { } value)
                words.Add(new Word(key, value));
        }
    }

    string? ReadKey(ref int at, int end)
    {
        var (start, after) = (at, at);
        while (after < end && (char.IsAsciiLetterOrDigit(text[after]) || text[after] is '.' or '_' or '[' or ']'))
            after++;
        // Without an equals sign the position stays put, and the same characters are then read as
        // a value.
        if (after == start || after == end || text[after] != '=')
            return null;
        at = after + 1;
        return text[start..after];
    }

    Value? ReadQuoted(ref int at)
    {
        var start = at++;
        // A backslash takes the next character with it, so \" does not close the text. The
        // position may run past the end, which ReadWords tests before it slices.
        while (at < text.Length && text[at] != '"')
            at += text[at] == '\\' ? 2 : 1;
        if (at++ < text.Length)
            return new Value(text[(start + 1)..(at - 1)].Replace(@"\n", "\n").Replace("\\\"", "\""), Form.Quoted, PlaceOf(start));
        Complain(start, "the text has no closing quote");
        return null;
    }

    Value? ReadUnquoted(ref int at, int end)
    {
        var start = at;
        // Spaces inside brackets do not end the word, so Play(a, b) is one.
        for (var depth = 0; at < end && (text[at] != ' ' || depth > 0); at++)
            depth += text[at] switch { '(' => 1, ')' => -1, _ => 0 };
        if (at > start)
            return Value.Of(text[start..at], PlaceOf(start));
        // Reached just after a key: size= 4 is reported, and 4 then becomes a word of its own.
        Complain(start, "no value stands after =");
        return null;
    }

    Place PlaceOf(int index) => new(file, row, index + 1);

    void Complain(int index, string what) => file.Mistakes.Add(PlaceOf(index), what);
}
