namespace Korvane.Painter;

/// <param name="Footing">Where somebody in front would stand.</param>
sealed record Place(Action<Gouache, Scenery> Compose, Air Air, int Seed, bool ShowsIcons = false, float Footing = 690)
{
    public string[] Sources => ShowsIcons ? ["places", "icons"] : ["places"];

    /// <summary>How far the edges of a painted shape may wander.</summary>
    const float Margin = 6;

    public SKBitmap Paint(float density) => Paint(density, out _);

    public SKBitmap Paint(float density, out Life[] life) => Paint(density, SKRect.Create(Places.Width, Places.Height), out life);

    /// <summary>Lays it down in a rectangle. Nothing is painted of what cannot be seen there.</summary>
    public void Lay(Gouache brush, SKRect rectangle)
    {
        float scale = rectangle.Width / Places.Width;
        var seen = SKMatrix.CreateScaleTranslation(1 / scale, 1 / scale, -rectangle.Left / scale, -rectangle.Top / scale)
            .MapRect(brush.Canvas.LocalClipBounds);
        using var sheet = Paint(brush.Density * scale, SKRect.Inflate(seen, Margin, Margin), out _);
        brush.Lay(sheet, rectangle);
    }

    SKBitmap Paint(float density, SKRect seen, out Life[] life)
    {
        Life[] found = [];
        var sheet = Sheet.ByHand(
            Places.Width, Places.Height, density, Hand.Place,
            brush =>
            {
                brush.LineWidth = 2.6f;
                brush.Canvas.ClipRect(seen);
                brush.Canvas.Clear(Air.Haze);
                var scenery = new Scenery(brush, Air, Seed);
                Compose(brush, scenery);
                found = [.. scenery.Life];
            });
        life = found;
        return sheet;
    }
}
