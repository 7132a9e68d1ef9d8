namespace Korvane.Town.Member.Top;

/// <summary>A performer's large picture, out of focus, to stand behind them.</summary>
public sealed class MemberTopBackground : Component
{
    public UITextureLoader targetImage = null!;

    public void Setup(int subUnitId) => targetImage.Show(PathType.AvatarLarge, subUnitId);
}
