/*
 * Shows the quests of an event or the stages of a tower and keeps them in step with the server.
 * InitializeOnce wires the widgets, and the first appearance asks for the list. RequestQuestList
 * chooses the request by the kind of event, and the response handlers turn the answer into cell
 * models and end in Show, which swaps the list and updates the tries. Later requests come from
 * OnLayerResumeFrom, when another view closes, and from CatchUp, which follows the clock. The
 * event's dirty flag tells a resume that the list has to be fetched again.
 */
using Korvane.Common;

namespace Korvane.Town.Live.GameEvent;

/// <summary>The quests of an event that has a plain list of them, and the landings of the tower.</summary>
public sealed partial class TownGameEventQuestListLayer : ViewLayer<RaidEventQuestListProperties>
{
    public UITextureLoader backgroundImageLoader = null!;
    public AvatarLargeMask opponent = null!;
    public GameEventName gameEventName = null!;
    public InfiniteGridScroll gridScroll = null!;
    public Node emptyQuest = null!;
    public Text partyTotalPower = null!;
    public Node countDownObject = null!;
    public Text timeText = null!;
    public GameEventQuestChallengeCount challengeCount = null!;
    public GameEventDropBonusScroll dropBonus = null!;
    public GameEventPresentChanceTag presentChanceTag = null!;
    public GameEventGuildRanking guildRanking = null!;
    public CommonPushButton closeButton = null!;
    public CommonPushButton skipButton = null!;

    GameEventRaidInfo gameEvent = null!;
    /// <summary>
    /// Rows read this array by their index, so it must change together with the count given to the
    /// grid, as Show does.
    /// </summary>
    IQuestListCellModel[] models = [];
    /// <summary>
    /// The quest pressed last. It has to outlive the dialogs that a press can open, since their
    /// answers do not bring it back.
    /// </summary>
    IQuestListCellModel? selectModel;

    bool CanSkip => gameEvent.GameEvent?.CanSkip == true;

    protected override void InitializeOnce()
    {
        // The rest of the layer uses gameEvent without a null check, so an event that is not
        // listed stops the setup here.
        gameEvent = Properties.GameEvent ?? throw new InvalidOperationException($"No {Properties.RaidType} {Properties.RaidId} is listed.");
        closeButton.OnClickUp.AddListener(() => CloseView());
        skipButton.Node.SetActive(CanSkip);
        skipButton.SetStateOn(CanSkip && GameEventBattlePlaySettings.IsSkip, isIgnoreEvent: true);
        skipButton.OnClickUp.AddListener(() =>
        {
            GameEventBattlePlaySettings.SetIsSkip(skipButton.IsOn);
            // The rows read the switch when they are filled, so redrawing them is enough and no
            // request is needed.
            gridScroll.Refresh();
        });
        // The callback looks up models at the time a row is filled, so it follows each list that
        // Show puts in place.
        gridScroll.Fill<GameEventQuestListCell>(cell => cell.Setup(
            models[cell.Index], Properties.RaidType, EntityRepository.Get<GameEventEntity>().PromotionLevel, skipButton.IsOn));
        this.WhileOnTop<GameEventQuestListCellClickMessage>(Broker.Default, message => OnClickQuestCell(message.QuestID));
        Node.SetKind(Properties.RaidType);
        backgroundImageLoader.ShowPlaceOf(Properties.RaidId);
        guildRanking.Setup(gameEvent);
        gameEventName.SetupForDeckEdit(Properties.RaidId, Properties.RaidType);
        challengeCount.Setup(gameEvent);
        // Tries that are bought for their own sake are not meant for the quest that was pressed last.
        challengeCount.addCountButton.OnClickUp.AddListener(() => selectModel = null);
        StartCountDown();
        this.FollowClock(CatchUp);
    }

    protected override void OnLayerAppearOnce() => RequestQuestList(isScrollToViewIndex: true);

    protected override void OnLayerAppear()
    {
        // Read at each appearance, because the deck can be edited in a view opened from here.
        partyTotalPower.Set(GameEventUtility.EventDeck?.TotalBattlePoint ?? 0);
        dropBonus.Setup(Properties.RaidType, Properties.RaidId);
        presentChanceTag.Setup(gameEvent, hideWhenNotAppear: true);
    }

