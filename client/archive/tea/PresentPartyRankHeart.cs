namespace Korvane.Town.PresentParty;

/// <summary>A rank in a heart. Its states are "max", and "rankUp" for a rank that a gift would bring.</summary>
public sealed class PresentPartyRankHeart : Component
{
    public Text rankText = null!;

    public void Setup(PresentPartyRankData? rank, bool isRankUp = false)
    {
        var isMax = rank is { IsMaxRank: true };
        rankText.Value = LocalizationText.Format(isMax ? "PresentPartyRankHeart-Max" : "PresentPartyRankHeart-01", rank?.Rank ?? 0);
        Node.SetState("max", isMax);
        Node.SetState("rankUp", isRankUp);
    }
}
