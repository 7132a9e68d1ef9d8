namespace Korvane.Painter;

/// <summary>One picture of a moving figure. Places are screen units from the feet, y down.</summary>
/// <param name="Bone">What it moves with: the name of a <see cref="Piece"/>.</param>
/// <param name="Face">The face that it turns the head into, or null if it is always there.</param>
/// <param name="Source">Its pixels in the figure's sheet.</param>
public sealed record Cutout(string Bone, string? Face, SKPoint Joint, float Freedom, SKRect Place, SKRectI Source);

/// <summary>The cutouts of a moving figure from back to front, and the middle of its face.</summary>
public sealed record Rig(Cutout[] Cutouts, SKPoint Head);

/// <summary>Cuts the large portrait into the pieces of a moving figure.</summary>
static class Rigs
{
    const int SheetWidth = 1200,
        Gap = 4;

    static readonly (string Name, Mood Mood)[] Faces =
    [
        ("blink", Mood.Blink), ("smile", Mood.Happy), ("sad", Mood.Sad), ("shocked", Mood.Shocked),
    ];

    public static Painting Paint(Actor actor, float density)
    {
        List<(Piece Piece, string? Face, SKBitmap Sheet)> layers =
        [
            (Piece.Shadow, null, Portraits.Large(density, brush => brush.Ground(0, -6, 250, 30, .62f))),
        ];
        foreach (var piece in actor.Pieces)
        {
            var plain = Portraits.Large(density, brush => actor.Draw(brush, piece, Mood.Normal));
            layers.Add((piece, null, plain));
            foreach (var (name, mood) in piece == Piece.Head ? Faces : [])
            {
                using var moved = Portraits.Large(density, brush => actor.Draw(brush, piece, mood));
                layers.Add((piece, name, Patch.Between(plain, moved)));
            }
        }

        var painted = layers
            .Select(layer => (layer.Piece, layer.Face, layer.Sheet, Area: Pixels.PaintedArea(layer.Sheet)))
            .Where(layer => !layer.Area.IsEmpty)
            .ToList();
        var sources = Shelve([.. painted.Select(layer => layer.Area.Size)]);
        var sheet = Sheet.Plain(
            sources.Max(source => source.Right) + Gap,
            sources.Max(source => source.Bottom) + Gap,
            1,
            brush =>
            {
                foreach (var (layer, source) in painted.Zip(sources))
                    brush.Lay(layer.Sheet, source, layer.Area);
            });
        layers.ForEach(layer => layer.Sheet.Dispose());

        var fromPixels = SKMatrix.CreateScaleTranslation(1 / density, 1 / density, -Portraits.Feet.X, -Portraits.Feet.Y);
        var fromFigure = SKMatrix.CreateScale(Portraits.Scale, Portraits.Scale);
        Cutout[] cutouts =
        [
            .. painted.Zip(
                sources,
                (layer, source) =>
                    new Cutout(
                        layer.Piece.ToString(),
                        layer.Face,
                        fromFigure.MapPoint(actor.JointOf(layer.Piece)),
                        actor.FreedomOf(layer.Piece),
                        fromPixels.MapRect(layer.Area),
                        source)),
        ];
        return new(sheet, density, new Rig(cutouts, Portraits.FaceIn(actor) - Portraits.Feet));
    }

    // Rows of pieces, the tallest first.
    static SKRectI[] Shelve(SKSizeI[] sizes)
    {
        var places = new SKRectI[sizes.Length];
        int x = Gap,
            y = Gap,
            bottom = 0;
        foreach (var (index, size) in sizes.Index().OrderByDescending(piece => piece.Item.Height))
        {
            if (x > Gap && x + size.Width > SheetWidth)
                (x, y) = (Gap, bottom + Gap);
            places[index] = SKRectI.Create(x, y, size.Width, size.Height);
            (x, bottom) = (x + size.Width + Gap, Math.Max(bottom, y + size.Height));
        }
        return places;
    }
}
