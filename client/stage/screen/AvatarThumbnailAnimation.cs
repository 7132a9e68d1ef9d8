namespace Korvane.Town.Produce;

/// <summary>Brings both casts on, and takes them off.</summary>
public sealed class AvatarThumbnailAnimation : Component
{
    public List<Tween> tweenAnimations = [];

    public void In(bool isAnimation)
    {
        foreach (var tween in tweenAnimations)
        {
            if (isAnimation)
                tween.PlayForward();
            else
                tween.SkipAnimation();
        }
    }

    public void Out(bool isAnimation)
    {
        foreach (var tween in tweenAnimations)
        {
            if (isAnimation)
                tween.PlayBackward();
            else
                tween.Rewind();
        }
    }
}
