/*
 * Fits a panel's anchors to the safe part of the screen and, if a flag asks for it, scales the
 * children down. Each frame the current area is compared with the last one applied, and work is
 * done only on a difference or when forced. Before a new area is applied, the children get back
 * the scale and offsets saved at the last shrinking.
 */
namespace Pellox.Common;

/// <summary>Keeps a panel that fills the screen out from under a notch or rounded corners, and can shrink its children to match.</summary>
public sealed class UISafeAreaInsets : Component
{
    public bool fixedWidth = true;
    public bool fixedHeight = true;
    public bool adjustedWidthScale;
    public bool adjustedHeightScale;
    public bool adjustedMinScale;

    readonly List<AdjustmentInfo> beforeAdjustmentInfo = [];
    /// <summary>
    /// Starts as the whole screen, so without insets the first update leaves the anchors as the
    /// layout set them.
    /// </summary>
    Bounds lastSafeArea = new(default, Vector2.One);

    readonly record struct AdjustmentInfo(Rect Child, Vector2 Scale, Vector2 OffsetMin, Vector2 OffsetMax);

    /// <summary>From 0 to 1 each way.</summary>
    public Bounds GetSafeArea()
    {
        var area = Display.SafeShare;
        if (Node.Get<SafeAreaExtensions>() is not { RateHeight: var rate })
            return area;
        // With a rate of 0.7, a bottom of 0.1 and a height of 0.8 become 0.07 and 0.94. The top
        // would then be 1.01, so the next line cuts it to 1.
        var (bottom, height) = (area.Min.Y * rate, area.Size.Y + (1 - area.Size.Y) * rate);
        return new(area.Min with { Y = bottom }, area.Max with { Y = Math.Min(1, bottom + height) });
    }

    /// <summary>
    /// Force it after changing a flag or adding a child, since an unchanged area otherwise returns
    /// early.
    /// </summary>
    public void UpdateSafeArea(bool isForce)
    {
        var area = GetSafeArea();
        if (area == lastSafeArea && !isForce)
            return;
        lastSafeArea = area;
        // Must come before shrinking, or scales would multiply: 0.9 applied twice leaves 0.81.
        RestoreChildren();
        Node.Rect.AnchorMin = new(fixedWidth ? area.Min.X : 0, fixedHeight ? area.Min.Y : 0);
        Node.Rect.AnchorMax = new(fixedWidth ? area.Max.X : 1, fixedHeight ? area.Max.Y : 1);

        var (across, down) = (fixedWidth ? area.Size.X - area.Min.X : 1, fixedHeight ? area.Size.Y - area.Min.Y : 1);
        // If several flags are set, height goes before width and width before the smaller of both;
        // with none the children keep their size.
        var share = adjustedHeightScale ? down : adjustedWidthScale ? across : adjustedMinScale ? Math.Min(across, down) : 1;
        // Also keeps zero out of the division in EdgeShifts.
        if (share is > 0 and < 1)
            ShrinkChildren(share);
    }

    // Every frame, since a window can go to full screen at any moment.
    protected override void OnUpdate() => UpdateSafeArea(isForce: false);

    /// <summary>How a child's two edges move along one axis, so that it stays at its edge or keeps covering its span.</summary>
    static (float Min, float Max) EdgeShifts(float anchorMin, float anchorMax, float size, float share)
    {
        // For a size of 100 and a share of 0.8, shrinking about the middle pulls each edge in by
        // 10, the loss. A stretched child must instead grow by 12.5 on each side, as 125 times 0.8
        // is 100 again.
        var (loss, gain) = (size * (1 - share) / 2, size * (1 - share) / share / 2);
        return (anchorMin, anchorMax) switch
        {
            (0, 0) => (-loss, -loss),
            (1, 1) => (loss, loss),
            (0, 1) => (-gain, gain),
            _ => default,
        };
    }

    void ShrinkChildren(float share)
    {
        foreach (var child in Node.Children.Select(node => node.Rect))
        {
            var before = new AdjustmentInfo(child, child.Scale, child.OffsetMin, child.OffsetMax);
            var x = EdgeShifts(child.AnchorMin.X, child.AnchorMax.X, child.Size.X, share);
            var y = EdgeShifts(child.AnchorMin.Y, child.AnchorMax.Y, child.Size.Y, share);
            beforeAdjustmentInfo.Add(before);
            child.Scale = before.Scale * share;
            (child.OffsetMin, child.OffsetMax) =
                (before.OffsetMin + new Vector2(x.Min, y.Min), before.OffsetMax + new Vector2(x.Max, y.Max));
        }
    }

    /// <summary>
    /// Overwrites whatever else has changed these children's scale or offsets since they were
    /// shrunk.
    /// </summary>
    void RestoreChildren()
    {
        foreach (var (child, scale, offsetMin, offsetMax) in beforeAdjustmentInfo)
            (child.Scale, child.OffsetMin, child.OffsetMax) = (scale, offsetMin, offsetMax);
        beforeAdjustmentInfo.Clear();
    }
}
