using SkiaSharp;

namespace Korvane.Engine;

/// <summary>
/// Keeps the picture of all scenes. The frame loop lays out and lists what is to be seen; pixels are painted only when somebody asks
/// for them, and only where something has changed.
/// </summary>
public static class Renderer
{
    static readonly SKColor Ground = new(0x1E, 0x16, 0x33);
    static readonly DrawList List = new();
    static readonly DamageTracker Changes = new();
    static readonly Painter Painter = new();
    static Frame? frame;
    static bool isListStale = true, isFrameStale = true;
    static int wordsVersion;

    /// <summary>The GPU to draw with; null draws in memory. Take it away before its context is destroyed.</summary>
    public static GRContext? Gpu
    {
        get;
        set
        {
            field = value;
            frame?.Dispose();
            frame = null;
        }
    }

    /// <summary>The regions that the last <see cref="Render"/> painted, in pixels from the upper left corner.</summary>
    public static ReadOnlySpan<SKRectI> Damage => Changes.Regions;

    /// <summary>Makes the paper's grain on another thread, which the first painted frame would otherwise have to wait for.</summary>
    public static void WarmUp() => Task.Run(static () => Grain.Wash(new(1, 1), Ground, 0, Vector2.Zero).Dispose());

    /// <summary>Brings the picture up to date. False if it is the same as before.</summary>
    public static bool Render()
    {
        var list = CurrentList();
        Changes.Clear();
        if (frame?.Size != list.Target.Size)
        {
            frame?.Dispose();
            (frame, isFrameStale) = (new Frame(list.Target.Size, Gpu), true);
            Changes.Add(list.Target);
        }
        if (isFrameStale)
            Changes.Compare(list);
        isFrameStale = false;
        foreach (var region in Damage)
            Painter.Paint(list, list.Items.Length, frame!.Canvas, region, Ground);
        return !Damage.IsEmpty;
    }

    /// <summary>Copies the picture as last rendered, into that place or else to the canvas's corner.</summary>
    public static void Present(SKCanvas canvas, SKRectI? place = null) => frame?.CopyTo(canvas, place ?? SKRectI.Create(frame.Size));

    /// <summary>The pixels that a region of the picture touches when the picture is shown in that place.</summary>
    public static SKRectI PlaceIn(SKRectI place, SKRectI region)
    {
        if (frame is { Size: var size } && size != place.Size)
        {
            var stretch = SKMatrix.CreateScale((float)place.Width / size.Width, (float)place.Height / size.Height);
            region = SKRectI.Ceiling(stretch.MapRect(SKRectI.Inflate(region, 1, 1)), outwards: true);
        }
        region.Offset(place.Location);
        return SKRectI.Intersect(region, place);
    }

    /// <summary>The picture as it is now, in memory. It does not disturb what <see cref="Render"/> reports.</summary>
    public static SKImage Snapshot() => PaintAfresh(CurrentList().Items.Length);

    /// <summary>Paints the whole picture as it is now on any canvas, also one that records.</summary>
    public static void PaintOn(SKCanvas canvas) => Painter.Paint(CurrentList(), List.Items.Length, canvas, List.Target, Ground);

    /// <summary>The picture as it is now, as a PNG file without alpha.</summary>
    public static byte[] ToPng()
    {
        using var image = Snapshot();
        using var pixels = image.PeekPixels();
        using var data = pixels.Encode(new SKPngEncoderOptions(SKPngEncoderFilterFlags.Sub, zLibLevel: 2))!;
        return data.ToArray();
    }

    internal static void NoteChange() => isListStale = true;

    /// <summary>For setters: stores the value, and tells whether it is a new one.</summary>
    internal static bool Change<T>(ref T member, T value)
    {
        if (EqualityComparer<T>.Default.Equals(member, value))
            return false;
        member = value;
        NoteChange();
        return true;
    }

    /// <summary>Lays out what has changed and runs the size hooks.</summary>
    internal static void LayOut()
    {
        CurrentList();
        Rect.RunSizeHooks();
    }

    /// <summary>The frame's step after everything has moved.</summary>
    internal static void FinishFrame()
    {
        LayOut();
        LayerCamera.RenderAll();
        Capture.TakeAll();
    }

    internal static DrawList CurrentList()
    {
        if (!isListStale && wordsVersion == Texts.Version)
            return List;
        (isListStale, isFrameStale, wordsVersion) = (false, true, Texts.Version);
        List.Collect(new SKSizeI(Display.PixelWidth, Display.PixelHeight), Display.PixelsPerUnit, Matrix3x2.Identity, layer: null);
        for (var i = 0; i < List.Items.Length; i++)
        {
            if (List.Items[i].Graphic is Veil { WantsBackdrop: true } veil)
                GiveBackdrop(veil, i);
        }
        return List;
    }

    static void GiveBackdrop(Veil veil, int index)
    {
        var isScreenBehind = false;
        foreach (ref readonly var item in List.Items[..index])
        {
            if (item.Graphic.IsCurtain)
                return;
            isScreenBehind |= item.Bounds == List.Target;
        }
        veil.TakeBackdrop(
            blur =>
            {
                using var behind = PaintAfresh(index);
                return Capture.Blur(behind, blur);
            },
            isScreenBehind);
    }

    static SKImage PaintAfresh(int count) =>
        ScreenPictures.Paint(List.Target.Size, canvas => Painter.Paint(List, count, canvas, List.Target, Ground));
}
