/*
 * Turns a text, with or without tags, into a flat list of glyphs for the line breaking and for
 * Text to read. Shape drops the old result, takes out the tags and gives each stretch of one style
 * to ShapeStretch, which cuts it where the font changes and passes each run to ShapeRun for
 * HarfBuzz to set. A glyph holds its index into Text and into the list of styles, so the three are
 * valid only together, until the next Shape.
 */
using System.Globalization;
using System.Runtime.InteropServices;
using System.Text;
using HarfBuzzSharp;

namespace Korvane.Engine;

/// <summary>A text shaped into glyphs once, and broken into lines for whatever width is asked.</summary>
sealed partial class Paragraph
{
    /// <summary>Shown for a character that no font has.</summary>
    const char Unknown = '□';

    /// <summary>
    /// Shared by all paragraphs and refilled for each run, so runs must be shaped one after
    /// another.
    /// </summary>
    static readonly HarfBuzzSharp.Buffer Buffer = new();
    static readonly Language Japanese = new("ja");

    // A caret must be able to stand between any two letters.
    static readonly Feature[] Features = [Feature.Parse("-liga")];

    readonly List<Glyph> glyphs = [];
    readonly List<(int Start, TextStyle Style)> styles = [];
    /// <summary>
    /// Without tags this is the caller's own memory, not a copy. Text.SetLive writes over it and
    /// resets shaped, so that the text is shaped again before use.
    /// </summary>
    ReadOnlyMemory<char> text;
    Glyph ellipsis;

    /// <summary>Without its tags.</summary>
    public ReadOnlySpan<char> Text => text.Span;

    public bool HasJapanese { get; private set; }
    public ReadOnlySpan<Glyph> Glyphs => CollectionsMarshal.AsSpan(glyphs);
    public Glyph Ellipsis => ellipsis;

    public TextStyle StyleOf(in Glyph glyph) => styles[glyph.Style].Style;

    public void Shape(ReadOnlyMemory<char> source, TextStyle plain, bool hasTags, float letterSpacing)
    {
        glyphs.Clear();
        styles.Clear();
        styles.Add((0, plain));
        brokenBy = null;
        text = hasTags && source.Span.Contains('<') ? RichText.Parse(source.ToString(), plain, styles).AsMemory() : source;
        // Grounded reads this, so it must be set before any glyph is shaped.
        HasJapanese = Text.ContainsAnyInRange('\u2E80', '\uFFEF');
        for (var style = 0; style < styles.Count; style++)
            ShapeStretch(styles[style].Start, style + 1 < styles.Count ? styles[style + 1].Start : Text.Length, style, letterSpacing);

        // Its style index is 0, the plain one, whatever the style of the words it cuts off.
        ellipsis = Grounded(Showing(default, '…', plain), plain.Size);
    }

    /// <summary>Some fonts set an ellipsis at half height, as Japanese has it. In other texts it stands on the baseline.</summary>
    Glyph Grounded(Glyph dots, float size) => !HasJapanese && dots.Typeface.Shaper.TryGetGlyphExtents(dots.Id, out var extents)
        ? dots with { Nudge = new(0, (extents.YBearing + extents.Height) * size / 1000) }
        : dots;

    static Glyph Showing(Glyph glyph, char mark, TextStyle style)
    {
        var typeface = Typeface.For(style.Face, mark);
        typeface.Shaper.TryGetNominalGlyph(mark, out var id);
        var advance = typeface.Shaper.GetHorizontalGlyphAdvance(id) * style.Size / 1000;
        return glyph with { Typeface = typeface, Id = (ushort)id, Advance = advance };
    }

    /// <summary>Splits a stretch of one style into runs of one font.</summary>
    void ShapeStretch(int start, int end, int style, float letterSpacing)
    {
        Typeface? current = null;
        for (int i = start, length; i < end; i += length)
        {
            Rune.DecodeFromUtf16(Text[i..], out var rune, out length);
            // An accent or a joiner stays in the font of the letter before it; in a run of its own
            // it could not be placed on that letter.
            var clings = Rune.GetUnicodeCategory(rune)
                is UnicodeCategory.NonSpacingMark or UnicodeCategory.Format or UnicodeCategory.Control;
            var typeface = clings || rune.Value == RichText.SpriteMark
                ? current ?? Typeface.Of(styles[style].Style.Face)
                : Typeface.For(styles[style].Style.Face, rune.Value);
            if (current is not null && typeface != current)
            {
                ShapeRun(start, i, current, style, letterSpacing);
                start = i;
            }
            current = typeface;
        }
        if (current is not null)
            ShapeRun(start, end, current, style, letterSpacing);
    }

    void ShapeRun(int start, int end, Typeface typeface, int style, float letterSpacing)
    {
        Buffer.ClearContents();
        // HarfBuzz gets the whole text as context and counts clusters from its beginning, so
        // Cluster below is an index into Text, not into the run.
        Buffer.AddUtf16(Text, start, end - start);
        (Buffer.Direction, Buffer.Language) = (Direction.LeftToRight, Japanese);
        Buffer.GuessSegmentProperties();
        typeface.Shaper.Shape(Buffer, Features);

        var size = styles[style].Style.Size;
        var found = Buffer.GetGlyphInfoSpan();
        var places = Buffer.GetGlyphPositionSpan();
        for (var i = 0; i < found.Length; i++)
        {
            var index = (int)found[i].Cluster;
            var character = Text[index];
            if (character == '\n' && index > 0 && Text[index - 1] == '\r')
                continue;
            var advance = character == RichText.SpriteMark ? size * SpriteShare
                : character == '\t' ? size
                : char.IsControl(character) ? 0
                : places[i].XAdvance * size / 1000;
            // Glyphs of one cluster share an index, and only the first may begin a line, so a
            // cluster is not torn. What has no advance gets no letter spacing either. Y is turned,
            // as fonts count it upwards.
            glyphs.Add(new Glyph
            {
                Typeface = typeface, Id = (ushort)found[i].Codepoint, Index = index, Style = style,
                Advance = advance > 0 ? advance + letterSpacing : 0,
                Nudge = new Vector2(places[i].XOffset, -places[i].YOffset) * size / 1000,
                IsBlank = LineBreaks.IsBlank(character) || char.IsControl(character),
                EndsLine = LineBreaks.IsHardBreak(character),
                MayBeginLine = glyphs.Count > 0 && glyphs[^1].Index != index && LineBreaks.MayBreakBefore(Text, index),
            });
            // Id 0 means that the font lacks the character. Showing swaps font, glyph and advance,
            // but keeps index and style.
            if (glyphs[^1] is { Id: 0, IsBlank: false } && character != RichText.SpriteMark)
                glyphs[^1] = Showing(glyphs[^1], Unknown, styles[style].Style);
            else if (character == '…')
                glyphs[^1] = Grounded(glyphs[^1], size);
        }
    }
}
