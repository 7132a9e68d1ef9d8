/*
 * Fills two prize dialogs from master data. The achievement dialog first sends a request and then
 * marks which of the player's point rewards have been received; the weekly dialog builds its list
 * at once, for the league given in its properties. Both choose the reward set by season and expand
 * reward groups through GvgRewardItem.Of.
 */
using static Pellox.Town.Live.Gvg.GvgUtility;

namespace Pellox.Town.Live.Gvg;

/// <summary>The prizes for the player's own Festival Points, the highest on top.</summary>
public sealed class TownGvgAchievementRewardDialogLayer : ViewLayer
{
    public CommonUniqueDialog dialog = null!;
    public InfiniteGridScroll gridScroll = null!;
    public Text currentPointText = null!;

    protected override void OnLayerAppearOnce() => this.SendFirst(new BattleListRequest(), _ => Show());

    void Show()
    {
        // Only sets whose season has begun are kept, and the latest wins: with sets from seasons
        // 1, 4 and 9, season 6 uses the one from 4. Without any, the list stays empty.
        var sets =
            MasterDataManager.Current.GvgAchievementReward.Where(row => row.StartSeasonId <= SeasonId).GroupBy(row => row.StartSeasonId);
        CommonPointRewardCellModel[] models =
        [
            .. from row in sets.MaxBy(set => set.Key)?.ToArray() ?? []
               orderby row.AchievementPoint descending
               let reached = War.ReceivedPlayerRewardIds.Contains(row.Id) ? row.AchievementPoint : 0
               select new CommonPointRewardCellModel([.. GvgRewardItem.Of(row.RewardGroupId)], row.AchievementPoint, reached),
        ];
        currentPointText.Set(War.CurrentPlayerTourPoint);
        gridScroll.Fill<CommonPointRewardCell>(cell => cell.Setup(models[cell.Index], PointRewardIconDisplayType.Get));
        gridScroll.Setup(models.Length);
        // Puts the next goal on top. With rows 500, 300 and 100 and only 100 received, two open
        // rows are counted, so index 1, the 300, is shown first. If all are received, Math.Max
        // turns -1 into 0.
        gridScroll.ScrollToViewIndex(Math.Max(0, models.TakeWhile(model => !model.IsClearOrGet).Count() - 1), isFitToTop: true);
        this.OpenUntilClosed(dialog);
    }
}

/// <summary>What the places of a week win in the classes of one league.</summary>
public sealed class TownGvgWeeklyRewardDialogLayer : ViewLayer<TownGvgWeeklyRewardDialogProperties>
{
    public CommonUniqueDialog dialog = null!;
    public RankingPrizeList prizeList = null!;

    protected override void InitializeOnce()
    {
        var tables = MasterDataManager.Current;
        // Takes the last matching row in table order, so the rows need to be sorted by season.
        // Before the first set has begun, the first row serves.
        var set = tables.GvgWeeklyReward.LastOrDefault(row => row.StartSeasonId <= SeasonId) ?? tables.GvgWeeklyReward.FirstOrDefault();
        // May hold several rows, but only the first is added to each prize; with none, the prizes
        // go without a bonus.
        var bonus = tables.GvgWeeklyCharacterBonusReward.Where(row => row.SeasonId == SeasonId && row.WeekNumber == War.CurrentWeekNumber);
        // Higher classes come first, and the ranks ascend within each. Without a reward set no row
        // matches, and the list is empty.
        var prizes =
            from row in tables.GvgWeeklyRewardDetail
            join detail in tables.GvgClassDetail on row.GuildClassType equals detail.GuildClassType
            where row.WeeklyRewardId == set?.Id && detail.GuildClassGroupType == Properties.ClassGroupType
            orderby row.GuildClassType descending, row.Rank
            let things = GvgRewardItem.Of(row.RewardGroupId)
                .Concat(bonus.Take(1).Select(item => new GvgRewardItem(item.ItemType, item.ItemId, row.CharacterBonusRewardQuantity)))
            let note = detail.GuildClassGroupType == GvgClassGroupType.legend ? "war.league.class_from" : "war.league.class"
            select new RankingPrize(row.Rank, row.Rank,
                [.. things.Select(thing => (thing.ItemType, thing.ItemId, (long)thing.ItemQuantity))])
            {
                Note = LocalizationText.Format(note, row.GuildClassType.ToName(), detail.PointRangeFrom, detail.PointRangeTo),
            };
        prizeList.Show([.. prizes], ownPlace: 0);
        this.OpenUntilClosed(dialog);
    }
}

/// <summary>
/// Gives fixed and drawn rewards one common shape. A group id that is not in the table yields no
/// items.
/// </summary>
sealed record GvgRewardItem(ItemType ItemType, int ItemId, int ItemQuantity) : IReward
{
    /// <summary>What is certain, and then what may be drawn.</summary>
    public static IEnumerable<GvgRewardItem> Of(int rewardGroupId) => MasterDataManager.Current.GvgRewardGroup
        .Where(group => group.RewardGroupId == rewardGroupId)
        .SelectMany(group => group.FixedRewards.Select(row => new GvgRewardItem(row.ItemType, row.ItemId, row.Quantity))
            .Concat(group.LotRewards.Select(row => new GvgRewardItem(row.ItemType, row.ItemId, row.Quantity))));
}
