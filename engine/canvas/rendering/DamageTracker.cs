using System.Runtime.InteropServices;
using SkiaSharp;

namespace Korvane.Engine;

/// <summary>Compares a draw list with the one last painted, and names the few regions in which they differ.</summary>
sealed class DamageTracker
{
    const int MostRegions = 24;

    // Painting a region has a price of its own, about that of this many pixels.
    const int RegionCost = 64 * 64;

    readonly List<DrawItem> painted = [];
    readonly List<SKRectI> regions = [];

    /// <summary>They never overlap.</summary>
    public ReadOnlySpan<SKRectI> Regions => CollectionsMarshal.AsSpan(regions);

    public void Clear() => regions.Clear();

    public void Compare(DrawList list)
    {
        // What moves behind a veil or a background changes nothing.
        var items = list.Items[list.FirstSeenIn(list.Target, list.Items.Length)..];
        var before = CollectionsMarshal.AsSpan(painted);
        var frontmost = -1;
        for (var i = 0; i < items.Length; i++)
        {
            ref readonly var item = ref items[i];
            var index = item.Graphic.PaintedIndex;
            item.Graphic.PaintedIndex = i;
            var isKnown = index < before.Length && before[index].Graphic == item.Graphic;
            if (isKnown && index > frontmost && item.LooksLike(before[index]))
                (frontmost, before[index].Bounds) = (index, SKRectI.Empty);
            else
                Add(item.Bounds);
        }
        foreach (ref readonly var goneOrChanged in before)
            Add(goneOrChanged.Bounds);
        painted.Clear();
        painted.AddRange(items);
    }

    public void Add(SKRectI region)
    {
        if (region.Width <= 0 || region.Height <= 0)
            return;
        var (nearest, leastWaste) = (-1, int.MaxValue);
        for (var i = 0; i < regions.Count; i++)
        {
            if (regions[i].Contains(region))
                return;
            var waste = regions[i].IntersectsWith(region) ? 0 : Area(SKRectI.Union(regions[i], region)) - Area(regions[i]) - Area(region);
            if (waste < leastWaste)
                (nearest, leastWaste) = (i, waste);
        }
        if (leastWaste > RegionCost && regions.Count < MostRegions)
        {
            regions.Add(region);
            return;
        }
        var joined = SKRectI.Union(regions[nearest], region);
        regions.RemoveAt(nearest);
        Add(joined);
    }

    static int Area(SKRectI region) => region.Width * region.Height;
}
