/*
 * Shows one ranking of a raid boss in a dialog, together with its prizes. The caller fills the
 * properties, and InitializeOnce turns them into a RaidRankingListModel that feeds both lists.
 * IsDamageRanking decides the score, the texts and the reward table, so it must agree with the
 * groups passed in.
 */
namespace Korvane.Town.Live.GameEvent;

public sealed class GameEventRaidBossRankingProperties : Properties
{
    public int RaidBossId { get => Get<int>("KeyRaidBossId"); set => Set("KeyRaidBossId", value); }
    public bool IsDamageRanking { get => Get<bool>("KeyIsDamageRanking"); set => Set("KeyIsDamageRanking", value); }
    public long Damage { get => Get<long>("KeyDamage"); set => Set("KeyDamage", value); }
    public int Point { get => Get<int>("KeyPoint"); set => Set("KeyPoint", value); }
    public int Rank { get => Get<int>("KeyRank"); set => Set("KeyRank", value); }
    public RankingStatus AggregationStatus { get => Get<RankingStatus>("KeyAggregationStatus"); set => Set("KeyAggregationStatus", value); }
    /// <summary>
    /// Unlike the values above, the two arrays are plain properties without a key. They start
    /// empty, so a ranking without entries needs no null.
    /// </summary>
    public GameEventRankingRankingGroup[] RankingGroups { get; set; } = [];
    public GameEventRankingRankingForReward[] RankingGroupsForReward { get; set; } = [];
}

/// <summary>A Deep-Sea Guest's ranking by points, or by damage done alone, and its prizes.</summary>
public sealed class TownGameEventRaidBossRankingLayer : ViewLayer<GameEventRaidBossRankingProperties>
{
    public CommonUniqueDialog dialog = null!;
    public RankingList rankingList = null!;
    public RankingPrizeList rewardList = null!;

    /// <summary>From this place on, the list opens at the player's.</summary>
    public int scrollToStartRank = 5;

    protected override void InitializeOnce()
    {
        var (bag, isDamage) = (Properties, Properties.IsDamageRanking);
        // The player's own entry is put together from the properties: rank 0 stands for not being
        // ranked, and the score is the damage or the points, whichever this ranking counts.
        var mine = new GameEventRankingEventMyRanking
        {
            is_ranked_in = bag.Rank != 0, rank = bag.Rank, score = isDamage ? bag.Damage : bag.Point, RankingStatus = bag.AggregationStatus,
        };
        var model =
            new RaidRankingListModel(mine, bag.RankingGroups, bag.RankingGroupsForReward, isDamage ? "guest.damage" : "kinds.points");
        rankingList.Show(model.Lines, model.MyLine, model.IsCounting ? "TownGameEventRankingLayer-Aggregate" : "ranking.none");
        rewardList.Show([.. Prizes(model)], model.MyPlace);
        // With the default of 5, place 4 leaves the list where it opens and place 5 scrolls.
        if (model.MyPlace >= scrollToStartRank)
            rankingList.ScrollToPlace(model.MyPlace);
        dialog.OnClosed.AddListener(() => CloseView());
        dialog.Open(new(LocalizationText.Get(isDamage ? "guest.ranking.damage" : "guest.ranking.points")));
    }

    /// <summary>
    /// Takes the rows of this boss with a visible border from the table of the current kind. The
    /// query is lazy and runs when InitializeOnce spreads it into an array.
    /// </summary>
    IEnumerable<RankingPrize> Prizes(RaidRankingListModel model) => Properties.IsDamageRanking
        ? MasterDataManager.Current.RaidBossDamageRankingRewardGroup
            .Where(range => range.RaidBossId == Properties.RaidBossId && range.VisibleRankingBorder)
            .Select(range => model.Prize(range.FromRank, range.ToRank, range.Rewards, isCurrent: true))
        : MasterDataManager.Current.RaidBossRankingRewardGroup
            .Where(range => range.RaidBossId == Properties.RaidBossId && range.VisibleRankingBorder)
            .Select(range => model.Prize(range.FromRank, range.ToRank, range.Rewards, isCurrent: true));
}
