/*
 * Draws the parts of a chart: sea, land, dotted roads, trees and a compass. The methods do not
 * call one another, so the caller sets the layers, with ChartSea first because it paints a wall of
 * colour over the full canvas. Sea and coast take their irregularities from Scenery's random
 * source.
 */
namespace Korvane.Painter;

sealed partial class Scenery
{
    public void ChartSea(string colour)
    {
        Wall(colour, 0, 0, Width, Height);
        for (int i = 0; i < 150; i++)
        {
            float x = random.Next(Width),
                y = random.Next(Height),
                length = 10 + random.Next(22);
            brush.Line(
                Shape.Open((x, y), (x + length * .5f, y - 4), (x + length, y), (x + length * 1.5f, y + 3), (x + length * 2, y)),
                i % 2 == 0 ? Light(Hex(colour)) : Shade(Hex(colour)), 2.2f, .6f);
            if (i % 10 == 0)
                Glint(x, y + 14);
        }
    }

    /// <summary>A coast with its shallows and a low cliff.</summary>
    public void ChartLand(params Knot[] coast)
    {
        using var smooth = new SKPathMeasure(Shape.Closed(coast));
        // Samples the smooth coast about once every 44 units and shifts each sample by up to 12
        // across and 10 down. A coast 880 long gives 20 points.
        int coves = (int)(smooth.Length / 44);
        var outline = Shape.Closed(
        [
            .. Enumerable.Range(0, coves)
                .Select(i => smooth.GetPosition(smooth.Length * i / coves))
                .Select(point => new Knot(point.X + Between(-12, 12), point.Y + Between(-10, 10))),
        ]);
        // Both lines are centred on the outline, so 35 and 17 units reach out to sea as shallows.
        // The land is filled last and covers their inner halves, while the copy moved down by 10
        // shows below it as the cliff.
        brush.Line(outline, Hex("#8FC0C4"), 70, .25f, Gouache.Unbroken);
        brush.Line(outline, Hex("#B4DAD4"), 34, .45f);
        using (brush.At(0, 10))
            brush.Fill(outline, Hex("#9A7468"), .6f);
        brush.Fill(outline, Hex("#DCC498"), .55f);
    }

    public void ChartRoad(SKColor colour, params Knot[] knots)
    {
        using var road = new SKPathMeasure(Shape.Open(knots));
        // Dots follow the length of the curve, not its knots: a road of 100 gets six, at 0 to 90.
        for (float along = 0; along < road.Length; along += 18)
            brush.Dot(road.GetPosition(along).X, road.GetPosition(along).Y, 3.6f, colour);
    }

    public void ChartTrees(params Knot[] places)
    {
        foreach (var (x, y, _) in places)
        {
            brush.Rod(Leather, 4, (x, y), (x, y - 16));
            brush.Puffs(Hex("#6A9870"), (x - 9, y - 20, 11), (x + 9, y - 20, 11), (x, y - 32, 12));
        }
    }

    public void Compass(float x, float y, float radius)
    {
        using var middle = brush.At(x, y);
        brush.Band(Shape.Circle(0, 0, radius * .72f), Cream, 5, .6f);
        // Turned by 45 degrees, the smaller star shows its points between those of the larger one
        // painted over it.
        using (brush.At(0, 0, 45))
            brush.Fill(Shape.Star(radius * .7f, 4, .26f), Red, .6f, .7f);
        brush.Fill(Shape.Star(radius, 4, .22f), Cream, .9f, .7f);
        brush.Disc(0, 0, radius * .1f, Gold);
    }
}
