/*
 * Flattens the node trees of the loaded scenes and the survivors into items sorted for painting
 * and touching. Collect clears the lists, then Visit descends from each root, handing an Inherited
 * state down by value, and the Add methods turn graphics and masks into entries with pixel bounds.
 * Masks refer to their outer mask by index and are added after it, so an outer index is always the
 * lower one. Covers and FirstSeenIn read what the last Collect left.
 */
using System.Runtime.InteropServices;
using SkiaSharp;

namespace Korvane.Engine;

/// <summary>The graphics of all scenes, flattened and sorted from back to front: what is painted, and what is touched.</summary>
sealed class DrawList
{
    readonly List<DrawItem> items = [];
    readonly List<MaskItem> masks = [];
    readonly List<(SortingLayer Layer, int Order, int Index)> keys = [];
    string? renderLayer;

    public float PixelsPerUnit { get; private set; }
    public SKRectI Target { get; private set; }
    public Matrix3x2 WorldToPixels { get; private set; }
    public ReadOnlySpan<DrawItem> Items => CollectionsMarshal.AsSpan(items);
    public ReadOnlySpan<MaskItem> Masks => CollectionsMarshal.AsSpan(masks);

    /// <param name="view">Moves the screen's pixels onto the target's.</param>
    public void Collect(SKSizeI target, float pixelsPerUnit, Matrix3x2 view, string? layer)
    {
        (Target, PixelsPerUnit, renderLayer) = (SKRectI.Create(target), pixelsPerUnit, layer);
        var worldToPage = new Matrix3x2(1 / Display.WorldPerUnit, 0, 0, -1 / Display.WorldPerUnit, Display.Width / 2, Display.Height / 2);
        WorldToPixels = worldToPage * pixelsPerUnit * view;
        items.Clear();
        masks.Clear();
        keys.Clear();
        var top = new Inherited
        {
            Matrix = view, Alpha = 1, GroupAlpha = 1, CatchesTouches = true, Layer = SortingLayer.Default, Mask = -1,
        };
        // The one step past the last scene takes the survivors, so at equal layer and order they
        // lie in front.
        for (var i = 0; i <= Scenes.Loaded.Count; i++)
        {
            foreach (var root in (i < Scenes.Loaded.Count ? Scenes.Loaded[i] : Scenes.Survivors).RootList)
            {
                root.Rect.Settle();
                Visit(root, top);
            }
        }
        Sort();
    }

    /// <summary>Whether a pixel lies on the graphic and within all its masks.</summary>
    public bool Covers(in DrawItem item, Vector2 pixel)
    {
        if (!item.Graphic.Covers(ToDrawingSpace(item.Matrix, pixel), SKRect.Create(item.Size)))
            return false;
        for (var index = item.Mask; index >= 0; index = masks[index].Outer)
        {
            var point = ToDrawingSpace(masks[index].Matrix, pixel);
            if (!masks[index].Mask.Window(SKRect.Create(masks[index].Size)).Contains(point.X, point.Y))
                return false;
        }
        return true;
    }

    /// <summary>The last of the first <paramref name="count"/> items that hides the whole region, or else the first.</summary>
    public int FirstSeenIn(SKRectI region, int count)
    {
        // Searches from the front backwards. If only item 2 of 5 hides the region, it gives 2, and
        // items 0 and 1 need no painting. Item 0 is returned unchecked, so a caller must test for
        // itself whether that one hides the region; a count of 0 gives 0.
        var all = Items;
        var index = count - 1;
        while (index > 0 && !all[index].Hides.Contains(region))
            index--;
        return Math.Max(0, index);
    }

    void Visit(Node node, Inherited state)
    {
        if (!node.ActiveInHierarchy || node.IsConcealed)
            return;
        var rect = node.Rect;
        rect.Arrange();

        // Each object is set on whole pixels within its parent, so that a button and its label never move against each other.
        var local = rect.LocalMatrix;
        // From here on only the translation is in pixels; the axes keep the plain scale. That is
        // why Map multiplies the axes by PixelsPerUnit and ToDrawingSpace divides by it at the
        // end.
        local.Translation *= PixelsPerUnit;
        if (!rect.Glides && local is { M11: 1, M22: 1 })
            local.Translation = Vector2.Round(local.Translation);
        state.Matrix = local * state.Matrix;
        state.Alpha *= node.Alpha;

        Mask? mask = null;
        // Groups, canvases and masks come before the graphics, so they count for graphics on the
        // same node whatever the order of the components.
        foreach (var component in node.ComponentSpan)
        {
            if (component.Enabled && component is not Graphic)
                Inherit(component, ref state, ref mask);
        }
        foreach (var component in node.ComponentSpan)
        {
            if (component is Graphic { Enabled: true } graphic && state.RenderLayer == renderLayer)
                Add(graphic, rect.Area.Size, state);
        }
        // Set only after the node's own graphics were added: a mask clips the children, not the
        // graphics beside it.
        if (mask is not null)
            state.Mask = Add(mask, rect.Area.Size, state);
        foreach (var child in node.ChildSpan)
            Visit(child, state);
    }

