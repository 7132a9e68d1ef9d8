/*
 * Runs the ranking event's page on the event top. Show finds the event's row and calls Refresh,
 * which asks the server for the index; OnIndex stores the answer, copies its tries and bonus into
 * the event, turns the page on and draws it with Redraw. Later calls of Refresh draw from the
 * stored index unless the player's ranking is marked dirty. The index is null until the first
 * answer, and Redraw does nothing without it. A caller can watch IsRequestFinished, which also
 * turns true when the request is given up.
 */
using Pellox.Town.Home;

namespace Korvane.Town.Live.GameEvent;

/// <summary>The Grand Bill's page of the event top: the terms, the player's two places, and their Headliner.</summary>
public sealed partial class GameEventTopRankingEvent : GameEventTopRankingPanel
{
    /// <summary>
    /// The order carries meaning: GetPeriod casts zone 1 to QualifyingPrevious and zone 5 to End,
    /// and checks such as period &gt;= Final rely on it. The names end up in the localization keys
    /// of periodText, so a new name needs a new key.
    /// </summary>
    public enum Period { QualifyingPrevious, Qualifying, FinalPrevious, Final, End }

    public Text nameText = null!;
    public Text periodText = null!;
    public GameEventTopMyRanking totalRanking = null!;
    public GameEventTopMyRanking recommendRanking = null!;
    public Text qualifyingDatesText = null!;
    public Text finalDatesText = null!;
    public NextPointReward nextReward = null!;
    public GameEventQuestChallengeCount remainingChallenge = null!;
    public GameEventPresentChanceTag presentChanceTag = null!;
    public Node procedure = null!;
    public Text requestLimitText = null!;
    public CommonPushButton requestButton = null!;
    public CommonPushButton rankingRewardButton = null!;
    public CommonPushButton rankingShopButton = null!;
    public CommonPushButton tipsButton = null!;
    public CommonPushButton historyButton = null!;
    public CommonPushButton gachaButton = null!;
    public CommonPushButton startButton = null!;
    public CommonPushButton closeButton = null!;

    /// <summary>
    /// Set by Show, and only to a row that has both terms; Redraw reads their dates without a
    /// check.
    /// </summary>
    RaidRankingEventData rankingEvent = null!;
    RaidMode raidMode;
    GameEventRankingEventIndexResponse? index;
    bool isRequestFinished;

    public override bool IsRequestFinished => isRequestFinished;

    static GameEventEntity Events => EntityRepository.Get<GameEventEntity>();
    GameEventRaidInfo? GameEvent => Events.FindOrNull(rankingEvent.Id, RaidType.ranking_event, raidMode);
    IRankingEventExternalLink? Link => rankingEvent.FindCurrentTerm();

    /// <summary>A term includes its first instant, and not its last.</summary>
    public static Period GetPeriod(RaidRankingEventData rankingEvent) => (Period)(rankingEvent.OfCurrentRankingEventZone() - 1);

    public override void Show(int raidId, RaidMode raidMode)
    {
        if (RaidType.ranking_event.ToGameEvent(raidId).AsRankingEvent() is not { QualifyingTerm: not null, FinalTerm: not null } row)
        {
            Log.Error($"ID:{raidId}のランキングマスターデータがありません。");
            // Marks the request as finished though none was sent, so that whoever waits on
            // IsRequestFinished is let go.
            FinishRequest();
            return;
        }
        (rankingEvent, this.raidMode) = (row, raidMode);
        Refresh(initialize: true);
    }

    public override void Refresh(bool initialize)
    {
        if (!initialize && !Events.IsDirtyMyRanking)
        {
            Redraw();
            return;
        }
        (isRequestFinished, Events.IsDirtyMyRanking) = (false, false);
        // The dirty mark is already off when the request leaves, so one set while it is under way
        // survives until the next Refresh.
        this.Send(
            new GameEventRankingEventIndexRequest { ranking_event_id = rankingEvent.Id, raid_mode = (int)raidMode },
            OnIndex, OnErrorResponse, onGivenUp: FinishRequest);
    }

    public override void Close()
    {
        Node.SetActive(false);
        OnClose?.Invoke();
    }

    protected override void OnCreated()
    {
        var town = TownBroker.Current;
        closeButton.OnClickUp.AddListener(Close);
        changeRecommendButton.OnClickUp.AddListener(OnClickChangeRecommendButton);
        requestButton.OnClickUp.AddListener(OnClickRequest);
        nextReward.OnClick.AddListener(() =>
            GameEventUtility.ShowRankingEventPointRewardDialog(rankingEvent.Id, index!.my_overall_ranking.score));
        gachaButton.OnClickUp.AddListener(() => town.Publish(new GameEventTopClickGachaMessage()));
        tipsButton.OnClickUp.AddListener(() => town.Publish(new GameEventTopClickTipsMessage()));
        historyButton.OnClickUp.AddListener(() => town.Publish(new GameEventTopClickHistoryMessage()));
        startButton.OnClickUp.AddListener(() => town.Publish(new GameEventTopRankingClickStartMessage()));
        rankingShopButton.OnClickUp.AddListener(() => GameEventPresentChanceMain.OpenRankingShop(this, Link));
        totalRanking.rankingButton.OnClickUp.AddListener(() => PushRanking(TownGameEventRankingLayer.TabType.Total, isRewards: false));
        recommendRanking.rankingButton.OnClickUp.AddListener(() =>
            PushRanking(TownGameEventRankingLayer.TabType.Recommend, isRewards: false));
        rankingRewardButton.OnClickUp.AddListener(() => PushRanking(TownGameEventRankingLayer.TabType.Recommend, isRewards: true));
    }

