using System.Buffers;
using SkiaSharp;

namespace Korvane.Engine;

/// <summary>By itself a text leans to the edge it stands at.</summary>
public enum Align { Auto, Left, Center, Right, Justified }

/// <summary>Where the lines stand in a rectangle that is higher than they are.</summary>
public enum VerticalAlign { Centered, Upper, Lower }

/// <summary>Words. Letters never shrink: what does not fit ends in an ellipsis.</summary>
public partial class Text : Graphic, IHasOwnSize
{
    readonly Paragraph paragraph = new();
    (string? Value, TextStyle Style, bool Markup, float LetterSpacing, int CharacterLimit) shaped;
    string? given;
    ArrayBufferWriter<char>? live;
    (string Words, int Version)? lookedUp;

    public Text() => Color = Pigment.Ink;

    /// <summary>What the layout says. It follows the language until code sets <see cref="Value"/>.</summary>
    [Main]
    public Phrase Phrase
    {
        get;
        set
        {
            (field, given, live, lookedUp) = (value, null, null, null);
            Repaint();
            Node?.Rect.MarkDirty();
        }
    }

    public string Value
    {
        get => given ?? live?.WrittenSpan.ToString()
            ?? (lookedUp?.Version == Texts.Version ? lookedUp : lookedUp = (Phrase.ToShown(), Texts.Version)).Value.Words;
        set
        {
            live = null;
            SetAndMeasure(ref given, value ?? "");
        }
    }

    /// <summary>0 follows the height of its button.</summary>
    public float Size { get; set => SetAndMeasure(ref field, value); }

    public Face Face { get; set => SetAndMeasure(ref field, value); }
    public Align Align { get; set => SetAndMeasure(ref field, value); }
    public VerticalAlign VerticalAlign { get; set => Set(ref field, value); }

    /// <summary>The most lines it wraps into; 0 for any number. With 1 it breaks only where the text itself does.</summary>
    public int Lines { get; set => SetAndMeasure(ref field, value); } = 1;

    /// <summary>Whether tags count. Switch it off for what players wrote, or see <see cref="RichText.Escape"/>.</summary>
    public bool Markup { get; set => SetAndMeasure(ref field, value); } = true;

    /// <summary>What is too long runs over the edge, instead of ending in an ellipsis.</summary>
    public bool Overflows { get; set => SetAndMeasure(ref field, value); }

    /// <summary>The longest text that is shown whole; 0 for any. Tags count, so it suits plain texts.</summary>
    public int CharacterLimit { get; set => SetAndMeasure(ref field, value); }

    /// <summary>The format whose {0} takes the head of a text beyond the limit. Without one an ellipsis follows.</summary>
    public string OmitFormatLocalizationKey { get; set; } = "";

    public float LetterSpacing { get; set => SetAndMeasure(ref field, value); }

    /// <summary>From line to line, in letter sizes; 0 for the usual, which is a little more in Japanese.</summary>
    public float Leading { get; set => SetAndMeasure(ref field, value); }

    public float PreferredWidth => Measure(float.NaN).X;

    /// <summary>Whether something is left out, so that a tip could show the whole.</summary>
    public bool IsCutShort => LaidOut().Lines[^1].IsCutShort;

    /// <summary>The length of the text without its tags.</summary>
    public int CharacterCount => Shaped().Text.Length;

    float LetterSize => Size > 0 ? Size : Node is null ? 19 : ControlSize.LettersIn(Node);

    Align Lean => Align != Align.Auto ? Align
        : Node is null || Rect.Left is not null ? Align.Left
        : Rect.Right is not null ? Align.Right
        : Node.Parent?.Get<Flow>() is Across { Place: Stand.Start } or Down { Align: Stand.Start } ? Align.Left
        : Align.Center;

    /// <summary>
    /// Shows a few words that keep changing, such as a countdown. Unless they have tags, a change allocates nothing; in return they are
    /// drawn letter by letter.
    /// </summary>
    public void SetLive(ReadOnlySpan<char> words)
    {
        if (live is not null && words.SequenceEqual(live.WrittenSpan))
            return;
        (live, given, shaped) = (live ?? new(), null, default);
        live.ResetWrittenCount();
        live.Write(words);
        Repaint();
        Node?.Rect.MarkDirty();
    }

