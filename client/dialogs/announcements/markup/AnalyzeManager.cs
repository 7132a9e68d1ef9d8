/*
 * Turns announcement markup into a tree of blocks by recursive descent over one string. Scan
 * alternates between loose text and blocks: ReadUntil moves to the next block or closing tag,
 * ReadBlock consumes an opening tag and builds its record, and ReadChildren calls Scan again for a
 * container. They share offset, which only moves forward, so blocks come out in the order of the
 * source. One instance serves one call of Analyze.
 */
using System.Globalization;

namespace Korvane.Common.Information;

/// <summary>
/// Reads the small subset of HTML in which announcements are written, in one pass. It is no HTML parser: a block begins wherever one
/// of its prefixes stands, in lower case, and whatever else looks like a tag is text.
/// </summary>
public sealed class AnalyzeManager
{
    const int DeepestNesting = 16;

    /// <summary>
    /// The paragraph's entry includes its closing bracket, so a paragraph tag with attributes is
    /// read as text; the others leave room for attributes.
    /// </summary>
    static readonly string[] Prefixes = ["<p>", "<img", "<h2", "<a", "<hr", "<div", "<table", "<tr", "<th", "<td", "<ul", "<li"];

    readonly string source;
    int offset;
    /// <summary>
    /// The number of containers being read; ReadChildren raises it and lowers it again.
    /// </summary>
    int depth;

    AnalyzeManager(string source) => this.source = source;

    /// <summary>The text may still wear the quotes and escapes of a JSON string.</summary>
    public static List<AnalyzeBase> Analyze(string markup) =>
        new AnalyzeManager(markup.Trim('"').Replace("\\n", "\n").Replace("\\\"", "\"")).Scan(end: null, MarkerType.None);

    /// <summary>
    /// A null end marks the top level, which runs to the end of the source; a container that is
    /// never closed does the same.
    /// </summary>
    List<AnalyzeBase> Scan(string? end, MarkerType marker)
    {
        List<AnalyzeBase> blocks = [];
        while (offset < source.Length)
        {
            // The end of a paragraph is left over here when a link has cut that paragraph short.
            var loose = ReadUntil(end, stopsAtBlock: true, out var isClosed).Replace("</p>", "").Trim();
            if (loose != "")
                blocks.Add(new AnalyzeText(ToRichText(loose), marker));
            if (isClosed)
                break;
            // ReadBlock moves past the opening tag even when it returns null, so the loop cannot
            // stand still.
            if (PrefixHere() is { } prefix && ReadBlock(prefix, marker) is { } block)
                blocks.Add(block);
        }
        return blocks;
    }

    AnalyzeBase? ReadBlock(string prefix, MarkerType marker)
    {
        var tagEnd = source.IndexOf('>', offset);
        var tag = tagEnd < 0 ? null : source[offset..tagEnd];
        // Without a closing bracket the rest of the source is dropped.
        offset = tagEnd < 0 ? source.Length : tagEnd + 1;
        // Containers come after the depth check, so a seventeenth level makes no block of its own:
        // its opening tag is skipped and its contents go to the enclosing one. A new prefix needs
        // its own arm, since the last arm takes whatever is left for a list item.
        return tag is null ? null : prefix switch
        {
            "<p>" => ReadText("</p>") is { Length: > 0 } text ? new AnalyzeText(text, marker) : null,
            "<img" => new AnalyzeImage(Attribute(tag, "src")),
            "<h2" => new AnalyzeHideline(ReadText("</h2>"), HeadlineOf(Attribute(tag, "class"))),
            "<a" => new AnalyzeLink(ReadText("</a>"), Attribute(tag, "href")),
            "<hr" => new AnalyzeLine(),
            "<th" => ToCell(tag, ReadText("</th>"), isHeader: true),
            "<td" => ToCell(tag, ReadText("</td>", stopsAtBlock: false), isHeader: false),
            _ when depth >= DeepestNesting => null,
            "<div" => new AnalyzeFrame(ReadChildren("</div>", marker)),
            "<table" => new AnalyzeTable(ReadChildren("</table>", marker)),
            "<tr" => new AnalyzeTr(ReadChildren("</tr>", marker)),
            "<ul" => new AnalyzeUl(ReadChildren("</ul>", MarkerOf(Attribute(tag, "class"), marker)), IsNested: marker != MarkerType.None),
            _ => new AnalyzeLi(ReadChildren("</li>", marker)),
        };
    }

