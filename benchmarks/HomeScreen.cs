/*
 * Builds one picture twice, as a tree of engine nodes and as a prepared action of plain Skia
 * calls, and times them against each other. CornerOf, LabelOf and the picture fields serve both,
 * so a change of layout in one must be matched in the other. Run measures three states in order:
 * everything repainted, nothing changed, and a figure and lights moving. Only the first is held to
 * the ratio, but all three must report zero bytes a frame.
 */
using System.Numerics;
using Korvane.Engine;
using SkiaSharp;

namespace Korvane.Benchmarks;

/// <summary>
/// A screen as full as the home screen (300 images, 150 texts, two clipped lists, one blur), drawn without a GPU. Painting all of it
/// through the engine may take 1.25 times as long as drawing the same straight with Skia, and no steady frame may allocate.
/// </summary>
sealed class HomeScreen
{
    const int Cells = 150, CellsInList = 25, Columns = 10, Rounds = 1000;
    const float MostRatio = 1.25f, LetterSize = 15;

    static readonly SKRect Whole = SKRect.Create(Display.Width, Display.Height), Glass = SKRect.Create(20, 660, 400, 70);
    static readonly SKRect[] Lists = [SKRect.Create(1040, 20, 130, 600), SKRect.Create(1180, 20, 130, 600)];

    readonly SKImage background = Picture(1334, 750, SKColors.SlateBlue, SKAlphaType.Opaque), glass = Picture(400, 70, SKColors.Teal);
    readonly SKImage card = Picture(96, 56, SKColors.Wheat), icon = Picture(32, 32, SKColors.Tomato);
    readonly Node root = new("Home");
    readonly List<Node> moving = [];
    readonly Image backdrop;

    HomeScreen()
    {
        // All cells share these two sprites, as the direct drawing shares its two images.
        var (cardSprite, iconSprite) = (new Sprite(card), new Sprite(icon));
        backdrop = Place(root, Whole).Add(new Image { Sprite = new Sprite(background) });
        var lists = Array.ConvertAll(Lists, area => Place(root, area).Add<RectMask>().Node);
        for (var i = 0; i < Cells; i++)
        {
            // Cells 0 to 24 go into the first list, 25 to 49 into the second, and the other
            // hundred straight onto the root. A list's cells are placed relative to that list.
            var cell = Place(i < 2 * CellsInList ? lists[i / CellsInList] : root, SKRect.Create(CornerOf(i), card.Info.Size));
            cell.Add(new Image { Sprite = cardSprite });
            Place(cell, SKRect.Create(32, 2, 32, 32)).Add(new Icon { Picture = iconSprite });
            Place(cell, SKRect.Create(8, 34, 84, 20)).Add(new Text { Value = LabelOf(i), Size = LetterSize });
        }
        // Added last, to match the direct drawing, where the blurred glass also comes after all
        // the cells.
        Place(root, Glass).Add(new Image { Sprite = new Sprite(glass), Material = new(Effects.Blur) });
    }

    public static bool Run()
    {
        MainLoop.Start();
        var screen = new HomeScreen();
        var straight = screen.StraightDrawing();
        // Repainting the backdrop, which fills the screen, is what makes each frame paint all of
        // it.
        var whole = Frames(screen.backdrop.Repaint, straight);
        var idle = Frames(() => { }, straight);
        // This must wait until the first two measurements are done: the direct drawing has no
        // figure or lights, and the first ratio holds only while both show the same.
        screen.AddFigureAndLights();
        var alive = Frames(screen.Animate, straight);

        var bytes = whole.Bytes + idle.Bytes + alive.Bytes;
        Console.WriteLine($"Home screen against plain Skia: all of it {whole.Ratio:0.00} times (at most {MostRatio}), at rest "
            + $"{idle.Ratio:0.000}, with a figure and lights moving {alive.Ratio:0.00}; {bytes} bytes a frame (at most 0).");
        return whole.Ratio <= MostRatio && bytes == 0;
    }

    static (double Ratio, long Bytes) Frames(Action change, Action reference)
    {
        var (ours, straight) = Stopwatches.Best(Rounds, Frame, reference);
        // Bytes are counted in a second loop after the timing, so what the first frames allocate
        // once is already behind.
        var before = GC.GetAllocatedBytesForCurrentThread();
        for (var i = 0; i < Rounds; i++)
            Frame();
        // The division is whole: 999 bytes over the 1,000 rounds give 0, 1,000 give 1.
        return (ours / straight, (GC.GetAllocatedBytesForCurrentThread() - before) / Rounds);

        void Frame()
        {
            change();
            MainLoop.Step(Headless.FrameSeconds);
            Renderer.Render();
        }
    }

