/*
 * Paints one help page on a sheet of 800 × 450. Page sets the brush's line width and streak, fills
 * the ground, then hands the same brush to Guide for the framed scene on the left and to Row for
 * each step. Both rely on those settings.
 */
namespace Korvane.Painter;

/// <summary>The pages of help: a guide in a window on the left, three steps on the right.</summary>
static class TipPages
{
    const float Footing = 404;

    public static readonly SKSize Size = new(800, 450);

    static readonly SKColor Paper = Hex("#FFF3DA");
    static readonly SKRect Window = SKRect.Create(16, 16, 250, 418);

    public static void Page(Gouache brush, Tip tip, string language)
    {
        (brush.LineWidth, brush.Streak) = (2.4f, .03f);
        brush.Fill(Shape.Box(2, 2, Size.Width - 4, Size.Height - 4, 18), Hex("#FBE4BC"), .4f);
        Guide(brush, tip);
        // Centres fall at 84, 225 and 366; a fourth card would run down to 573, past the sheet's
        // 450.
        foreach (var (index, step) in tip.Steps.Index())
            Row(brush, step, language, 84 + index * 141);
    }

    static void Guide(Gouache brush, Tip tip)
    {
        var frame = Shape.Box(Window.Left, Window.Top, Window.Width, Window.Height, 14);
        var place = Places.All[tip.Place];
        // The larger scale wins, so the place is at least as tall as the window and its footing
        // lands at 404 or lower, never above the guide's feet.
        float scale = MathF.Max(Window.Height / Places.Height, (Footing - Window.Top) / place.Footing),
            width = Places.Width * scale;
        using (brush.Within(frame))
        {
            place.Lay(brush, SKRect.Create(Window.MidX - width / 2, Window.Top, width, Places.Height * scale));
            brush.Glow(Window.MidX, 250, 200, Lamplight, .4f);
            Portraits.Stand(brush, World.Who(tip.Guide), Window.MidX, Footing, .33f);
        }
        brush.Band(frame, Gold, 3, .5f);
    }

    static void Row(Gouache brush, Tip.Step step, string language, float y)
    {
        brush.Fill(Shape.Box(280, y - 66, 504, 132, 14), Paper, .25f, .6f);
        Icons.Draw(brush, step.Icon, 340, y, 92);
        foreach (var (index, line) in step.Text.In(language).Split('\n').Index())
            brush.Write(line, 400, y - 8 + index * 34, 22, Hex("#3B2145"), Paper, 372, align: SKTextAlign.Left);
    }
}
