namespace Pellox.Common;

/// <summary>A rank with leading zeros, which are a text of their own so that they can be fainter.</summary>
public sealed class RankUpText : Component
{
    public int digits = 3;
    public Text zeroPaddingText = null!;
    public Text rankText = null!;

    public void Setup(int rank)
    {
        zeroPaddingText.SetOrHide(new string('0', Math.Max(0, digits - rank.ToString().Length)));
        rankText.Set(rank);
    }
}
