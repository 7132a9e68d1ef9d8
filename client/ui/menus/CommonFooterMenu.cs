namespace Pellox.Common;

/// <summary>A row of buttons that slides in from the foot, and takes clicks only while it is in.</summary>
public sealed class CommonFooterMenu : Component
{
    public Tween tweenAnimation = null!;
    public CanvasGroup opacityGroup = null!;

    public void In() => Switch(true);

    public void Out() => Switch(false);

    protected override void OnCreated()
    {
        tweenAnimation.Rewind();
        opacityGroup.SetTouchable(false);
    }

    void Switch(bool isIn)
    {
        tweenAnimation.PlayToward(isIn);
        opacityGroup.SetTouchable(isIn);
    }
}
