namespace Korvane.Painter;

/// <summary>The pieces that Korvane is built of: sky, crooked houses, water with lantern light, boats, quay and stage.</summary>
sealed partial class Scenery(Gouache brush, Air air, int seed)
{
    static readonly string[] Walls = ["#D98B6A", "#E7BC74", "#5E9A98", "#E9D3AE", "#B9616A", "#7E86B4", "#93AE86"];
    static readonly string[] Roofs = ["#A34B47", "#5B4A80", "#3F6A86", "#8A4F3C", "#C0673F"];

    readonly Random random = new(seed);
    readonly List<Life> life = [];
    readonly List<(SKPoint Point, SKColor Water)> glints = [];

    const int Width = Places.Width,
        Height = Places.Height;

    /// <summary>
    /// A few spots of each kind that may move in the picture as it is now; water that has been painted over does not glint.
    /// </summary>
    public IEnumerable<Life> Life =>
        glints
            .Where(glint => Math.Abs(brush.ColourAt(glint.Point).Red - glint.Water.Red) < 4)
            .Select(glint => new Life(LifeKind.Glint, glint.Point.X, glint.Point.Y, 16, Hex("#FFF0C0")))
            .Concat(life.Where(spot => spot.X is > 0 and < Width && !(air.IsDay && spot.Kind == LifeKind.Lamp)))
            .GroupBy(spot => spot.Kind)
            .SelectMany(kind => kind.OrderBy(spot => (int)spot.X * 37 % 101).Take(kind.Key == LifeKind.Lamp ? 9 : 3));

    SKColor Far(SKColor colour, float far) => Mix(colour, air.Haze, far);

    float Between(float low, float high) => low + random.NextSingle() * (high - low);

    void Enliven(LifeKind kind, float x, float y, float size, SKColor colour)
    {
        var point = brush.OnSheet(x, y);
        life.Add(new(kind, point.X, point.Y, size, colour));
    }

    void Glint(float x, float y) => glints.Add((brush.OnSheet(x, y), brush.ColourAt(brush.OnSheet(x, y))));
}
