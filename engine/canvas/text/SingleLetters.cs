using SkiaSharp;

namespace Korvane.Engine;

/// <summary>The letters of live texts, each ready to be drawn by itself. They are few, and kept for good.</summary>
static class SingleLetters
{
    static readonly Dictionary<(Typeface Typeface, float Size, bool IsItalic), Dictionary<ushort, SKTextBlob>> Sets = [];
    static readonly SKTextBlobBuilder Builder = new();

    /// <summary>With its pen at the origin.</summary>
    public static SKTextBlob Of(in PlacedGlyph placed)
    {
        var key = (placed.Glyph.Typeface, placed.Style.Size, placed.Style.IsItalic);
        if (!Sets.TryGetValue(key, out var letters))
        {
            // A count will come to every digit.
            Sets[key] = letters = [];
            foreach (var digit in placed.Font.GetGlyphs("0123456789"))
                letters[digit] = Build(digit, placed.Font);
        }
        return letters.TryGetValue(placed.Glyph.Id, out var known) ? known : letters[placed.Glyph.Id] = Build(placed.Glyph.Id, placed.Font);
    }

    static SKTextBlob Build(ushort glyph, SKFont font)
    {
        Builder.AddPositionedRun([glyph], font, [SKPoint.Empty]);
        return Builder.Build()!;
    }
}