    // The posters have made way already, and come back if there is nothing to show in their place.
    void FinishRequest()
    {
        isRequestFinished = true;
        // A page that is already showing stays open when a renewed request is given up.
        if (!Node.ActiveSelf)
            OnClose?.Invoke();
    }

    void OnIndex(GameEventRankingEventIndexResponse response)
    {
        (index, isRequestFinished) = (response, true);
        // RecommendData takes its id from the index, so the answer has to be stored before this
        // test.
        if (GameEvent is not { } gameEvent || RecommendData is null)
            return;
        // Redraw passes this event to the tries counter and the bonus tag, so both values go in
        // first.
        gameEvent.UpdatePresentChance(response.present_chance);
        gameEvent.challenge_count = response.challenge_count;
        Node.SetActive(true);
        Redraw();
    }

    void Redraw()
    {
        if (index is null || GameEvent is not { } gameEvent)
            return;
        // The period is taken once, so that its name, both places and the Headliner's button agree
        // even if a term ends meanwhile.
        var (period, score) = (GetPeriod(rankingEvent), index.my_overall_ranking.score);
        gameEvent.Refresh();
        nameText.Value = rankingEvent.NameOneliner();
        periodText.SetLocalizationKey($"bill.period.{period}");
        qualifyingDatesText.Format(rankingEvent.QualifyingTerm!.StartAt, rankingEvent.QualifyingTerm.EndAt);
        finalDatesText.Format(rankingEvent.FinalTerm!.StartAt, rankingEvent.FinalTerm.EndAt);
        totalRanking.Setup(period, index.my_overall_ranking);
        recommendRanking.Setup(period, index.my_best_character_ranking);
        nextReward.Setup(GameEventUtility.RankingEventPointRewardCellModels(rankingEvent.Id, score), score);
        remainingChallenge.Setup(gameEvent);
        presentChanceTag.Setup(gameEvent, hideWhenNotAppear: false);
        procedure.SetActive(index.has_physical_reward && rankingEvent.IsWithInPhysicalRewardPeriod);
        requestLimitText.Set(rankingEvent.PhysicalRewardEndAt);
        tipsButton.Node.SetActive(ComponentLocator.Get<HomeEventsManager>().HasEventTips(rankingEvent.Id));
        gachaButton.Node.SetActive(Link?.HasGachaMenuId() == true);
        rankingShopButton.Node.SetActive(Link is { RankingShopMenuId: not 0 });
        // The colour is for the eye; the button's listener publishes the start message without
        // asking IsStartable.
        startButton.SetColor(gameEvent.IsStartable);
        ShowRecommend(period);
    }

    void OnClickRequest()
    {
        // Asked again at the tap, as the period may have ended since the page was drawn.
        if (rankingEvent.IsWithInPhysicalRewardPeriod)
            ViewDirector.Current.Push("TownRealRewardDialog", new RealRewardProperties { RankingEventId = rankingEvent.Id });
        else if (ErrorNameType.KorvaneGameEventRaidNotActiveError.ToErrorData() is { } error)
            OnErrorResponse(error);
    }

    void PushRanking(TownGameEventRankingLayer.TabType tab, bool isRewards)
    {
        var period = GetPeriod(rankingEvent);
        // Rewards open on the Heats only while these run, rankings on the Final only once it has
        // begun. Between the terms, then, the ranking button leads to the Heats and the reward
        // button to the Final. A Heats page selects the Headliner of that term, or the present one
        // if the stored id is 0.
        var isFinal = isRewards ? period != Period.Qualifying : period >= Period.Final;
        ViewDirector.Current.Push("TownGameEventRanking", new GameEventRankingProperties
        {
            RankingEventId = rankingEvent.Id,
            TabType = tab,
            InnerTabType = isRewards ? TownGameEventRankingLayer.InnerTabType.Reward : TownGameEventRankingLayer.InnerTabType.Ranking,
            TermTabType = isFinal ? TownGameEventRankingLayer.TermTabType.Final : TownGameEventRankingLayer.TermTabType.Qualifying,
            Period = period,
            SelectRecommendId = isFinal || index!.qualifying_selected_best_character_id == 0
                ? SelectRecommendId
                : index.qualifying_selected_best_character_id,
        });
    }
}

/// <summary>One of the player's two places in the Grand Bill.</summary>
public sealed class GameEventTopMyRanking : Component
{
    public Text titleText = null!;
    public Text rankText = null!;
    public Text pointText = null!;
    public CommonPushButton rankingButton = null!;

    public void Setup(GameEventTopRankingEvent.Period period, GameEventRankingEventMyRanking myRanking)
    {
        // Three things are needed for a rank: the player is ranked in, the ranking is aggregated,
        // and the Heats have begun. Else RankNone is shown, while the points appear in any case.
        var hasPlace = myRanking is { is_ranked_in: true, RankingStatus: RankingStatus.aggregated }
            && period != GameEventTopRankingEvent.Period.QualifyingPrevious;
        // Between the terms the title is still that of the Heats.
        titleText.Set(LocalizationText.Get(period >= GameEventTopRankingEvent.Period.Final ? "bill.final" : "bill.heats"));
        rankText.Value = LocalizationText.Format(hasPlace ? "RankN" : "RankNone", myRanking.rank);
        pointText.Set(myRanking.score);
    }
}