    static void Inherit(Component component, ref Inherited state, ref Mask? mask)
    {
        switch (component)
        {
            case CanvasGroup group:
                state.GroupAlpha *= group.Alpha;
                state.CatchesTouches &= group.BlocksRaycasts;
                break;
            case Canvas canvas:
                // A nested canvas keeps the sorting of the one around it unless it overrides that;
                // the outermost one sets it in any case.
                if (canvas.OverrideSorting || !state.IsInCanvas)
                    (state.Layer, state.Order) = (canvas.Layer, canvas.Order);
                (state.IsInCanvas, state.RenderLayer) = (true, canvas.RenderLayer ?? state.RenderLayer);
                break;
            case Mask own:
                mask = own;
                break;
        }
    }

    void Add(Graphic graphic, SKSize size, in Inherited state)
    {
        var item = new DrawItem
        {
            Graphic = graphic, Matrix = state.Matrix, Size = size, Layer = state.Layer, Order = state.Order, Mask = state.Mask,
            Alpha = Math.Clamp(state.Alpha * state.GroupAlpha * graphic.Alpha, 0, 1), CatchesTouches = state.CatchesTouches,
        };
        var (window, maskState) = Around(state.Mask);
        try
        {
            if (item.Alpha >= .002f && graphic.ExtentWithEffects(SKRect.Create(size)) is { Width: > 0, Height: > 0 } extent)
            {
                item.Bounds = SKRectI.Intersect(window, PixelsUnder(extent, state.Matrix));
                // Only an opaque, unmasked item whose axes are not turned fills its whole mapped
                // rectangle, so no other may count as hiding what lies behind.
                if (item is { Alpha: 1, Mask: < 0, Matrix: { M12: 0, M21: 0 } } && graphic.HidesWhatIsBehind)
                    item.Hides = SKRectI.Round(Map(SKRect.Create(size), state.Matrix));
            }
        }
        catch (Exception exception)
        {
            Painter.GiveUp(graphic, exception);
        }
        (item.Version, item.MaskState) = (graphic.State, maskState);
        // The index breaks ties. The sort is not stable, and without it graphics of equal layer
        // and order could change places between frames. Keys and items must grow together, since
        // Sort reorders the items by their keys.
        keys.Add((state.Layer, state.Order, items.Count));
        items.Add(item);
    }

    int Add(Mask mask, SKSize size, in Inherited state)
    {
        var (window, outerState) = Around(state.Mask);
        var bounds = SKRectI.Intersect(window, PixelsUnder(mask.Window(SKRect.Create(size)), state.Matrix));
        // The outer state goes into the hash, so a change to any enclosing mask reaches the
        // MaskState of the items inside.
        masks.Add(new(mask, state.Matrix, size, state.Mask, bounds, HashCode.Combine(outerState, mask, mask.Version, state.Matrix, size)));
        return masks.Count - 1;
    }

    (SKRectI Window, int State) Around(int mask) => mask < 0 ? (Target, 0) : (masks[mask].Bounds, masks[mask].State);

    void Sort()
    {
        var order = CollectionsMarshal.AsSpan(keys);
        for (var i = 1; i < order.Length; i++)
        {
            if (order[i - 1].Layer > order[i].Layer || (order[i - 1].Layer == order[i].Layer && order[i - 1].Order > order[i].Order))
            {
                order.Sort(CollectionsMarshal.AsSpan(items));
                return;
            }
        }
    }

    SKRect Map(SKRect area, in Matrix3x2 matrix)
    {
        // Gives the upright box around the mapped area. A 100 by 40 area turned by 90 degrees at
        // one pixel per unit has a reach of 20 and 50, thus a box of 40 by 100.
        var (x, y) = (new Vector2(matrix.M11, matrix.M12) * PixelsPerUnit, new Vector2(matrix.M21, matrix.M22) * PixelsPerUnit);
        var centre = matrix.Translation + x * area.MidX + y * area.MidY;
        var reach = (Vector2.Abs(x) * area.Width + Vector2.Abs(y) * area.Height) / 2;
        return new(centre.X - reach.X, centre.Y - reach.Y, centre.X + reach.X, centre.Y + reach.Y);
    }

    // One pixel more, for smoothed edges and for what rounds its own place.
    SKRectI PixelsUnder(SKRect area, in Matrix3x2 matrix)
    {
        var box = Map(area, matrix);
        // Left 4.6 becomes 3 and right 10.3 becomes 12. Below zero the cast rounds the right and
        // bottom upwards, which only widens the box.
        return new((int)MathF.Floor(box.Left - 1), (int)MathF.Floor(box.Top - 1), (int)(box.Right + 2), (int)(box.Bottom + 2));
    }

    /// <summary>
    /// A matrix without an inverse, such as one scaled to zero, gives NaN, which lies within no
    /// mask's window.
    /// </summary>
    Vector2 ToDrawingSpace(in Matrix3x2 matrix, Vector2 pixel) =>
        Matrix3x2.Invert(matrix, out var inverse) ? Vector2.Transform(pixel, inverse) / PixelsPerUnit : Vector2.NaN;

    /// <summary>
    /// A struct on purpose of the walk: each Visit changes its own copy, so nothing leaks to
    /// siblings.
    /// </summary>
    struct Inherited
    {
        public Matrix3x2 Matrix;
        public float Alpha, GroupAlpha;
        public bool CatchesTouches, IsInCanvas;
        public SortingLayer Layer;
        public int Order, Mask;
        public string? RenderLayer;
    }
}
