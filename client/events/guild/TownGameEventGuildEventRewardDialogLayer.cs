/*
 * Fills the reward dialog of a guild event: the guild's rank with the prizes for each range of
 * places, then its points with the reward steps. Everything is set from the properties in one
 * pass, and the dialog is opened last. The step cells are drawn through a callback that reads the
 * captured array by cell index.
 */
namespace Korvane.Town.Live.GameEvent;

/// <summary>What the guild's place will bring each member, and what its points have brought.</summary>
public sealed class TownGameEventGuildEventRewardDialogLayer : ViewLayer<GuildEventRewardDialogProperties>
{
    public CommonUniqueDialog dialog = null!;
    public Text rankText = null!;
    public RankingPrizeList rankingRewardList = null!;
    public Text totalPointText = null!;
    public InfiniteGridScroll pointRewardList = null!;

    protected override void InitializeOnce()
    {
        var (bag, steps) = (Properties, Properties.PointRewardModels);
        rankText.Value = GameEventGuildRanking.RankWords(bag.Rank, bag.Status);
        rankingRewardList.Show(
            [.. bag.RankingRewardModels.Select(range => new RankingPrize(
                range.FromRanking, range.ToRanking,
                [.. range.Rewards.Select(prize => (prize.ItemType, prize.ItemId, (long)prize.ItemQuantity))]))],
            bag.Status == AggregationStatus.aggregated ? bag.Rank : 0);

        totalPointText.Value = GameEventGuildRanking.PointWords(bag.TotalPoint, bag.Status);
        pointRewardList.Fill<CommonPointRewardCell>(cell => cell.Setup(steps[cell.Index]));
        pointRewardList.Setup(steps.Length);
        // FindIndex gives the first step in array order with IsClearOrGet set, or -1 when there is
        // none.
        pointRewardList.ScrollToReached(Array.FindIndex(steps, step => step.IsClearOrGet));
        this.OpenUntilClosed(dialog);
    }
}
