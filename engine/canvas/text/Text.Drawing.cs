/*
 * Draws a text as runs of glyphs with one font and style, kept until version, size or lean change.
 * Extent calls Build, which shapes and breaks the text, places the glyphs of each line and gathers
 * them into runs and sprites. Draw only paints what is there, so Extent must come first. The
 * static lists and the builder are scratch space shared by all texts: PlaceGlyphs refills
 * PlacedLine, and BuildLine leaves RunGlyphs and RunPlaces empty. Live texts have a run for each
 * letter instead.
 */
using System.Runtime.InteropServices;
using SkiaSharp;

namespace Korvane.Engine;

public partial class Text
{
    static readonly List<PlacedGlyph> PlacedLine = [];
    static readonly List<ushort> RunGlyphs = [];
    static readonly List<SKPoint> RunPlaces = [];
    static readonly SKTextBlobBuilder Builder = new();

    readonly List<Run> runs = [];
    readonly List<(Sprite Sprite, SKRect Area)> sprites = [];
    (int Version, SKSize Size, Align Lean) built = (-1, default, default);
    SKRect inked;
    SKShader? gradient;

    /// <summary>The colour of an outline around the letters; none if transparent.</summary>
    public SKColor Edge { get; set => Set(ref field, value); }

    /// <summary>How far the outline stands out; 0 follows the size of the letters.</summary>
    public float EdgeWidth { get; set => Set(ref field, value); }

    /// <summary>The colour of a soft copy behind the letters: a glow, or with an offset a shadow.</summary>
    public SKColor Glow { get; set => Set(ref field, value); }

    public float GlowBlur
    {
        get;
        set
        {
            // GlowFilter makes a new one for the new width when it is next read; at 0 or less
            // there is none.
            if (Set(ref field, value))
                GlowFilter = null;
        }
    } = 4;

    /// <summary>Y up.</summary>
    public Vector2 GlowOffset { get; set => Set(ref field, value); }

    /// <summary>The colour that the letters run into towards the foot of each line.</summary>
    public SKColor? FootColor { get; set => Set(ref field, value); }

    /// <summary>A colour for each line, from the first; further lines have the text's.</summary>
    public SKColor[] LineColors { get; set => Set(ref field, value); } = [];

    /// <summary>Shows only that many characters, each already in its final place: a typewriter counts this up.</summary>
    public int VisibleCharacters { get; set => Set(ref field, value); } = int.MaxValue;

    float EdgeReach => Edge.Alpha == 0 ? 0 : EdgeWidth > 0 ? EdgeWidth : LetterSize * .15f;
    SKMaskFilter? GlowFilter { get => field ??= GlowBlur > 0 ? SKMaskFilter.CreateBlur(SKBlurStyle.Normal, GlowBlur) : null; set; }

    protected override void OnDestroyed() => ClearRuns();

    protected internal override SKRect Extent(SKRect area)
    {
        Build(area.Size);
        // A blur fades to almost nothing at three times its width. With an edge of 3, a blur of 4
        // and an offset of (3, 4) the reach is 3 + 12 + 5 = 20.
        var reach = EdgeReach + (Glow.Alpha > 0 ? GlowBlur * 3 + GlowOffset.Length() : 0);
        return inked.IsEmpty ? inked : SKRect.Inflate(inked, reach, reach);
    }

    protected internal override void Draw(Brush brush)
    {
        // Each layer goes over all runs before the next begins, so no letter's glow or edge covers
        // the face of its neighbour.
        if (Glow.Alpha > 0)
        {
            var paint = Widened(brush, Glow);
            paint.MaskFilter = GlowFilter;
            foreach (var run in runs)
                brush.Canvas.DrawText(run.Blob, run.At.X + GlowOffset.X, run.At.Y - GlowOffset.Y, paint);
        }
        if (Edge.Alpha > 0)
        {
            var paint = Widened(brush, Edge);
            foreach (var run in runs)
                brush.Canvas.DrawText(run.Blob, run.At.X, run.At.Y, paint);
        }
        foreach (var (blob, own, at, _) in runs)
        {
            var paint = brush.Fill(ColorOf(own));
            if (own is null && gradient is not null)
                paint.Shader = gradient;
            brush.Canvas.DrawText(blob, at.X, at.Y, paint);
        }
        foreach (var (sprite, area) in sprites)
            brush.DrawSprite(sprite, area, Faded(SKColors.White));
    }

    SKColor ColorOf(SKColor? own) => own is { } color ? Faded(color) : Color;

    /// <summary>
    /// The two alphas multiply: 128 in a text at 128 gives 64.
    /// </summary>
    SKColor Faded(SKColor color) => color.WithAlpha((byte)(color.Alpha * Color.Alpha / 255));

    /// <summary>
    /// A stroke is centred on the outline of a letter, so it takes twice the reach to stand out by
    /// one.
    /// </summary>
    SKPaint Widened(Brush brush, SKColor color)
    {
        var paint = brush.Fill(Faded(color));
        (paint.Style, paint.StrokeWidth, paint.StrokeJoin) = (SKPaintStyle.StrokeAndFill, EdgeReach * 2, SKStrokeJoin.Round);
        return paint;
    }

