using SkiaSharp;

namespace Korvane.Engine;

/// <summary>A shaped character.</summary>
struct Glyph
{
    public Typeface Typeface;
    public ushort Id;

    /// <summary>Where it stands in the text without tags, and which of the paragraph's styles it has.</summary>
    public int Index, Style;

    public float Advance;
    public Vector2 Nudge;
    public bool IsBlank, EndsLine, MayBeginLine;
}

/// <summary>The glyphs from <paramref name="Start"/> to before <paramref name="End"/>, perhaps followed by an ellipsis.</summary>
readonly record struct TextLine(int Start, int End, float Width, float Top, float Height, float Baseline, bool IsCutShort);

/// <summary>A glyph at its place on the baseline. Without a colour it has the text's.</summary>
readonly record struct PlacedGlyph(Glyph Glyph, TextStyle Style, SKPoint Pen, SKColor? Color, bool IsSprite)
{
    public SKFont Font => Glyph.Typeface.At(Style.Size, Style.IsItalic);
}