    /// <summary>
    /// Goes on from whatever the closed view answered. Cases that end in return skip the clearing
    /// of the dirty flag and the message at the bottom; those that end in break reach both. The
    /// order of the cases counts, as the same result can match several.
    /// </summary>
    protected override void OnLayerResumeFrom(string viewName, Properties? properties)
    {
        if (properties.OpenResultIfFought())
            return;
        switch (properties)
        {
            case PopCommonDialogProperties { ViewName: DeckBonusReminder.DeckEditConfirmViewName } answer:
                // Any answer but the primary one means to go on with the deck as it is, so the
                // pressed quest is taken up again.
                if (answer.ClickButtonType == ViewButtonType.Primary)
                    gameEventName.OnClickDeckEdit();
                else
                    OnClickQuest();
                return;
            case PopCommonBattleSkipDialogProperties { SkipCount: > 0 } skip:
                RequestSkip(skip.SkipCount);
                return;
            // When the tries are used up, adding more is offered first, if the present chance is
            // active and tries can be added. Failing that, the list closes, unless the event
            // allows skipping: then the general case below fetches it again.
            case GameEventLiveResultProperties { IsOutOfTries: true }
                when gameEvent.IsPresentChanceActive && gameEvent.CanAddChallengeCount:
                challengeCount.PushAddCountDialog();
                return;
            case GameEventLiveResultProperties { IsOutOfTries: true } when !CanSkip:
                CloseView();
                return;
            case GameEventLiveResultProperties result:
                // After a skip the player keeps their place in the list; after a battle that was
                // fought it may scroll to the next open stage.
                RequestQuestList(isScrollToViewIndex: !result.IsSkipResult);
                break;
            case not null when GameEventChallengeCountUtility.IsAddCountAnswer(properties):
                OnResumeFromAddCount();
                break;
            default:
                if (gameEvent.IsDirty)
                    RequestQuestList(isScrollToViewIndex: true);
                break;
        }
        // Cleared after the switch, because the default case and OnResumeFromAddCount still have
        // to read it.
        gameEvent.UnsetDirty();
        Broker.Default.Publish(new SuppressHotdealMessage(false));
    }

    void OnResumeFromAddCount()
    {
        // With a cleared quest selected and skipping on, the player is led straight back to the
        // skip dialog. Tries added through the button leave selectModel null, so this test fails
        // and the list is just fetched again in place.
        if (gameEvent.IsDirty && CanSkipSelectQuest)
            PushSkipDialog();
        else if (!CanSkip && !gameEvent.HasRemainsChallengeCount)
            CloseView();
        else if (gameEvent.IsDirty)
            RequestQuestList(isScrollToViewIndex: false);
    }

    void CatchUp()
    {
        // If the event is closed or inactive the first call has already dealt with it, and nothing
        // is requested.
        if (!gameEvent.RaiseIfNotOpenOrNotActive() && gameEvent.IsNeedsRefresh)
            RequestQuestList(isScrollToViewIndex: false);
    }

    void RequestQuestList(bool isScrollToViewIndex)
    {
        // Cleared on sending as well as in Show, so that a resume does not ask a second time while
        // the answer is on its way.
        gameEvent.UnsetDirty();
        var (id, type, mode) = (gameEvent.raid_id, gameEvent.raid_type, gameEvent.raid_mode);
        // The callback may close the screen just as long as it has no rows. Once a list is up,
        // null is passed and the old rows stay.
        Action? closeIfEmpty = models.Length == 0 ? () => CloseViewWhenOnTop() : null;
        if (Properties.RaidType == RaidType.tower)
            this.SendToEvent(
                new GameEventTowerRequest { tower_id = id }, response => OnResponseTower(response, isScrollToViewIndex), closeIfEmpty);
        else if (gameEvent.IsGuildEvent)
            this.SendToEvent(
                new GameEventGuildEventListRequest { raid_id = id, raid_type = type, raid_mode = mode }, OnResponseGuildList, closeIfEmpty);
        else
            this.SendToEvent(
                new GameEventQuestListRequest { raid_id = id, raid_type = type, raid_mode = mode }, OnResponseQuestList, closeIfEmpty);
    }

