namespace Pellox.Common;

/// <summary>Buttons to the two ends of a list, each shown while that end is far enough away.</summary>
public sealed class CommonSideMenu : Component
{
    public InfiniteGridScroll scroll = null!;
    public CommonPushButton topButton = null!;
    public CommonPushButton bottomButton = null!;
    public float scrollThreshold = 200;

    public bool IsActiveTopButton => scroll.IsScroll && scroll.StartDistance > scrollThreshold;
    public bool IsActiveBottomButton => scroll.IsScroll && scroll.EndDistance > scrollThreshold;

    protected override void OnCreated()
    {
        topButton.OnClickUp.AddListener(scroll.ScrollToTop);
        bottomButton.OnClickUp.AddListener(scroll.ScrollToBottom);
    }

    protected override void OnUpdate()
    {
        topButton.Node.SetActive(IsActiveTopButton);
        bottomButton.Node.SetActive(IsActiveBottomButton);
    }
}
