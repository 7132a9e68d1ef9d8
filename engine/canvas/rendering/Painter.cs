/*
 * Repaints one region of a canvas from a DrawList, back to front, starting at the item that hides
 * what lies behind. Before each item, MoveInto leaves the masks that do not enclose it and enters
 * those that do, so neighbours under the same mask share one entry. The entered list is a stack
 * from outer to inner and is empty again after each Paint.
 */
using SkiaSharp;

namespace Korvane.Engine;

/// <summary>Paints a draw list, entering and leaving masks as its items ask.</summary>
sealed class Painter
{
    readonly Brush brush = new();
    readonly List<(int Mask, int SaveCount)> entered = [];
    SKCanvas canvas = null!;

    /// <summary>Paints the first <paramref name="count"/> items anew within a region of the target.</summary>
    public void Paint(DrawList list, int count, SKCanvas canvas, SKRectI region, SKColor ground)
    {
        this.canvas = canvas;
        brush.Aim(canvas, list.PixelsPerUnit, list.WorldToPixels);
        var saved = canvas.Save();
        canvas.ClipRect(region);
        var items = list.Items[list.FirstSeenIn(region, count)..count];
        if (items.IsEmpty || !items[0].Hides.Contains(region))
            canvas.Clear(ground);
        foreach (ref readonly var item in items)
        {
            if (item.Bounds.IsEmpty || !item.Bounds.IntersectsWith(region))
                continue;
            MoveInto(list.Masks, item.Mask);
            Paint(item);
        }
        // Leaves the masks still open, so that each gets its End before the canvas is restored.
        MoveInto(list.Masks, -1);
        canvas.RestoreToCount(saved);
    }

    /// <summary>Switches off a graphic that throws; it would do so again in every frame.</summary>
    public static void GiveUp(Graphic graphic, Exception exception)
    {
        Log.Error($"{graphic} failed to draw.", exception);
        graphic.Enabled = false;
    }

    void Paint(in DrawItem item)
    {
        brush.Begin(item.Matrix, item.Size, item.Alpha);
        try
        {
            item.Graphic.DrawWithEffects(brush);
        }
        catch (Exception exception)
        {
            GiveUp(item.Graphic, exception);
        }
        brush.End();
    }

    void MoveInto(ReadOnlySpan<MaskItem> masks, int target)
    {
        while (entered.Count > 0 && !Encloses(masks, entered[^1].Mask, target))
        {
            var (index, saveCount) = entered[^1];
            entered.RemoveAt(entered.Count - 1);
            brush.Begin(masks[index].Matrix, masks[index].Size, 1);
            masks[index].Mask.End(brush);
            canvas.RestoreToCount(saveCount);
        }
        Enter(masks, target);
    }

    void Enter(ReadOnlySpan<MaskItem> masks, int index)
    {
        if (index < 0 || (entered.Count > 0 && entered[^1].Mask == index))
            return;
        // The outer masks are entered first, down from the nearest one already open. The save
        // precedes Begin, so that restoring to its count undoes what Begin did to the canvas.
        Enter(masks, masks[index].Outer);
        entered.Add((index, canvas.Save()));
        brush.Begin(masks[index].Matrix, masks[index].Size, 1);
        masks[index].Mask.Begin(brush);
        canvas.ResetMatrix();
    }

    static bool Encloses(ReadOnlySpan<MaskItem> masks, int outer, int inner)
    {
        // Outer indexes are lower, so the climb can stop at or below the one sought. With 2 inside
        // 0 and 1 beside it, 2 climbs to 0, and 1 does not enclose it.
        while (inner > outer)
            inner = masks[inner].Outer;
        return inner == outer;
    }
}
