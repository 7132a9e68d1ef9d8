/*
 * Shows ranking lines or prizes for the list that ShownId picks from the dialog's tab and the
 * filtered Headliner. Load draws at once what is known and asks the server when that id has no
 * model in lists yet; Keep stores the answer and draws again. The inner and term tabs call Redraw
 * alone, since one model serves them all. OnLayerPause writes the present choice back into
 * Properties, from which InitializeOnce and OnLayerAppearOnce take the starting tabs.
 */
using static Korvane.Town.Live.GameEvent.GameEventTopRankingEvent;

namespace Korvane.Town.Live.GameEvent;

/// <summary>The Grand Bill's rankings, of all troupes and of each Headliner's, and what the places of either term win.</summary>
public sealed class TownGameEventRankingLayer : ViewLayer<GameEventRankingProperties>
{
    public enum TabType { Total, Recommend }

    public enum InnerTabType { Ranking, Reward }

    public enum TermTabType { Qualifying, Final }

    public CommonUniqueDialog dialog = null!;
    public CommonPushButtonGroup innerTabs = null!;
    public CommonPushButtonGroup termTabs = null!;
    public CommonPushButton filterButton = null!;
    public RankingList rankingList = null!;
    public RankingPrizeList rewardList = null!;

    // By the Headliner's id; that of all troupes has 0.
    readonly Dictionary<int, RaidRankingListModel> lists = [];
    /// <summary>
    /// Kept while the tab of all troupes is shown, so a return to the other tab finds the same
    /// Headliner.
    /// </summary>
    int displayRankingRecommendId;

    static MasterDataManager Tables => MasterDataManager.Current;
    int EventId => Properties.RankingEventId;
    int ShownId => (TabType)dialog.ViewTabIndex == TabType.Recommend ? displayRankingRecommendId : 0;
    /// <summary>
    /// Without a selected button the comparison is false, here and in IsFinalShown, so the rankings
    /// and the qualifying term count as shown.
    /// </summary>
    bool IsRewardsShown => innerTabs.SelectButton?.Index == (int)InnerTabType.Reward;
    bool IsFinalShown => termTabs.SelectButton?.Index == (int)TermTabType.Final;

    protected override void InitializeOnce()
    {
        displayRankingRecommendId = Properties.SelectRecommendId;
        // Both groups are set before their listeners exist, so this can't call Redraw while the
        // dialog is still unopened.
        termTabs.SelectedIndex((int)Properties.TermTabType);
        innerTabs.SelectedIndex((int)Properties.InnerTabType);
        termTabs.OnValueChanged.AddListener(_ => Redraw());
        innerTabs.OnValueChanged.AddListener(_ => Redraw());
        filterButton.OnClickUp.AddListener(() =>
            ViewDirector.Push("TownGameEventRecommendMemberSelect", new GameEventRecommendMemberSelectProperties
            {
                TitleLocalizeKey = "TownGameEventTopLayer-SelectRankingTitle",
                RankingEventId = EventId,
                SelectCharacterId = displayRankingRecommendId,
            }));
        dialog.OnTabChanged.AddListener((_, isOn) =>
        {
            if (isOn)
                Load();
        });
        dialog.OnClosed.AddListener(() => CloseView());
    }

    protected override void OnLayerAppearOnce() => dialog.Open(new(startTabIndex: (int)Properties.TabType));

    protected override void OnLayerPause()
    {
        (Properties.TabType, Properties.SelectRecommendId) = ((TabType)dialog.ViewTabIndex, displayRankingRecommendId);
        Properties.InnerTabType = IsRewardsShown ? InnerTabType.Reward : InnerTabType.Ranking;
        Properties.TermTabType = IsFinalShown ? TermTabType.Final : TermTabType.Qualifying;
    }

    protected override void OnLayerResumeFrom(string viewName, Properties? properties)
    {
        if (properties is not GameEventRecommendMemberSelectExitProperties chosen)
            return;
        displayRankingRecommendId = chosen.SelectRecommendCharacterId;
        Load();
    }

