/*
 * Cuts the markup with one regular expression: the constructor goes through the matches from left
 * to right, turns each into an item with ItemOf, and keeps the text between them as text items.
 * Apart from line breaks and table cells, markup inside an element is not read again, so a link
 * within a paragraph stays plain text, tags included.
 */
using System.Text.RegularExpressions;

namespace Pellox.Utility.Notice;

public enum NoticeType { None = 0, Text = 1, Image = 2, Link = 3, HeadlineItem = 4, Table = 5, Container = 6, Tag = 7, Line = 8 }

/// <param name="Index">The level of a headline, or which badge or rule it is; from 0.</param>
public sealed record NoticeItem(NoticeType Type, string Text = "", string Url = "", int Index = 0, NoticeCell[][]? Rows = null);

public readonly record struct NoticeCell(string Text, TextAnchor Anchor);

/// <summary>Reads a notice's markup into a flat list. What is no known tag stays text.</summary>
public sealed partial class NoticeAnalysis
{
    public NoticeAnalysis(string s)
    {
        var (text, position) = (s.Trim(), 0);
        foreach (Match match in Elements.Matches(text))
        {
            // Takes the text since the end of the last match: "a", a line1 tag and "b" give Text,
            // Line and, after the loop, Text.
            AddNoTagItem(text[position..match.Index]);
            Items.Add(ItemOf(match));
            position = match.Index + match.Length;
        }
        AddNoTagItem(text[position..]);
    }

    public List<NoticeItem> Items { get; } = [];

    // An element whose end is missing runs to the end of the text. Pictures and headlines take their whole line.
    [GeneratedRegex(
        """
        <img\ [^\n]*?\bsrc="?(?<image>[^"\s>]+)[^\n]*
        | <p>(?<text>.*?)(</p>|\z)
        | <a\ [^>]*?href="(?<url>[^"]*)"[^>]*>(?<link>.*?)(</a>|\z)
        | <h(?<level>[1-3])>(?<headline>[^\n]*?)</h[1-3]>[^\n]*
        | <table>(?<table>.*?)(</table>|\z)
        | <div\ class="container">(?<container>.*?)(</div>|\z)
        | <tag(?<tag>[1-5])[^>]*>
        | <line(?<line>[12])[^>]*>
        """,
        RegexOptions.IgnorePatternWhitespace | RegexOptions.Singleline | RegexOptions.ExplicitCapture | RegexOptions.NonBacktracking)]
    private static partial Regex Elements { get; }

    static NoticeItem ItemOf(Match match)
    {
        // The last group that matched holds the content and names the type. A link fills url and
        // link, a headline level and headline, so a helping group must stand before its content
        // group in the pattern.
        var group = match.Groups.Values.Last(group => group.Success);
        return group.Name switch
        {
            "image" => new(NoticeType.Image, Url: Path.HasExtension(group.Value) ? group.Value : group.Value + ".png"),
            "link" => new(NoticeType.Link, group.Value, match.Groups["url"].Value),
            "headline" => new(NoticeType.HeadlineItem, Lines(group.Value), Index: IndexOf(match.Groups["level"])),
            "table" => new(NoticeType.Table, Rows: RowsOf(group.Value)),
            "container" => new(NoticeType.Container, Lines(group.Value)),
            "tag" => new(NoticeType.Tag, Index: IndexOf(group)),
            "line" => new(NoticeType.Line, Index: IndexOf(group)),
            _ => new(NoticeType.Text, Lines(group.Value)),
        };
    }

    static int IndexOf(Group digit) => digit.Value[0] - '1';

    static string Lines(string text) => string.Join('\n', text.Split("<br>", StringSplitOptions.TrimEntries));

    /// <summary>
    /// Closing tags are dropped, and a row or cell runs until the next one opens. Real line endings
    /// go first, as those made from br tags would be lost otherwise. Rows may differ in length.
    /// </summary>
    static NoticeCell[][] RowsOf(string table) =>
    [
        .. table.ReplaceLineEndings("").Replace("</tr>", "").Replace("</td>", "").Replace("<br>", "\n")
            .Split("<tr>", StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries)
            .Select(row => row.Split("<td").Skip(1).Select(CellOf).ToArray()),
    ];

    static NoticeCell CellOf(string cell)
    {
        // The attributes stand before the first closing bracket, the text after it. Left, center
        // and right count 0, 1 and 2; top, middle and bottom 0, 3 and 6. Right with middle gives
        // 5, which is MiddleRight.
        var parts = cell.Split('>', 2);
        var words = parts[0].Split(' ', '"', '=');
        var across = words.Contains("right") ? 2 : words.Contains("center") ? 1 : 0;
        var down = words.Contains("bottom") ? 6 : words.Contains("middle") ? 3 : 0;
        return new(parts.ElementAtOrDefault(1) ?? "", (TextAnchor)(across + down));
    }

    void AddNoTagItem(string text)
    {
        if (!string.IsNullOrWhiteSpace(text))
            Items.Add(new(NoticeType.Text, Lines(text)));
    }
}
