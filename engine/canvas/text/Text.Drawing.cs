using System.Runtime.InteropServices;
using SkiaSharp;

namespace Korvane.Engine;

public partial class Text
{
    static readonly List<ushort> RunGlyphs = [];
    static readonly List<SKPoint> RunPlaces = [];
    static readonly SKTextBlobBuilder Builder = new();

    readonly List<(SKTextBlob Blob, SKColor? Color)> runs = [];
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
        var reach = EdgeReach + (Glow.Alpha > 0 ? GlowBlur * 3 + GlowOffset.Length() : 0);
        return inked.IsEmpty ? inked : SKRect.Inflate(inked, reach, reach);
    }

    protected internal override void Draw(Brush brush)
    {
        Build(brush.Area.Size);
        if (Glow.Alpha > 0)
        {
            var paint = Widened(brush, Glow);
            paint.MaskFilter = GlowFilter;
            foreach (var run in runs)
                brush.Canvas.DrawText(run.Blob, GlowOffset.X, -GlowOffset.Y, paint);
        }
        if (Edge.Alpha > 0)
        {
            var paint = Widened(brush, Edge);
            foreach (var run in runs)
                brush.Canvas.DrawText(run.Blob, 0, 0, paint);
        }
        foreach (var (blob, own) in runs)
        {
            var paint = brush.Fill(own is { } color ? Faded(color) : Color);
            if (own is null && gradient is not null)
                paint.Shader = gradient;
            brush.Canvas.DrawText(blob, 0, 0, paint);
        }
        foreach (var (sprite, area) in sprites)
            brush.DrawSprite(sprite, area, Faded(SKColors.White));
    }

    SKColor Faded(SKColor color) => color.WithAlpha((byte)(color.Alpha * Color.Alpha / 255));

    SKPaint Widened(Brush brush, SKColor color)
    {
        var paint = brush.Fill(Faded(color));
        (paint.Style, paint.StrokeWidth, paint.StrokeJoin) = (SKPaintStyle.StrokeAndFill, EdgeReach * 2, SKStrokeJoin.Round);
        return paint;
    }

    /// <summary>Turns the lines into runs of one font and colour, unless those it has are still good.</summary>
    void Build(SKSize size)
    {
        Shaped();
        if (built == (Version, size, Lean))
            return;
        if (built.Lean != Lean)
            Repaint();
        built = (Version, size, Lean);
        ClearRuns();
        var lines = Broken(paragraph, size.Width).Lines;
        for (var row = 0; row < lines.Length; row++)
            BuildLine(lines[row], Origin(lines[row], size), row < LineColors.Length ? LineColors[row] : null);
        if (FootColor is { } foot)
        {
            var top = TopIn(size);
            gradient = SKShader.CreateLinearGradient(
                new(0, top), new(0, top + lines[0].Height), [Color.WithAlpha(255), foot], [.3f, .75f], SKShaderTileMode.Repeat);
        }
    }

    void BuildLine(TextLine line, Vector2 pen, SKColor? lineColor)
    {
        var (glyphs, left) = (0, pen.X);
        var last = default(Glyph);
        for (var i = line.Start; i < line.End + (line.IsCutShort ? 1 : 0); i++)
        {
            var glyph = i < line.End ? paragraph.Glyphs[i] : paragraph.Ellipsis with { Index = StartOf(i) };
            if (glyph.Index >= VisibleCharacters)
                break;
            if (glyph.Typeface != last.Typeface || glyph.Style != last.Style)
                EndRun(last, lineColor);
            if (i < line.End && paragraph.Text[glyph.Index] == RichText.SpriteMark)
                AddSprite(paragraph.StyleOf(glyph), pen);
            else if (!glyph.IsBlank)
            {
                RunGlyphs.Add(glyph.Id);
                RunPlaces.Add(new SKPoint(pen.X + glyph.Nudge.X, pen.Y + glyph.Nudge.Y));
            }
            (last, pen.X, glyphs) = (glyph, pen.X + glyph.Advance, glyphs + 1);
        }
        EndRun(last, lineColor);
        if (glyphs == 0)
            return;
        var letters = (line.Baseline - line.Top - line.Height / 2) / .36f;
        var box = new SKRect(left - letters * .2f, pen.Y - letters * 1.15f, pen.X + letters * .3f, pen.Y + letters * .4f);
        inked = inked.IsEmpty ? box : SKRect.Union(inked, box);
    }

    void AddSprite(TextStyle style, Vector2 pen)
    {
        var side = style.Size * Paragraph.SpriteShare;
        if (style.Sprite is { } sprite)
            sprites.Add((sprite, sprite.FittedTo(SKRect.Create(pen.X, pen.Y - style.Size * .36f - side / 2, side, side))));
    }

    void EndRun(in Glyph last, SKColor? lineColor)
    {
        if (RunGlyphs.Count == 0)
            return;
        var style = paragraph.StyleOf(last);
        var font = last.Typeface.At(style.Size, style.IsItalic);
        Builder.AddPositionedRun(CollectionsMarshal.AsSpan(RunGlyphs), font, CollectionsMarshal.AsSpan(RunPlaces));
        runs.Add((Builder.Build()!, style.Color ?? lineColor));
        RunGlyphs.Clear();
        RunPlaces.Clear();
    }

    void ClearRuns()
    {
        foreach (var run in runs)
            run.Blob.Dispose();
        runs.Clear();
        sprites.Clear();
        gradient?.Dispose();
        (gradient, inked) = (null, SKRect.Empty);
    }
}
