namespace Korvane.Painter;

/// <summary>
/// The brush. Its grain is measured on the screen and never scaled with what is painted, so paper stays the same paper in every size.
/// </summary>
/// <param name="density">Pixels of the canvas to one unit of the screen.</param>
sealed partial class Gouache(SKBitmap sheet, SKCanvas canvas, float density)
{
    /// <summary>The <c>hole</c> of a line through which no paper shows.</summary>
    public const float Unbroken = -.4f;

    public SKCanvas Canvas => canvas;

    public float Density => density;

    public float LineWidth { get; set; } = 5;

    /// <summary>How much the hairs of the brush show in a fill.</summary>
    public float Streak { get; set; } = .11f;

    /// <summary>
    /// The basic mark: a grainy fill, shaded towards (dx, dy), then a pencil contour in the deeper tone of the same colour.
    /// </summary>
    public void Fill(SKPath path, SKColor colour, float depth = 1, float line = 1, float dx = .55f, float dy = .85f)
    {
        using var paint = Paint(colour, path.Bounds, depth, dx, dy);
        canvas.DrawPath(path, paint);
        if (line > 0)
            Line(path, Contour(colour), LineWidth * line);
    }

    public void Flat(SKPath path, SKColor colour)
    {
        using var paint = new SKPaint { Color = colour, IsAntialias = true };
        canvas.DrawPath(path, paint);
    }

    public void Line(SKPath path, SKColor colour, float width, float alpha = 1, float hole = .02f)
    {
        using var paint = new SKPaint { Color = Faded(colour, alpha), IsAntialias = true };
        using var pencil = hole > -.28f ? PencilShader(hole) : null;
        paint.Shader = pencil;
        Stroke(path, paint, width, SKStrokeCap.Round);
    }

    /// <summary>A painted band with its own contour: straps, belts, hems.</summary>
    public void Band(SKPath path, SKColor colour, float width, float line = 1, float depth = .6f, SKStrokeCap cap = SKStrokeCap.Butt)
    {
        if (line > 0)
        {
            using var contour = new SKPaint { Color = Contour(colour), IsAntialias = true };
            Stroke(path, contour, width + LineWidth * line * 1.3f, cap);
        }
        using var paint = Paint(colour, path.Bounds, depth, margin: width);
        Stroke(path, paint, width, cap);
    }

    public void Glow(float x, float y, float radius, SKColor colour, float alpha = 1, SKBlendMode mode = SKBlendMode.Screen)
    {
        SKColor[] rings = [Faded(colour, alpha), Faded(colour, alpha * .41f), Faded(colour, alpha * .11f), colour.WithAlpha(0)];
        using var shader = SKShader.CreateRadialGradient(new(x, y), radius, rings, [0, .25f, .6f, 1], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { BlendMode = mode, Shader = shader };
        canvas.DrawCircle(x, y, radius, paint);
    }

    /// <summary>Where a point under the brush lies on the sheet, in screen units.</summary>
    public SKPoint OnSheet(float x, float y)
    {
        var pixel = canvas.TotalMatrix.MapPoint(x, y);
        return new(pixel.X / density, pixel.Y / density);
    }

    /// <summary>What has been painted so far at a point of the sheet.</summary>
    public SKColor ColourAt(SKPoint point) =>
        sheet.GetPixel(Math.Clamp((int)(point.X * density), 0, sheet.Width - 1), Math.Clamp((int)(point.Y * density), 0, sheet.Height - 1));

    /// <summary>Moves, turns and scales the brush until the scope ends.</summary>
    public SKAutoCanvasRestore At(float x, float y, float degrees = 0, float scale = 1, bool mirror = false)
    {
        var scope = new SKAutoCanvasRestore(canvas);
        canvas.Translate(x, y);
        canvas.RotateDegrees(degrees);
        canvas.Scale(mirror ? -scale : scale, scale);
        return scope;
    }

    /// <summary>Keeps the brush inside a shape until the scope ends.</summary>
    public SKAutoCanvasRestore Within(SKPath shape)
    {
        var scope = new SKAutoCanvasRestore(canvas);
        canvas.ClipPath(shape, SKClipOperation.Intersect, antialias: true);
        return scope;
    }

    void Stroke(SKPath path, SKPaint paint, float width, SKStrokeCap cap)
    {
        (paint.IsStroke, paint.StrokeWidth, paint.StrokeCap, paint.StrokeJoin) = (true, width, cap, SKStrokeJoin.Round);
        canvas.DrawPath(path, paint);
    }

    SKShader PencilShader(float hole)
    {
        float size = density / Grain.SamplesPerUnit;
        var onScreen = canvas.TotalMatrix.Invert().PreConcat(SKMatrix.CreateScale(size, size));
        return Grain.Pencil(hole).ToShader(SKShaderTileMode.Repeat, SKShaderTileMode.Repeat, onScreen);
    }
}