    void Load()
    {
        // Taken once, because the tab or the Headliner may change before the answer comes: Keep
        // files it under the id that was asked for, while Redraw draws whatever is shown by then.
        var id = ShownId;
        Redraw();
        if (lists.ContainsKey(id))
            return;
        // Gets an empty model without a request. The model must exist all the same, since Redraw
        // hides both lists without one.
        if (Properties.Period == Period.QualifyingPrevious)
            Keep(new(), [], []);
        else if (id == 0)
            this.SendToEvent(
                new GameEventRankingEventOverallRankingRequest { ranking_event_id = EventId },
                answer => Keep(answer.my_ranking, answer.ranking_groups, answer.ranking_groups_for_reward));
        else
            this.SendToEvent(
                new GameEventRankingEventBestCharacterRankingRequest { ranking_event_id = EventId, best_character_id = id },
                answer => Keep(answer.my_ranking, answer.ranking_groups, answer.ranking_groups_for_reward));

        void Keep(GameEventRankingEventMyRanking mine, IRankingGroup[] groups, IRankingForReward[] borders)
        {
            lists[id] = new(mine, groups, borders, "kinds.points");
            Redraw();
        }
    }

    void Redraw()
    {
        termTabs.Node.SetActive(IsRewardsShown);
        filterButton.Node.SetActive(ShownId != 0);
        filterButton.LabelText = Tables.RaidRankingEventBestCharacter.FirstOrDefaultWithErrorLog(displayRankingRecommendId)?.DisplayName
            ?? "";
        var model = lists.GetValueOrDefault(ShownId);
        rankingList.Node.SetActive(model is not null && !IsRewardsShown);
        rewardList.Node.SetActive(model is not null && IsRewardsShown);
        if (model is null)
            return;
        if (IsRewardsShown)
            ShowRewards(model);
        else
        {
            rankingList.Show(model.Lines, model.MyLine, Properties.Period == Period.QualifyingPrevious
                ? "TownGameEventRankingLayer-QualifyingPrevious"
                : model.IsCounting ? "TownGameEventRankingLayer-Aggregate" : "ranking.none");
            rankingList.scroll.ScrollToTop();
        }
    }

    void ShowRewards(RaidRankingListModel model)
    {
        var term = IsFinalShown ? RankingTermType.final : RankingTermType.qualifying;
        // The >= binds tighter than the ==, so this asks whether the shown term is the running
        // one. In Period.Final the final tab gives true == true; the qualifying tab gives false ==
        // true, and the list then gets 0 for the player's place.
        var isCurrent = Properties.Period != Period.QualifyingPrevious && IsFinalShown == Properties.Period >= Period.Final;
        IEnumerable<IGameEventRankingEventReward> rows = ShownId == 0
            ? Tables.RaidRankingEventOverallRankingReward
                .Where(row => row.RankingEventId == EventId && row.TermType == term && row.VisibleRankingBorder)
            : Tables.RaidRankingEventBestCharacterRankingReward
                .Where(row => row.BestCharacterId == ShownId && row.TermType == term && row.VisibleRankingBorder);
        // Prizes by post are looked up for the final term alone; the qualifying tab gets an empty
        // list.
        IPhysicalReward[] byPost = !IsFinalShown ? []
            : ShownId == 0 ? Tables.OverallRankingPhysicalReward.AllWith(row => row.RankingEventId, EventId)
            : Tables.BestCharacterRankingPhysicalReward.AllWith(row => row.BestCharacterId, ShownId);
        // Rows with the same FromRanking make one entry, and its end comes from the first of them.
        // A posted prize is added when its range holds the whole entry: one for places 1 to 10
        // goes with 1 to 3 (1 <= 1, 3 <= 10), one for 1 to 2 does not (3 <= 2 fails).
        rewardList.Show(
            [..
                from range in rows.GroupBy(row => row.FromRanking)
                let last = range.First().ToRanking
                select model.Prize(range.Key, last, range, isCurrent) with
                {
                    ByPost = [.. byPost.Where(prize => prize.FromRanking <= range.Key && last <= prize.ToRanking)
                        .Select(prize => prize.RewardName)],
                }],
            isCurrent ? model.MyPlace : 0);
    }
}
