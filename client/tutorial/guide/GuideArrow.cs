/*
 * Frames a control with a ring and, once it has been pointed at for settleSeconds, adds an arrow
 * and a hint beside it. PointAt is meant to be called every frame: it adds up the time and follows
 * the control as it moves. The side for the arrow is chosen once per target by ChoosePlace, which
 * tries a few places with BoxesAt and asks GuideRoom what each would cover.
 */
namespace Korvane.Tutorial;

/// <summary>A ring around a control, and an arrow with a few words, where they cover the least.</summary>
public sealed class GuideArrow : Component
{
    const float ScreenMargin = 8;

    public Node ring = null!;
    public Node pointer = null!;
    public Node hint = null!;
    public Text hintText = null!;
    public float ringMargin = 8;

    /// <summary>From the ring to the middle of the arrow, and from there to the words.</summary>
    public float pointerDistance = 36;
    public float hintDistance = 36;

    /// <summary>The screen may still be putting things away when the ring appears.</summary>
    public float settleSeconds = .4f;

    Node? target;
    float pointedSeconds;
    Place place;

    Bounds Screen => Node.Rect.CanvasBounds;

    public void Say(string key) => hintText.SetLocalizationKey(key);

    public void PointAt(Node? node)
    {
        // A new target restarts the delay and hides the arrow, which also makes the place be
        // chosen anew.
        if (node != target)
        {
            (target, pointedSeconds) = (node, 0);
            ring.SetActive(node is not null);
            ShowArrow(false);
        }

        if (node is null)
            return;

        var bounds = node.Rect.CanvasBounds;
        (ring.Rect.Width, ring.Rect.Height) = (bounds.Size.X + 2 * ringMargin, bounds.Size.Y + 2 * ringMargin);
        ring.Rect.Offset = bounds.Center - Screen.Center;
        if ((pointedSeconds += Time.UnscaledDelta) < settleSeconds)
            return;

        // Chosen only when the arrow appears, so it does not hop from side to side while things
        // move on the screen.
        if (!pointer.ActiveSelf)
        {
            ShowArrow(true);
            place = ChoosePlace(node);
        }

        var (arrow, words) = BoxesAt(place, bounds);
        pointer.Rect.Offset = arrow.Center - Screen.Center;
        // An arrow above the control has Side (0, 1), an angle of 90 and so a rotation of 0; below
        // it, -90 gives -180.
        pointer.Rect.Rotation = float.RadiansToDegrees(MathF.Atan2(place.Side.Y, place.Side.X)) - 90;
        hint.Rect.Offset = words.Center - Screen.Center;
    }

    static Bounds Box(Vector2 center, Vector2 size) => new(center - size / 2, center + size / 2);

    void ShowArrow(bool isShown)
    {
        pointer.SetActive(isShown);
        hint.SetActive(isShown);
    }

    // The nearer and roomier places come first.
    Place ChoosePlace(Node node)
    {
        var (bounds, room) = (node.Rect.CanvasBounds, new GuideRoom(node, except: Node));
        // Both point toward the middle of the screen: for a control in the upper half up is -1,
        // and the place below it is tried first.
        var (up, right) = (bounds.Center.Y > Screen.Center.Y ? -1 : 1, bounds.Center.X > Screen.Center.X ? -1 : 1);
        Place[] places =
        [
            new(new(0, up)), new(new(0, -up)), new(new(right, 0)), new(new(-right, 0)),
            new(new(0, up), pointerDistance), new(new(0, -up), pointerDistance),
        ];
        // MinBy keeps the first of equals, so the order of places decides ties. If none fits, all
        // score int.MaxValue and the first is used.
        return places.MinBy(each =>
        {
            var (arrow, words) = BoxesAt(each, bounds);
            return IsOnScreen(arrow) && IsOnScreen(words) && !words.Overlaps(bounds) ? room.Covered(arrow, words) : int.MaxValue;
        });
    }

    bool IsOnScreen(Bounds box) => Screen.Contains(box.Min) && Screen.Contains(box.Max);

    (Bounds Arrow, Bounds Words) BoxesAt(Place where, Bounds bounds)
    {
        var (arrowSize, wordsSize) = (pointer.Rect.Size, hint.Rect.Size);
        // Side is zero on one axis, so only the other counts. Below a control 100 high, the
        // arrow's middle lies 50 + 8 + 36 = 94 under the control's.
        var arrow = bounds.Center + where.Side * (bounds.Size / 2 + new Vector2(ringMargin + pointerDistance + where.Away));
        var words = arrow + where.Side * (wordsSize / 2 + new Vector2(hintDistance));
        // How far the words may move from the middle: on a screen 1080 wide, words of 300 get 390
        // - 8 = 382. Never negative, since Clamp throws if its minimum exceeds its maximum; words
        // that are too wide are centred.
        var reach = Math.Max(0, (Screen.Size.X - wordsSize.X) / 2 - ScreenMargin);
        if (where.Side.X == 0)
            words.X = Math.Clamp(words.X, Screen.Center.X - reach, Screen.Center.X + reach);
        return (Box(arrow, arrowSize), Box(words, wordsSize));
    }

    /// <param name="Side">From the control to the arrow, y up.</param>
    /// <param name="Away">Further than usual.</param>
    readonly record struct Place(Vector2 Side, float Away = 0);
}