    /// <summary>Turns the lines into runs of one font and colour, unless those it has are still good.</summary>
    void Build(SKSize size)
    {
        // Must come first: it may call Repaint, and the key is compared after that.
        Shaped();
        if (built == (Version, size, Lean))
            return;
        // With Align.Auto the lean follows from the node's place, which can change without a
        // setter of this text. Version is read again after Repaint, so that the new key fits.
        if (built.Lean != Lean)
            Repaint();
        built = (Version, size, Lean);
        ClearRuns();
        var lines = Broken(paragraph, size.Width).Lines;
        for (var row = 0; row < lines.Length; row++)
            BuildLine(PlaceGlyphs(lines[row], row, size));
        if (FootColor is { } foot)
        {
            // The shading repeats with the height of the first line: at 30 it holds the text's
            // colour down to 9 and reaches the foot's at 22.5. The paint brings the text's alpha,
            // so the first colour is opaque here, or it would fade twice.
            var top = TopIn(size);
            gradient = SKShader.CreateLinearGradient(
                new(0, top), new(0, top + lines[0].Height), [Color.WithAlpha(255), foot], [.3f, .75f], SKShaderTileMode.Repeat);
        }
    }

    void BuildLine(List<PlacedGlyph> line)
    {
        var last = default(PlacedGlyph);
        foreach (var placed in line)
        {
            // Colour needs no test, as within a line it follows from the style. Before the first
            // glyph nothing is gathered, so EndRun does not use the empty last.
            if (placed.Glyph.Typeface != last.Glyph.Typeface || placed.Style != last.Style)
                EndRun(last);
            last = placed;
            if (placed.Glyph.IsBlank)
                continue;
            var ink = InkOf(placed.Pen, placed.Glyph.Advance, placed.Style.Size);
            // A union with the empty box would pull in the corner at 0, 0.
            inked = inked.IsEmpty ? ink : SKRect.Union(inked, ink);
            if (placed.IsSprite)
            {
                if (placed.Style.Sprite is { } sprite)
                    sprites.Add((sprite, SpriteArea(sprite, placed)));
            }
            else if (live is not null)
                runs.Add(new(SingleLetters.Of(placed), placed.Color, placed.Pen, IsShared: true));
            else
            {
                RunGlyphs.Add(placed.Glyph.Id);
                RunPlaces.Add(placed.Pen);
            }
        }
        EndRun(last);
    }

    /// <summary>Shared: good until the next call.</summary>
    List<PlacedGlyph> PlaceGlyphs(TextLine line, int row, SKSize size)
    {
        PlacedLine.Clear();
        var (pen, spread) = (Origin(line, size), SpreadOf(line, size.Width));
        // One step past the end stands for the ellipsis. It takes the index of the first character
        // left out, so a typewriter shows it only on getting there.
        for (var i = line.Start; i < line.End + (line.IsCutShort ? 1 : 0); i++)
        {
            var glyph = i < line.End ? paragraph.Glyphs[i] : paragraph.Ellipsis with { Index = StartOf(i) };
            if (glyph.Index >= VisibleCharacters)
                break;
            var style = paragraph.StyleOf(glyph);
            // The ellipsis is ruled out first: its index may be the length of the text, or that of
            // a sprite left out.
            var isSprite = i < line.End && paragraph.Text[glyph.Index] == RichText.SpriteMark;
            var color = style.Color ?? (row < LineColors.Length ? LineColors[row] : null);
            PlacedLine.Add(new(glyph, style, pen + glyph.Nudge, color, isSprite));
            pen.X += glyph.Advance + (paragraph.HasJapanese || glyph.IsBlank ? spread : 0);
        }
        return PlacedLine;
    }

    /// <summary>
    /// What each gap of a justified line gains: the blanks, or in Japanese all letters. A paragraph's last line stays as it is.
    /// </summary>
    float SpreadOf(in TextLine line, float width)
    {
        var glyphs = paragraph.Glyphs;
        if (Lean != Align.Justified || line.IsCutShort || line.End == glyphs.Length || glyphs[line.End].EndsLine)
            return 0;
        // Only gaps before the last letter count, not blanks that trail it. In "a b c " these are
        // 2 of 3, so 20 to spare gives each 10. A single word has none, and the line stays as it
        // is.
        var (gaps, gapsBeforeLastLetter) = (0, 0);
        foreach (ref readonly var glyph in glyphs[line.Start..line.End])
        {
            gapsBeforeLastLetter = glyph.IsBlank ? gapsBeforeLastLetter : gaps;
            gaps += paragraph.HasJapanese || glyph.IsBlank ? 1 : 0;
        }
        return gapsBeforeLastLetter == 0 ? 0 : (width - line.Width) / gapsBeforeLastLetter;
    }

    /// <summary>A box that holds any glyph of that size and advance, also a slanted one.</summary>
    static SKRect InkOf(SKPoint pen, float advance, float size) =>
        new(pen.X - size * .2f, pen.Y - size * 1.15f, pen.X + advance + size * .3f, pen.Y + size * .4f);

    static SKRect SpriteArea(Sprite sprite, in PlacedGlyph placed)
    {
        var side = placed.Style.Size * Paragraph.SpriteShare;
        return sprite.FittedTo(SKRect.Create(placed.Pen.X, placed.Pen.Y - placed.Style.Size * Paragraph.Middle - side / 2, side, side));
    }

    void EndRun(in PlacedGlyph last)
    {
        if (RunGlyphs.Count == 0)
            return;
        Builder.AddPositionedRun(CollectionsMarshal.AsSpan(RunGlyphs), last.Font, CollectionsMarshal.AsSpan(RunPlaces));
        runs.Add(new(Builder.Build()!, last.Color));
        RunGlyphs.Clear();
        RunPlaces.Clear();
    }

    void ClearRuns()
    {
        foreach (var run in runs)
        {
            // Shared blobs belong to SingleLetters, which hands them to other live texts too.
            if (!run.IsShared)
                run.Blob.Dispose();
        }
        runs.Clear();
        sprites.Clear();
        gradient?.Dispose();
        (gradient, inked) = (null, SKRect.Empty);
    }

    readonly record struct Run(SKTextBlob Blob, SKColor? Color, SKPoint At = default, bool IsShared = false);
}
