/*
 * Turns a text into quads: each visible glyph or sprite is painted into its own cell of one
 * texture, and a quad shows that cell at the glyph's place. Cells are all as large as the largest
 * letter needs, so a cell's place follows from its index. The paragraph is broken as it was last
 * shaped, so Shaped must have run before.
 */
using SkiaSharp;

namespace Korvane.Engine;

public partial class Text
{
    const float SheetWidth = 1024;

    /// <summary>One quad a glyph. The letters lie apart on a sheet, in white, and get their colour from their vertices.</summary>
    internal override void BuildQuads(Mesh target, SKRect area, SKRect extent)
    {
        // PlaceGlyphs refills one shared list; SelectMany reads a line to its end before it asks
        // for the next.
        var shown = Broken(paragraph, area.Width).Lines.ToArray()
            .SelectMany((line, row) => PlaceGlyphs(line, row, area.Size))
            .Where(placed => !placed.Glyph.IsBlank)
            .ToList();
        if (shown.Count == 0)
            return;
        var letters = shown.Max(placed => placed.Style.Size);
        var cell = SKRect.Inflate(InkOf(default, letters * Paragraph.SpriteShare, letters), EdgeReach + 1, EdgeReach + 1);
        var columns = Math.Clamp((int)(SheetWidth / cell.Width), 1, shown.Count);
        // Rows are rounded up: 10 glyphs in 4 columns make 3.
        var sheet = new SKSize(columns * cell.Width, (shown.Count + columns - 1) / columns * cell.Height);
        SKRect CellAt(int index) => SKRect.Create(index % columns * cell.Width, index / columns * cell.Height, cell.Width, cell.Height);

        target.PaintTexture(SKRect.Create(sheet), sheet, brush =>
        {
            for (var i = 0; i < shown.Count; i++)
                DrawAlone(brush, shown[i] with { Pen = CellAt(i).Location - cell.Location });
        });
        for (var i = 0; i < shown.Count; i++)
        {
            // The cell was measured around a pen at the origin. Its offset, taken off for
            // painting, is added again here.
            var place = SKRect.Create(shown[i].Pen + cell.Location, cell.Size);
            target.AddQuad(place, CellAt(i), sheet, shown[i].IsSprite ? Faded(SKColors.White) : ColorOf(shown[i].Color));
        }
    }

    void DrawAlone(Brush brush, PlacedGlyph placed)
    {
        if (placed.IsSprite)
        {
            if (placed.Style.Sprite is { } sprite)
                brush.DrawSprite(sprite, SpriteArea(sprite, placed), SKColors.White);
            return;
        }
        Builder.AddPositionedRun([placed.Glyph.Id], placed.Font, [placed.Pen]);
        using var blob = Builder.Build()!;
        if (Edge.Alpha > 0)
            brush.Canvas.DrawText(blob, 0, 0, Widened(brush, Edge));
        brush.Canvas.DrawText(blob, 0, 0, brush.Fill(SKColors.White));
    }
}
