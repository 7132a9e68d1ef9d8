/*
 * Finds the graphics under a canvas point by testing it against the items of the renderer's
 * current list.
 */
namespace Korvane.Engine;

public readonly record struct Hit(Graphic Graphic, SortingLayer Layer, int Order)
{
    public Node Node => Graphic.Node;
}

public static class HitTest
{
    /// <summary>Fills <paramref name="hits"/> with all that takes input under a canvas point, front first.</summary>
    public static void All(Vector2 point, List<Hit> hits)
    {
        hits.Clear();
        var list = Renderer.CurrentList();
        // Items are measured in pixels from the upper left corner, with y down.
        var pixel = Display.CanvasToPage(point) * list.PixelsPerUnit;
        var items = list.Items;
        // The list runs from back to front, so reading it from the end puts the front first.
        for (var i = items.Length - 1; i >= 0; i--)
        {
            ref readonly var item = ref items[i];
            if (item.CatchesTouches && item.Graphic.TakesInput && list.Covers(item, pixel))
                hits.Add(new Hit(item.Graphic, item.Layer, item.Order));
        }
    }
}
