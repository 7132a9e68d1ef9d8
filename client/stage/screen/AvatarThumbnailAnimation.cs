namespace Korvane.Town.Produce;

/// <summary>Brings both casts on, and takes them off: the player's last, since it stays for the bows.</summary>
public sealed class AvatarThumbnailAnimation : Component
{
    public List<Tween> tweenAnimations = [];
    public Tween castAnimation = null!;

    public void In(bool isAnimation)
    {
        foreach (var tween in tweenAnimations.Append(castAnimation))
        {
            if (isAnimation)
                tween.PlayForward();
            else
                tween.SkipAnimation();
        }
    }

    /// <summary>All but the player's cast.</summary>
    public void Out(bool isAnimation) => tweenAnimations.ForEach(tween => TakeOff(tween, isAnimation));

    public void CastOut(bool isAnimation) => TakeOff(castAnimation, isAnimation);

    static void TakeOff(Tween tween, bool isAnimation)
    {
        if (isAnimation)
            tween.PlayBackward();
        else
            tween.Rewind();
    }
}
