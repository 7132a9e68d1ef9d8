namespace Korvane.Town.PresentParty;

/// <summary>The way to a guest's next rank, and how far a gift would take it. The preview stays within the present rank.</summary>
public sealed class PresentPartyPointGauge : Component
{
    public PresentPartyRankHeart rankHeart = null!;
    public Text nextRankPointText = null!;
    public Gauge gaugeValue = null!;
    public Gauge gaugeValuePre = null!;
    public Text pointIncreaseText = null!;

    public void Refresh(PresentPartyData party, int point, int getPoint = 0)
    {
        var (rank, after) = (party.PointToRank(point), party.PointToRank(point + getPoint));
        var from = rank?.TotalPoint ?? 0;
        var to = party.Ranks.FirstOrDefault(next => next.TotalPoint > point)?.TotalPoint;
        rankHeart.Setup(after, isRankUp: after != rank);
        nextRankPointText.Format(to is null ? from : point, to ?? from);
        pointIncreaseText.SetOrHide(getPoint > 0 ? getPoint : null);
        (gaugeValue.Value, gaugeValuePre.Value) = (ShareOf(point), ShareOf(point + getPoint));

        float ShareOf(int points) => to is { } end ? (float)(points - from) / (end - from) : 1;
    }
}
