namespace Pellox.Common;

/// <summary>
/// A map that is dragged about and zoomed, while what stands on it keeps its size. Locations count from its middle, with y up.
/// </summary>
public sealed class ZoomingMap : Component
{
    public ScrollArea scrollArea = null!;

    /// <summary>At a zoom of 1.</summary>
    public Vector2 mapSize;

    readonly Dictionary<Node, Vector2> places = [];
    Tweener? zooming;
    Tweener? moving;

    public float Zoom { get; private set; } = 1;
    public LayoutEvent Zoomed { get; } = new();

    /// <summary>The location in the middle of the window, as far as the map's edges allow.</summary>
    public Vector2 Centre
    {
        get => (scrollArea.NormalizedPosition - new Vector2(.5f)) * scrollArea.Range / Zoom;
        set => scrollArea.NormalizedPosition =
            Vector2.Clamp(value * Zoom / Vector2.Max(scrollArea.Range, Vector2.One) + new Vector2(.5f), Vector2.Zero, Vector2.One);
    }

    /// <param name="node">A child of the content that is laid out in its middle.</param>
    public void Place(Node node, Vector2 location) => node.Rect.Offset = (places[node] = location) * Zoom;

    public void Focus(Vector2 location, float seconds = 0)
    {
        Stop();
        if (seconds > 0)
            moving = Tweens.To(this, () => Centre, centre => Centre = centre, location, seconds);
        else
            Centre = location;
    }

    public void ZoomTo(float zoom, float seconds = 0)
    {
        Stop();
        zooming?.Kill();
        var centre = Centre;
        if (seconds > 0)
            zooming = Tweens.FromTo(this, Zoom, zoom, seconds, step => Show(step, centre)).SetEase(Ease.InOutQuad);
        else
            Show(zoom, centre);
    }

    void Stop()
    {
        moving?.Kill();
        scrollArea.StopMovement();
    }

    void Show(float zoom, Vector2 centre)
    {
        Zoom = zoom;
        (scrollArea.Content.Rect.Width, scrollArea.Content.Rect.Height) = (mapSize.X * zoom, mapSize.Y * zoom);
        foreach (var (node, location) in places)
            node.Rect.Offset = location * zoom;
        Centre = centre;
        Zoomed.Invoke();
    }
}
