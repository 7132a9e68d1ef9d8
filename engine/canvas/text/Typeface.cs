using SkiaSharp;

namespace Korvane.Engine;

/// <summary>Body is for what is read, strong for numbers and buttons, story for names, speech and titles.</summary>
public enum Face { Body, Strong, Story }

/// <summary>One of the font files that lie beside the program, opened when it is first needed.</summary>
public sealed class Typeface
{
    static readonly Typeface Body = new("ZenMaruGothic_700Bold"), Strong = new("ZenMaruGothic_900Black");
    static readonly Typeface Story = new("KiwiMaru_500Medium"), Fallback = new("NotoSansJP_700Bold");

    readonly string path;

    Typeface(string name) => path = Path.Combine(AppContext.BaseDirectory, "fonts", name + ".ttf");

    public SKTypeface Skia => field ??= SKTypeface.FromFile(path) ?? throw new FileNotFoundException("A font is missing.", path);

    /// <summary>Measures in thousandths of the letter size.</summary>
    internal HarfBuzzSharp.Font Shaper => field ??= OpenShaper();

    SKFont Font => field ??= new SKFont(Skia) { Subpixel = true, Edging = SKFontEdging.Antialias, Hinting = SKFontHinting.None };

    public static Typeface Of(Face face) => face switch
    {
        Face.Strong => Strong,
        Face.Story => Story,
        _ => Body,
    };

    /// <summary>The face's own font if it has the character, or else the first that has.</summary>
    internal static Typeface For(Face face, int character) =>
        Of(face).Has(character) ? Of(face) : Body.Has(character) ? Body : Fallback.Has(character) ? Fallback : Of(face);

    /// <summary>Shared: good until the next call.</summary>
    internal SKFont At(float size, bool isItalic)
    {
        (Font.Size, Font.SkewX) = (size, isItalic ? -.2f : 0);
        return Font;
    }

    bool Has(int character) => Shaper.TryGetNominalGlyph(character, out _);

    HarfBuzzSharp.Font OpenShaper()
    {
        using var file = HarfBuzzSharp.Blob.FromFile(path);
        using var face = new HarfBuzzSharp.Face(file, 0);
        var font = new HarfBuzzSharp.Font(face);
        font.SetScale(1000, 1000);
        return font;
    }
}
