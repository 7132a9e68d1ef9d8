using SkiaSharp;

namespace Korvane.Engine;

/// <summary>The finished picture of one frame, blurred, as the background of a popup. Destroying its object frees the picture.</summary>
public sealed class Capture : RawImage
{
    static readonly List<(Capture Capture, float Blur, Action? Done)> Waiting = [];

    static Capture() => MainLoop.Resetting += Waiting.Clear;

    /// <summary>
    /// Takes this frame's finished picture and shows it as the first child of <paramref name="parent"/>. The callback comes in any
    /// case, also if the object is gone by then.
    /// </summary>
    public static Capture Blurred(Node parent, Action? done = null, float blur = 5)
    {
        var node = new Node(nameof(Capture), parent);
        node.SetAsFirstSibling();
        node.Rect.IgnoreLayout = true;
        var capture = node.Add<Capture>();
        Waiting.Add((capture, blur, done));
        return capture;
    }

    internal static void TakeAll()
    {
        if (Waiting.Count == 0)
            return;
        var due = Waiting.ToArray();
        Waiting.Clear();
        foreach (var (capture, blur, _) in due.Where(one => !one.Capture.IsDestroyed))
        {
            var picture = Renderer.Snapshot();
            capture.Texture = blur > 0 ? Blur(picture, blur) : picture;
            if (blur > 0)
                picture.Dispose();
        }
        foreach (var (capture, _, done) in due)
            Guard.Run(done, capture);
    }

    /// <param name="blur">The deviation in units.</param>
    internal static SKImage Blur(SKImage picture, float blur)
    {
        // The blur works on a small copy; what it would lose there, it takes away anyhow.
        var pixels = Math.Max(blur, 0) * Display.PixelsPerUnit;
        var reduction = Math.Clamp(pixels / 2, 1, 4);
        var deviation = pixels / reduction;

        // Skia blurs several times as fast if nothing is to lie beyond the picture. So its edges are drawn out first, as far as that shows.
        var margin = (int)MathF.Ceiling(deviation * 3);
        var middle = SKRectI.Create(margin, margin, (int)(picture.Width / reduction), (int)(picture.Height / reduction));
        using var small = DrawnOut(picture, middle);

        using var filter = SKImageFilter.CreateBlur(deviation, deviation, SKShaderTileMode.Decal);
        using var paint = new SKPaint { ImageFilter = filter };
        using var blurred = Surfaces.Redraw(small, small.Info.Size, isOpaque: true, paint);
        return ScreenPictures.Paint(picture.Info.Size, canvas => canvas.DrawImage(blurred, middle, picture.Info.Rect, Brush.Smooth));
    }

    protected override void OnDestroyed() => Texture?.Dispose();

    /// <param name="middle">Where the picture itself goes. The same margin lies all around it.</param>
    static SKImage DrawnOut(SKImage picture, SKRectI middle)
    {
        var placement = SKMatrix.CreateScaleTranslation(
            (float)middle.Width / picture.Width, (float)middle.Height / picture.Height, middle.Left, middle.Top);
        using var shader = picture.ToShader(SKShaderTileMode.Clamp, SKShaderTileMode.Clamp, Brush.Smooth, placement);
        using var paint = new SKPaint { Shader = shader };
        using var surface = Surfaces.InMemory(SKRectI.Inflate(middle, middle.Left, middle.Top).Size, isOpaque: true);
        surface.Canvas.DrawPaint(paint);
        return surface.Snapshot();
    }
}
