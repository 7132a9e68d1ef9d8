namespace Korvane.Engine;

/// <summary>What the player sees, unlike <see cref="HitTest"/>, which knows what they can touch.</summary>
public static class Sight
{
    /// <summary>All that is drawn in front of the last veil, back first, each with its box on the canvas.</summary>
    public static List<(Graphic Graphic, Bounds Box)> Clear()
    {
        var list = Renderer.CurrentList();
        List<(Graphic, Bounds)> seen = [];
        foreach (ref readonly var item in list.Items)
        {
            var bounds = item.Bounds;
            if (item.Graphic is Veil)
                seen.Clear();
            else if (bounds is { Width: > 0, Height: > 0 })
                seen.Add((item.Graphic, new(ToCanvas(bounds.Left, bounds.Bottom), ToCanvas(bounds.Right, bounds.Top))));
        }
        return seen;

        Vector2 ToCanvas(float x, float y) => Display.PageToCanvas(new Vector2(x, y) / list.PixelsPerUnit);
    }
}
