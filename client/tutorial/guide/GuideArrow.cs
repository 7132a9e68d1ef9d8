namespace Korvane.Tutorial;

/// <summary>A ring around a control, and an arrow with a few words on its roomier side.</summary>
public sealed class GuideArrow : Component
{
    const float ScreenMargin = 8;

    public Node ring = null!;
    public Node pointer = null!;
    public Node hint = null!;
    public Text hintText = null!;
    public float ringMargin = 8;

    /// <summary>From the ring to the middle of the arrow, and to that of the words.</summary>
    public float pointerDistance = 36;
    public float hintDistance = 94;

    public void Say(string key) => hintText.SetLocalizationKey(key);

    public void PointAt(Node? target)
    {
        ring.SetActive(target is not null);
        pointer.SetActive(target is not null);
        hint.SetActive(target is not null);
        if (target is null)
            return;

        var (screen, bounds) = (Node.Rect.CanvasBounds, target.Rect.CanvasBounds);
        var size = bounds.Max - bounds.Min + new Vector2(2 * ringMargin);
        var side = bounds.Center.Y > screen.Center.Y ? -1 : 1;
        var middle = bounds.Center - screen.Center;
        var reach = (screen.Max.X - screen.Min.X - hint.Rect.Size.X) / 2 - ScreenMargin;

        (ring.Rect.Width, ring.Rect.Height, ring.Rect.Offset) = (size.X, size.Y, middle);
        pointer.Rect.Offset = middle + new Vector2(0, side * (size.Y / 2 + pointerDistance));
        pointer.Rect.Scale = new(1, side);
        hint.Rect.Offset = new(Math.Clamp(middle.X, -reach, reach), middle.Y + side * (size.Y / 2 + hintDistance));
    }
}
