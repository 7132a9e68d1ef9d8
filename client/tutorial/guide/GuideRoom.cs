namespace Korvane.Tutorial;

/// <summary>What the guide should not stand on: all that can be read just now, and the other buttons.</summary>
/// <param name="except">Whoever asks, since its own words move with it.</param>
public sealed class GuideRoom(Node target, Node except)
{
    /// <summary>A word that is covered is worse than a picture.</summary>
    const int WordWeight = 4;

    readonly List<(Bounds Box, int Weight)> taken =
    [
        .. from seen in Sight.Clear()
           let node = seen.Graphic.Node
           let weight = seen.Graphic is Text ? WordWeight : node.Get<CommonPushButton>() is not null ? 1 : 0
           where weight > 0 && !target.Rect.CanvasBounds.Contains(seen.Box.Center) && !node.IsAtOrBelow(except)
           select (seen.Box, weight),
    ];

    /// <summary>0 if all of these boxes stand clear.</summary>
    public int Covered(params ReadOnlySpan<Bounds> boxes)
    {
        var sum = 0;
        foreach (var (box, weight) in taken)
        {
            foreach (var own in boxes)
                sum += own.Overlaps(box) ? weight : 0;
        }

        return sum;
    }
}
