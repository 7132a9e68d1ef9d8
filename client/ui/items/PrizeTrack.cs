/*
 * Lays out one stop for each prize and works out how far the gauge is filled. Each stretch between
 * prizes counts the same, so points are measured within their own stretch.
 */
namespace Pellox.Common;

public readonly record struct TrackPrize(long Points, IReward Reward, bool IsTaken);

/// <summary>A gauge with prizes at even distances, however many points lie between them.</summary>
public sealed class PrizeTrack : Component
{
    public Gauge gauge = null!;
    [Prototype] public PrizeTrackStop stop = null!;

    ComponentPool Stops => field ??= new(stop);

    /// <param name="prizes">From the nearest to the farthest.</param>
    public void Setup(long points, IReadOnlyList<TrackPrize> prizes)
    {
        // Stops from the last Setup go back to the pool first, or they would pile up.
        Stops.ReturnAll();
        var (passed, from) = (0f, 0L);
        foreach (var prize in prizes)
        {
            Stops.Get<PrizeTrackStop>().Setup(prize, isReached: points >= prize.Points);
            // With prizes at 100 and 300 and 150 points, the first adds 1 and the second 50 / 200
            // = 0.25, so the gauge stands at 1.25 / 2 = 0.625. The division is reached only with
            // points between from and the prize, so the divisor is above zero.
            passed += points >= prize.Points ? 1 : points > from ? (float)(points - from) / (prize.Points - from) : 0;
            from = prize.Points;
        }
        // Without prizes this is 0 / 1, an empty gauge.
        gauge.Value = passed / Math.Max(1, prizes.Count);
    }
}

public sealed class PrizeTrackStop : Component
{
    public CommonItemTypeThumbnail thumbnail = null!;
    public Node waiting = null!;
    public Text pointsText = null!;

    public void Setup(TrackPrize prize, bool isReached)
    {
        thumbnail.Setup(prize.Reward);
        thumbnail.SetEnableOverlay(prize.IsTaken);
        waiting.SetActive(isReached && !prize.IsTaken);
        pointsText.Set(prize.Points);
    }
}
