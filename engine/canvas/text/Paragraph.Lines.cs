using System.Runtime.InteropServices;

namespace Korvane.Engine;

/// <summary>How a paragraph is broken.</summary>
/// <param name="MostLines">1 for no wrapping at all, 0 for no limit.</param>
/// <param name="CutsShort">Off for what is being typed, whose words must also not jump between lines for the look of it.</param>
readonly record struct LineRules(float Width, int MostLines, float Leading, bool IsBalanced, bool CutsShort);

sealed partial class Paragraph
{
    /// <summary>How large a sprite is against the letters around it.</summary>
    public const float SpriteShare = 1.3f;

    /// <summary>How far above the baseline the middle of the letters lies, in letter sizes.</summary>
    public const float Middle = .36f;

    // A text that was given just the width it asked for must fit it, whatever rounding did in between.
    const float Slack = .75f;

    readonly List<TextLine> lines = [];
    LineRules? brokenBy;

    public ReadOnlySpan<TextLine> Lines => CollectionsMarshal.AsSpan(lines);
    public Vector2 Size { get; private set; }

    public void Break(LineRules rules)
    {
        if (brokenBy == rules)
            return;
        brokenBy = rules;
        var room = float.IsNaN(rules.Width) ? float.PositiveInfinity : rules.Width + Slack;
        AddLines(rules, room, isTight: false);
        if (HasJapanese && rules.MostLines > 1 && lines.Count > rules.MostLines)
            AddLines(rules, room, isTight: true);

        var hasMore = rules.MostLines > 1 && lines.Count > rules.MostLines;
        if (hasMore)
            lines.RemoveRange(rules.MostLines, lines.Count - rules.MostLines);
        var widest = 0f;
        for (var i = 0; i < lines.Count; i++)
        {
            if (rules.CutsShort && (lines[i].Width > room || (hasMore && i == lines.Count - 1)))
                lines[i] = CutShort(lines[i], room);
            widest = Math.Max(widest, lines[i].Width);
        }
        Size = new(widest, lines[^1].Top + lines[^1].Height);
    }

    void AddLines(LineRules rules, float room, bool isTight)
    {
        lines.Clear();
        for (var start = 0; start <= glyphs.Count; start++)
        {
            var end = start;
            while (end < glyphs.Count && !glyphs[end].EndsLine)
                end++;
            if (HasJapanese && rules is { MostLines: not 1, CutsShort: true } && WidthOf(start, end) > room)
            {
                AddPhrases(start, end, room, isTight, rules);
                start = end;
                continue;
            }
            var width = rules.MostLines == 1 ? float.PositiveInfinity : rules.IsBalanced ? EvenWidth(start, end, room) : room;
            do
            {
                var next = EndOfLine(start, end, width);
                if (rules.CutsShort && next < end)
                    next = WithoutLoneWord(start, next, end, width);
                AddLine(start, next, rules.Leading);
                start = next;
            }
            while (start < end);
        }
    }

    /// <summary>Hands a word down to a last line that would have only one, if this line still keeps two.</summary>
    int WithoutLoneWord(int start, int next, int end, float width)
    {
        var word = LastWordOf(start, next);
        return LastWordOf(next, end) == next && LastWordOf(start, word) > start && WidthOf(word, end) <= width ? word : next;
    }

    int LastWordOf(int start, int end)
    {
        for (var i = end - 1; i > start; i--)
        {
            if (glyphs[i].MayBeginLine)
                return i;
        }
        return start;
    }

    /// <summary>The narrowest column that needs no more lines.</summary>
    float EvenWidth(int start, int end, float room)
    {
        var count = Try(start, end, room).Count;
        if (count is < 2 or > 4)
            return room;
        var (narrow, wide) = (room * .45f, room);
        for (var i = 0; i < 10; i++)
        {
            var middle = (narrow + wide) / 2;
            var trial = Try(start, end, middle);
            (narrow, wide) = trial.Count <= count && !trial.SplitsWord ? (narrow, middle) : (middle, wide);
        }
        return wide;
    }

    (int Count, bool SplitsWord) Try(int start, int end, float width)
    {
        var (count, splitsWord) = (0, false);
        for (; start < end; count++)
        {
            start = EndOfLine(start, end, width);
            splitsWord |= start < end && !glyphs[start].MayBeginLine;
        }
        return (count, splitsWord);
    }

    /// <summary>A word that is longer than a line is split where it must be; blanks may hang over the end.</summary>
    int EndOfLine(int start, int end, float width)
    {
        var all = Glyphs;
        var (used, lastChance) = (0f, start);
        for (var i = start; i < end; i++)
        {
            if (all[i].MayBeginLine)
                lastChance = i;
            used += all[i].Advance;
            if (used > width && i > start && !all[i].IsBlank && all[i].Advance > 0)
                return lastChance > start ? lastChance : i;
        }
        return end;
    }

    void AddLine(int start, int end, float leading)
    {
        var size = start == end ? styles[0].Style.Size : 0;
        foreach (ref readonly var glyph in Glyphs[start..end])
            size = Math.Max(size, StyleOf(glyph).Size);
        var (top, height) = (lines.Count > 0 ? lines[^1].Top + lines[^1].Height : 0, size * leading);
        lines.Add(new TextLine(start, end, WidthOf(start, end), top, height, top + height / 2 + size * Middle, IsCutShort: false));
    }

    TextLine CutShort(TextLine line, float room)
    {
        var (end, width) = (line.End, 0f);
        foreach (ref readonly var glyph in Glyphs[line.Start..end])
            width += glyph.Advance;
        while (end > line.Start && (width + ellipsis.Advance > room || Text[glyphs[end - 1].Index] is ' ' or '\u3000' or '.' or '。'))
            width -= glyphs[--end].Advance;
        return line with { End = end, Width = width + ellipsis.Advance, IsCutShort = true };
    }

    float WidthOf(int start, int end)
    {
        while (end > start && glyphs[end - 1].IsBlank)
            end--;
        var width = 0f;
        foreach (ref readonly var glyph in Glyphs[start..end])
            width += glyph.Advance;
        return width;
    }
}
