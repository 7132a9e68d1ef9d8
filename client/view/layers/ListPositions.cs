namespace Pellox.Views;

/// <summary>How far the lists of a view were scrolled when it was unloaded, so that the way back leads to the same place in them.</summary>
sealed class ListPositions
{
    readonly Dictionary<string, float> distances = [];

    public void Keep(Node layer)
    {
        foreach (var list in ListsOf(layer))
            distances[list.Node.Path] = list.StartDistance;
    }

    /// <summary>A list that its screen has scrolled by itself stays there.</summary>
    public void Restore(Node layer)
    {
        foreach (var list in ListsOf(layer))
        {
            if (distances.Remove(list.Node.Path, out var distance) && list.StartDistance == 0)
                list.ScrollToPosition(list.Settings.IsVertical ? distance : -distance);
        }
    }

    // What turns by pages keeps its page in its own way.
    static IEnumerable<InfiniteGridScroll> ListsOf(Node layer) => layer.GetAllBelow<InfiniteGridScroll>()
        .Where(static list => list is { isLoop: false, IsScroll: true } && list.Node.Get<FixedScroll>() is null);
}
