namespace Korvane.Town.Produce;

/// <summary>The panel for the time between shows. Its tween fades it in.</summary>
public sealed class CoolTime : Component
{
    public Tween animation = null!;

    public void Show(bool isAnimation)
    {
        if (isAnimation)
            animation.PlayAnimation();
        else
            animation.SkipAnimation();
    }

    public void Hide(bool isAnimation)
    {
        if (!isAnimation)
        {
            animation.Rewind();
            return;
        }
        animation.SkipAnimation();
        animation.PlayBackward();
    }
}