    List<AnalyzeBase> ReadChildren(string end, MarkerType marker)
    {
        depth++;
        var children = Scan(end, marker);
        depth--;
        return children;
    }

    string ReadText(string end, bool stopsAtBlock = true) => ToRichText(ReadUntil(end, stopsAtBlock, out _));

    // Goes on behind the closing tag, but in front of a block.
    string ReadUntil(string? end, bool stopsAtBlock, out bool isClosed)
    {
        var start = offset;
        isClosed = false;
        // When a paragraph holds A, an image and B, this stops in front of the image with "A"; the
        // image is read next, and Scan then finds "B" as loose text.
        while (offset < source.Length && !(isClosed = end is not null && IsHere(end)) && !(stopsAtBlock && PrefixHere() is not null))
            offset++;
        var text = source[start..offset];
        offset += isClosed ? end!.Length : 0;
        return text;
    }

    bool IsHere(string text) => source.AsSpan(offset).StartsWith(text, StringComparison.Ordinal);

    string? PrefixHere() => IsHere("<") ? Array.Find(Prefixes, IsHere) : null;

    /// <summary>
    /// The source's own line breaks go first; the other way round, those made from br tags would be
    /// lost too.
    /// </summary>
    static string ToRichText(string text) => AnalyzeUtility.ConvertRichText(text.Replace("\r", "").Replace("\n", "").Replace("<br>", "\n"));

    // A value ends at the first space, quoted or not.
    static string Attribute(string tag, string name) =>
        Array.Find(tag.Split(' '), piece => piece.StartsWith(name + "=", StringComparison.Ordinal))
            ?[(name.Length + 1)..].Replace("\"", "").Trim() ?? "";

    static HeadlineType HeadlineOf(string className) => className switch
    {
        "headline-s" => HeadlineType.Small,
        "headline-m" => HeadlineType.Medium,
        "headline-blur-red" => HeadlineType.Red,
        "headline-blur-yellow" => HeadlineType.Yellow,
        "headline-blur-purple" => HeadlineType.Purple,
        _ => HeadlineType.Big,
    };

    /// <summary>
    /// Without a known class, an outermost list gets Rhombus and a list inside another gets Dot.
    /// </summary>
    static MarkerType MarkerOf(string className, MarkerType outer) => className switch
    {
        "list" => MarkerType.Rhombus,
        "list-dot" => MarkerType.Dot,
        "list-note" => MarkerType.Asterisk,
        _ => outer == MarkerType.None ? MarkerType.Rhombus : MarkerType.Dot,
    };

    static AnalyzeCell ToCell(string tag, string text, bool isHeader) => new(
        text, isHeader, Span(Attribute(tag, "rowspan")), Span(Attribute(tag, "colspan")),
        HtmlColor.TryParse(Attribute(tag, "bgcolor"), out var color) ? color : null,
        Attribute(tag, "align") switch { "left" => Align.Left, "justify" => Align.Justified, "right" => Align.Right, _ => Align.Center },
        Attribute(tag, "valign") switch
        {
            "top" or "baseline" => VerticalAlign.Upper,
            "bottom" => VerticalAlign.Lower,
            _ => VerticalAlign.Centered,
        });

    /// <summary>
    /// "3" gives 3; "0", "-2", an empty value and a number too large for an int give 1.
    /// </summary>
    static int Span(string value) => int.TryParse(value, CultureInfo.InvariantCulture, out var span) ? Math.Max(1, span) : 1;
}
