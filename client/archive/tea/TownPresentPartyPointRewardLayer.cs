/*
 * Lists the rewards of a party's ranks for one guest and scrolls to where the guest stands. The
 * points come from the properties and decide both the starting row and what each cell is given to
 * compare with its rank.
 */
namespace Korvane.Town.PresentParty;

/// <summary>What each rank gives for one guest, from the highest down.</summary>
public sealed class TownPresentPartyPointRewardLayer : ViewLayer<PresentPartyPointRewardProperties>
{
    const int RowsAhead = 3;

    public CommonUniqueDialog dialog = null!;
    public InfiniteGridScroll scroll = null!;
    public Text currentPointText = null!;

    protected override void OnLayerAppearOnce()
    {
        var (memberId, points) = (Properties.PresentPartyMemberId, Properties.TotalPoint);
        var party = MasterDataManager.Current.PresentParty.FirstOrDefaultWithErrorLog(Properties.PresentPartyId);
        // Ranks that need no points are left out. Reversing puts the highest first because Ranks
        // runs upwards, and an unknown party gives an empty list.
        PresentPartyRankData[] ranks = [.. party?.Ranks.Where(rank => rank.TotalPoint > 0).Reverse() ?? []];
        currentPointText.Set(points);
        scroll.Fill<PresentPartyPointRewardCell>(cell => cell.Setup(ranks[cell.Index], memberId, points));
        scroll.Setup(ranks.Length);
        this.OpenUntilClosed(dialog);
        // Counts the ranks still ahead and leaves three of them in view above the first one
        // reached. With ranks at 1000, 900 and so on down to 100, and 250 points, 8 are ahead, so
        // row 5, the rank at 500, is at the top.
        scroll.ScrollToViewIndex(Math.Max(0, ranks.Count(rank => rank.TotalPoint > points) - RowsAhead), isFitToTop: true);
    }
}

public sealed class PresentPartyPointRewardCell : InfiniteGridCell
{
    public CommonPointRewardCell rewardCell = null!;
    public PresentPartyRankHeart rankHeart = null!;

    public void Setup(PresentPartyRankData rank, int memberId, int points)
    {
        rewardCell.Setup(new CommonPointRewardCellModel(rank.Rewards(memberId), rank.TotalPoint, points), PointRewardIconDisplayType.Get);
        rankHeart.Setup(rank);
    }
}
