namespace Korvane.Town.Gacha;

/// <summary>Brings the page and the buttons in when another gacha is shown.</summary>
public sealed class GachaChangeAnimation : Component
{
    const string Tag = "Change";

    public void PlayAnimation() => UIAnimator.PlayAnimation(Node, Tag);
}
