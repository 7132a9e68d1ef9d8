namespace Korvane.Town.Member.PartySelect;

/// <summary>Lets a row of tabs scroll once there are too many, with an arrow toward each end that is out of sight.</summary>
public sealed class PartySelectTopTabCursor : Component
{
    public ScrollArea scroll = null!;
    public RectMask mask = null!;
    public CommonPushButton leftButton = null!;
    public CommonPushButton rightButton = null!;
    public float scrollThreshold = 0.05f;

    /// <summary>From this many tabs on.</summary>
    public int useContentCount = 7;

    protected override void OnCreated()
    {
        scroll.Enabled = mask.Enabled = scroll.Content.Children.Count >= useContentCount;
        leftButton.OnClickUp.AddListener(() => scroll.NormalizedPosition = Vector2.Zero);
        rightButton.OnClickUp.AddListener(() => scroll.NormalizedPosition = Vector2.UnitX);
        scroll.ValueChanged.AddListener(ShowArrows);
        ShowArrows();
    }

    void ShowArrows()
    {
        leftButton.Node.SetActive(scroll.Enabled && scroll.NormalizedPosition.X > scrollThreshold);
        rightButton.Node.SetActive(scroll.Enabled && 1 - scroll.NormalizedPosition.X > scrollThreshold);
    }
}