    public Vector2 Measure(float width) => Broken(Shaped(), width).Size;

    /// <summary>What another text would come to with this one's settings. It works on a hidden prototype and changes nothing.</summary>
    public (Vector2 Size, int LineCount) Measure(string text, float width = float.NaN)
    {
        var trial = new Paragraph();
        trial.Shape(text.AsMemory(), new TextStyle(Face, LetterSize), Markup, LetterSpacing);
        return (Broken(trial, width).Size, trial.Lines.Length);
    }

    /// <summary>The caret before the character at that index, as a box without width in the object's own space.</summary>
    public Bounds CaretAt(int index)
    {
        var lines = LaidOut().Lines;
        var glyphs = paragraph.Glyphs;
        var row = lines.Length - 1;
        while (row > 0 && index < StartOf(lines[row].Start))
            row--;
        var pen = Origin(lines[row], Rect.Area.Size);
        for (var i = lines[row].Start; i < lines[row].End && glyphs[i].Index < index; i++)
            pen.X += glyphs[i].Advance;
        var top = pen.Y - lines[row].Baseline + lines[row].Top;
        return new(Rect.DrawingToLocal(new(pen.X, top + lines[row].Height)), Rect.DrawingToLocal(new(pen.X, top)));
    }

    /// <summary>The index of the caret that is nearest to a point of the object's own space.</summary>
    public int IndexAt(Vector2 local)
    {
        var lines = LaidOut().Lines;
        var point = Rect.LocalToDrawing(local);
        var row = 0;
        while (row < lines.Length - 1 && point.Y - TopIn(Rect.Area.Size) >= lines[row + 1].Top)
            row++;
        var x = Origin(lines[row], Rect.Area.Size).X;
        foreach (ref readonly var glyph in paragraph.Glyphs[lines[row].Start..lines[row].End])
        {
            if (point.X < x + glyph.Advance / 2)
                return glyph.Index;
            x += glyph.Advance;
        }
        return StartOf(lines[row].End);
    }

    int StartOf(int glyph) => glyph < paragraph.Glyphs.Length ? paragraph.Glyphs[glyph].Index : paragraph.Text.Length;

    Paragraph LaidOut() => Broken(Shaped(), Rect.Size.X);

    Paragraph Shaped()
    {
        var wanted = (Value: live is null ? Value : null, Style: new TextStyle(Face, LetterSize), Markup, LetterSpacing, CharacterLimit);
        if (wanted != shaped)
        {
            paragraph.Shape(WithinLimit(live?.WrittenMemory ?? wanted.Value.AsMemory()), wanted.Style, Markup, LetterSpacing);
            shaped = wanted;
            Repaint();
        }
        return paragraph;
    }

    ReadOnlyMemory<char> WithinLimit(ReadOnlyMemory<char> words)
    {
        if (CharacterLimit <= 0 || words.Length <= CharacterLimit)
            return words;
        var head = words[..(char.IsLowSurrogate(words.Span[CharacterLimit]) ? CharacterLimit - 1 : CharacterLimit)];
        var format = OmitFormatLocalizationKey is "" ? "{0}…" : Texts.Lookup(OmitFormatLocalizationKey);
        return format.Replace("{0}", head.ToString(), StringComparison.Ordinal).AsMemory();
    }

    Paragraph Broken(Paragraph text, float width)
    {
        var leading = Leading > 0 ? Leading : Lines != 1 && text.HasJapanese ? 1.5f : 1.42f;
        text.Break(new LineRules(width, Lines, leading, IsBalanced: Lines != 1 && Lean == Align.Center, CutsShort: !Overflows));
        return text;
    }

    float TopIn(SKSize size) => (size.Height - paragraph.Size.Y) * VerticalAlign switch
    {
        VerticalAlign.Upper => 0,
        VerticalAlign.Lower => 1,
        _ => .5f,
    };

    /// <summary>Where a line's baseline begins.</summary>
    Vector2 Origin(in TextLine line, SKSize size) =>
        new((size.Width - line.Width) * (Lean is Align.Left or Align.Justified ? 0 : Lean == Align.Right ? 1 : .5f),
            TopIn(size) + line.Baseline);
}