    void AddFigureAndLights()
    {
        // Two pixels to a unit make the 400 pixel picture fit its 200 unit square.
        var limb = new Sprite(Picture(400, 400, SKColors.Gold)) { PixelsPerUnit = 2 };
        var light = new Sprite(Picture(24, 24, SKColors.Ivory));
        // Two columns of four overlapping limbs: number 5 lands at x 320, y 330.
        for (var i = 0; i < 8; i++)
            moving.Add(Place(root, SKRect.Create(200 + i % 2 * 120, 90 + i / 2 * 120, 200, 200)).Add(new Image { Sprite = limb }).Node);
        // The remainder scatters the heights between 40 and 639: light 4 gets 692 % 600 + 40 =
        // 132.
        for (var i = 0; i < 12; i++)
            moving.Add(Place(root, SKRect.Create(560 + i * 61, 40 + i * 173 % 600, 24, 24)).Add(new Image { Sprite = light }).Node);
    }

    void Animate()
    {
        for (var i = 0; i < moving.Count; i++)
        {
            // The index shifts the phase, so the parts do not move in step. Rotation stays within
            // 3 either way and the offset within 4.
            var sway = MathF.Sin((float)Time.Unscaled * 2 + i);
            (moving[i].Rect.Rotation, moving[i].Rect.Offset) = (sway * 3, new Vector2(0, sway * 4));
        }
    }

    /// <summary>The same picture by hand, with everything prepared that can be.</summary>
    Action StraightDrawing()
    {
        // Surface, font, labels and paints are made once and kept alive by the returned action, so
        // that only drawing is timed.
        var surface = SKSurface.Create(background.Info);
        var font = new SKFont(Typeface.Of(Face.Body).Skia, LetterSize) { Subpixel = true, Hinting = SKFontHinting.None };
        var labels = Enumerable.Range(0, Cells).Select(i => SKTextBlob.Create(LabelOf(i), font)).ToArray();
        var ink = new SKPaint { IsAntialias = true, Color = Pigment.Ink };
        var blurred = new SKPaint { ImageFilter = SKImageFilter.CreateBlur(4, 4) };
        return () =>
        {
            var canvas = surface.Canvas;
            canvas.DrawImage(background, 0, 0, SKSamplingOptions.Default);
            foreach (var (index, list) in Lists.Index())
            {
                canvas.Save();
                canvas.ClipRect(list);
                // Moves the origin to the list's corner, since its cells are placed relative to
                // it. Restore undoes both this and the clip before the next list.
                canvas.Translate(list.Location);
                DrawCells(canvas, index * CellsInList, (index + 1) * CellsInList);
                canvas.Restore();
            }
            DrawCells(canvas, 2 * CellsInList, Cells);
            canvas.DrawImage(glass, Glass.Left, Glass.Top, SKSamplingOptions.Default, blurred);
        };

        void DrawCells(SKCanvas canvas, int from, int to)
        {
            for (var i = from; i < to; i++)
            {
                var corner = CornerOf(i);
                canvas.DrawImage(card, corner.X, corner.Y, SKSamplingOptions.Default);
                canvas.DrawImage(icon, corner.X + 32, corner.Y + 2, SKSamplingOptions.Default);
                // DrawText takes the baseline, not the top: 49 is the label's top of 34 plus the
                // letter size of 15.
                canvas.DrawText(labels[i], corner.X + 8, corner.Y + 49, ink);
            }
        }
    }

    /// <summary>
    /// In a list, cell 27 is third, at y 100; the first starts at -20 and those far down lie
    /// outside, so the clip has work to do. On the root, cell 67 stands in column 7 of row 1, at
    /// 720, 82. Column and row agree only because the 50 list cells are a multiple of Columns.
    /// </summary>
    static SKPoint CornerOf(int cell) => cell < 2 * CellsInList
        ? new(10, cell % CellsInList * 60 - 20)
        : new(20 + cell % Columns * 100, 20 + (cell - 2 * CellsInList) / Columns * 62);

    static string LabelOf(int cell) => cell % 2 == 0 ? $"Parcel {cell}" : $"小包 {cell}";

    static Node Place(Node parent, SKRect area) =>
        new("Part", parent) { Rect = { Left = area.Left, Top = area.Top, Width = area.Width, Height = area.Height } };

    /// <summary>
    /// An opaque picture has no transparency for rounded corners, so its radius is 0. Others get a
    /// quarter of the shorter side: 14 for the 96 by 56 card.
    /// </summary>
    static SKImage Picture(int width, int height, SKColor color, SKAlphaType alpha = SKAlphaType.Premul)
    {
        using var surface = SKSurface.Create(new SKImageInfo(width, height, SKImageInfo.PlatformColorType, alpha));
        using var paint = new SKPaint { IsAntialias = true, Color = color };
        var radius = alpha == SKAlphaType.Opaque ? 0 : Math.Min(width, height) / 4f;
        surface.Canvas.DrawRoundRect(SKRect.Create(width, height), radius, radius, paint);
        return surface.Snapshot();
    }
}
