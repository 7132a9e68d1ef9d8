namespace Korvane.Painter;

/// <param name="Footing">Where somebody in front would stand.</param>
sealed record Place(Action<Gouache, Scenery> Compose, Air Air, int Seed, bool ShowsIcons = false, float Footing = 690)
{
    public string[] Sources => ShowsIcons ? ["places", "icons"] : ["places"];

    public SKBitmap Paint(float density) => Paint(density, out _);

    public SKBitmap Paint(float density, out Life[] life)
    {
        Life[] found = [];
        var sheet = Sheet.ByHand(
            Places.Width, Places.Height, density, Hand.Place,
            brush =>
            {
                brush.LineWidth = 2.6f;
                brush.Canvas.Clear(Air.Haze);
                var scenery = new Scenery(brush, Air, Seed);
                Compose(brush, scenery);
                found = [.. scenery.Life];
            });
        life = found;
        return sheet;
    }
}
