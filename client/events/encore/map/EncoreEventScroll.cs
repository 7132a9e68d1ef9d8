namespace Korvane.Town.Live.GameEvent;

/// <summary>The night from left to right, in zones of a few floors. All but the zone that is being played lie in the dark.</summary>
public sealed class EncoreEventScroll : Component
{
    public ScrollArea scrollRect = null!;
    public CommonPushButton leftButton = null!;
    public CommonPushButton rightButton = null!;
    [Below] public List<EncoreEventZone> zones = [];

    /// <summary>An arrow goes when less than this share of the way is left on its side.</summary>
    public float scrollThreshold = 0.05f;

    public float glideSeconds = 0.45f;

    float Position { get => scrollRect.NormalizedPosition.X; set => scrollRect.NormalizedPosition = new(value, 1); }

    /// <param name="floorNumber">0 for none: the night is over, and its end is shown.</param>
    public void SetScrollPosition(int floorNumber, bool isGliding) =>
        ScrollTo(zones.Find(zone => zone.Holds(floorNumber))?.scrollNormalizedPosition ?? 1, isGliding);

    /// <param name="floorNumber">0 for none: it is morning everywhere.</param>
    public void LightZoneOf(int floorNumber, bool isFading) =>
        zones.ForEach(zone => zone.SetLit(floorNumber == 0 || zone.Holds(floorNumber), isFading));

    protected override void OnCreated()
    {
        leftButton.OnClickUp.AddListener(() => ScrollTo(0, isGliding: true));
        rightButton.OnClickUp.AddListener(() => ScrollTo(1, isGliding: true));
        scrollRect.ValueChanged.AddListener(ShowArrows);
    }

    void ScrollTo(float position, bool isGliding)
    {
        scrollRect.StopMovement();
        Tweens.Kill(this);
        if (isGliding)
            Tweens.FromTo(this, Position, position, glideSeconds, share => Position = share);
        else
            Position = position;
        ShowArrows();
    }

    void ShowArrows()
    {
        leftButton.Node.SetActive(Position >= scrollThreshold);
        rightButton.Node.SetActive(1 - Position >= scrollThreshold);
    }
}

public sealed class EncoreEventZone : Component
{
    public int fromFloorNumber;
    public int toFloorNumber;
    public float scrollNormalizedPosition;
    public Node overlay = null!;
    public float fadeDuration = 0.6f;

    public bool Holds(int floorNumber) => fromFloorNumber <= floorNumber && floorNumber <= toFloorNumber;

    public void SetLit(bool isLit, bool isFading)
    {
        if (isFading)
            overlay.FadeTo(isLit ? 0 : 1, fadeDuration);
        else
            overlay.Alpha = isLit ? 0 : 1;
    }
}
