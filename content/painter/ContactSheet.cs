/*
 * Paints the given recipes and lays them out in a grid on one PNG, 1600 wide. Save paints
 * everything before it opens the sheet, because the row height depends on the tallest picture.
 * Pictures and captions are matched by index alone, so the order of the recipes must survive the
 * painting.
 */
namespace Korvane.Painter;

/// <summary>Many pictures side by side, to look at.</summary>
static class ContactSheet
{
    const int Width = 1600,
        Caption = 18;

    public static void Save(Recipe[] recipes, string file, int? cellWidth)
    {
        // Paint runs on several threads at once; AsOrdered keeps painting i beside recipe i for
        // the captions.
        Painting[] paintings = [.. recipes.AsParallel().AsOrdered().Select(recipe => recipe.Paint())];
        // A wanted width of 300 gives 1600 / 300 = 5 columns, which then come out 320 wide; one
        // above 1600 would give 0 and is raised to 1. Without it, 10 recipes make 4 columns.
        int columns = cellWidth is { } wanted ? Math.Max(1, Width / wanted) : (int)Math.Ceiling(Math.Sqrt(recipes.Length));
        float width = Width / (float)columns;
        // Rows are never taller than a square, so upright pictures are shrunk to fit. Max throws
        // on an empty list, so callers must pass at least one recipe.
        float height = width * MathF.Min(1, paintings.Max(painting => painting.Pixels.Height / (float)painting.Pixels.Width));
        using var sheet = Sheet.Plain(
            Width, (height + Caption) * ((recipes.Length + columns - 1) / columns), 1,
            brush =>
            {
                brush.Canvas.Clear(Hex("#E3CDB4"));
                foreach (var (index, painting) in paintings.Index())
                {
                    var cell = SKRect.Create(index % columns * width, index / columns * (height + Caption), width, height);
                    using var image = SKImage.FromBitmap(painting.Pixels);
                    brush.Canvas.DrawImage(
                        image,
                        SKRect.Inflate(cell, -2, -2).AspectFit(image.Info.Size),
                        new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
                    brush.Write(
                        Path.GetFileName(recipes[index].Path),
                        cell.MidX,
                        cell.Bottom + 12,
                        13, Plum, SKColors.Empty,
                        width - 4,
                        strong: true);
                }
            });
        using var png = sheet.Encode(SKEncodedImageFormat.Png, 100);
        File.WriteAllBytes(file, png.ToArray());
    }
}
