/*
 * Draws a rank-up gacha's progress as a gauge with one marker for each tier. Setup orders the
 * tiers, takes the last one's draw count as the full length, and copies the prototype marker onto
 * the gauge at each tier's share of that length. The copies are kept only so that the next Setup
 * can destroy them.
 */
namespace Korvane.Town.Gacha;

/// <summary>The tiers of a rank-up gacha along a gauge.</summary>
public sealed class GachaLottery : Component
{
    public Gauge lotteryGageSlider = null!;
    public Text comment = null!;
    [Below, Prototype] public GachaLotteryMarker originalGachaLotteryMarker = null!;

    readonly List<GachaLotteryMarker> cloneMarkers = [];

    /// <summary>By way of a decimal, so that 0.07 is 7 and never 6.</summary>
    public static int Percentage(float rate) => (int)((decimal)rate * 100);

    public void Setup(RankupGachaDetailModel model)
    {
        cloneMarkers.ForEach(marker => marker.Node.Destroy());
        cloneMarkers.Clear();
        GachaRankupGachaTier[] tiers = [.. model.Tiers.OrderBy(tier => tier.tier_number)];
        // At least 1, so that no tiers, or a last count of 0, can't cause a division by zero. With
        // tiers at 10, 30 and 50 and 20 draws played, the gauge stands at 0.4 and the markers at
        // 0.2, 0.6 and 1.
        var last = Math.Max(1f, tiers.LastOrDefault()?.total_tier_count ?? 0);
        lotteryGageSlider.Value = model.TotalPlayedCount / last;
        comment.Format(model.TotalPlayedCount, string.Join(" · ", tiers.Select(tier => tier.total_tier_count)));
        foreach (var tier in tiers)
        {
            var marker = originalGachaLotteryMarker.Copy(lotteryGageSlider.Node);
            marker.Setup(tier, isNext: tier.tier_number == model.CurrentTierNumber, Math.Clamp(tier.total_tier_count / last, 0, 1));
            cloneMarkers.Add(marker);
        }
    }
}

public sealed class GachaLotteryMarker : Component
{
    public Text count = null!;
    public Text probabilityText = null!;

    /// <param name="share">Where it stands on the gauge.</param>
    public void Setup(GachaRankupGachaTier tier, bool isNext, float share)
    {
        // Equal anchors pin the marker to one point, a fraction of its parent's width, so it keeps
        // its place if the gauge is resized.
        Node.Rect.AnchorMin = Node.Rect.AnchorMax = new(share, .5f);
        count.Set(tier.total_tier_count);
        probabilityText.Set(GachaLottery.Percentage(tier.bonus_appearance_rate));
        Node.SetState("sure", tier.bonus_appearance_rate >= 1);
        Node.SetState("next", isNext);
    }
}
