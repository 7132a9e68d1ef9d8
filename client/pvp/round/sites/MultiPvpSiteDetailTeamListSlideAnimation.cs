namespace Korvane.Town.MultiPvp;

/// <summary>Slides one side's list of teams up over its stage, and down again. It holds the state "open".</summary>
public sealed class MultiPvpSiteDetailTeamListSlideAnimation : Component
{
    public Node page = null!;
    public Node stage = null!;
    public float backgroundTopMargin = 96;
    public float duration = .3f;
    public readonly LayoutEvent onSlide = new();

    float closedTop;

    public bool IsOpened => Node.HasState("open");

    public void PlayOpen() => Slide(isOpen: true);

    public void PlayClose() => Slide(isOpen: false);

    protected override void OnCreated() => closedTop = page.Rect.Top ?? 0;

    void Slide(bool isOpen)
    {
        Node.SetState("open", isOpen);
        onSlide.Invoke();
        this.BlockTapsFor(duration);
        stage.FadeTo(isOpen ? 0 : 1, duration);
        Tweens.To(this, () => page.Rect.Top ?? 0, top => page.Rect.Top = top, isOpen ? backgroundTopMargin : closedTop, duration)
            .SetEase(Ease.OutQuad);
    }
}
