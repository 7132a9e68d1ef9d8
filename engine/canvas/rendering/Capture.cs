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
        var smallSize = new SKSizeI((int)(picture.Width / reduction), (int)(picture.Height / reduction));
        using var small = Surfaces.Redraw(picture, smallSize, isOpaque: true);

        using var filter = SKImageFilter.CreateBlur(pixels / reduction, pixels / reduction, SKShaderTileMode.Clamp);
        using var paint = new SKPaint { ImageFilter = filter };
        using var blurred = Surfaces.Redraw(small, smallSize, isOpaque: true, paint);
        return ScreenPictures.Paint(picture.Info.Size, canvas => canvas.DrawImage(blurred, picture.Info.Rect, Brush.Smooth));
    }

    protected override void OnDestroyed() => Texture?.Dispose();
}