    void OnResponseQuestList(GameEventQuestListResponse response) =>
        ShowByLevel([.. response.quests.Select(quest => new QuestListCellModel(quest, Properties.RaidId))], response.challenge_count);

    void OnResponseGuildList(GameEventGuildEventListResponse response)
    {
        // The standings are written to the event first, because the ranking widget is set up from
        // the event and not from the response.
        var (guild, overkillableId) = (gameEvent.guild_event, gameEvent.GameEvent.AsRaidGuildEvent()?.OverkillableQuestId);
        (guild.total_guild_point, guild.rank, guild.ranking_status) = (response.total_guild_point, response.rank, response.ranking_status);
        guildRanking.Setup(gameEvent);
        var quests =
            from quest in response.quests
            select new RaidGuildEventQuestListCellModel(quest, isOverkillable: quest.id == overkillableId, Properties.RaidId);
        ShowByLevel([.. quests], response.challenge_count);
    }

    /// <summary>
    /// Highest level on top, with equal levels in the server's order. The opponent is taken from
    /// the unsorted list: levels 1, 2, 3 are shown as 3, 2, 1, and the portrait is that of level 1.
    /// </summary>
    void ShowByLevel(IQuestListCellModel[] quests, GameEventChallengeCount tries) =>
        Show([.. quests.OrderByDescending(quest => quest.ChallengeLevel)], quests.FirstOrDefault(), tries);

    void OnResponseTower(GameEventTowerResponse response, bool isScrollToViewIndex)
    {
        // The server sends just the ids of the cleared stages; the stages themselves come from the
        // game data.
        var stages = MasterDataManager.Current.TowerStage.AllWith(stage => stage.TowerId, Properties.RaidId);
        var tower = new TowerStageListModel(stages, Properties.RaidType, Properties.RaidId, response.cleared_stage_ids);
        Show([.. tower.Models], tower.FirstViewModel, response.challenge_count);
        // Leaves one row visible above the highest open stage: index 4 scrolls to 3, and index 0
        // stays at 0. If no stage is open IndexOf gives -1, and Max turns the resulting -2 into 0.
        // It must follow Show, which tells the grid how many rows there are.
        if (isScrollToViewIndex)
            gridScroll.ScrollToViewIndex(Math.Max(0, Array.IndexOf(tower.Models, tower.FirstViewModel) - 1), isFitToTop: true);
    }

    void Show(IQuestListCellModel[] quests, IQuestListCellModel? featured, GameEventChallengeCount tries)
    {
        models = quests;
        emptyQuest.SetActive(models.Length == 0);
        gridScroll.Setup(models.Length);
        // Without a featured quest the portrait is left as it was.
        if (featured is not null)
            opponent.Setup(featured.QuestBannerThumbnailId);

        // Tries may have come back since the list of events was fetched.
        gameEvent.UpdateRemainingChallenge(tries.remaining_count, tries.is_unlimited);
        gameEvent.UnsetDirty();
        GameEventEntity.PublishMessage();
    }

    void StartCountDown()
    {
        var hasCountdown = Properties.RaidType.IsLimitedOpenTime(Properties.RaidMode);
        countDownObject.SetActive(hasCountdown);
        if (!hasCountdown)
            return;
        var endAt = gameEvent.NextClosing();
        // Runs at once so that the text is right before the first second has passed, and is tied
        // to the layer so that it does not outlive it.
        Timers.Every(1, UpdateTimeText, atOnce: true).AddTo(this);

        void UpdateTimeText()
        {
            // The doors may have shut and opened again meanwhile.
            if (!(endAt > ServerDateTime.Now))
                endAt = gameEvent.NextClosing();
            // With no closing time known the difference is null and the text shows zeros. The
            // negated comparison above is true for null as well, so NextClosing is asked again at
            // the next tick.
            var rest = endAt - ServerDateTime.Now ?? TimeSpan.Zero;
            timeText.FormatLive(rest.Hours, rest.Minutes, rest.Seconds);
        }
    }
}
