/*
 * Shows the floors of the night and opens what fits the floor that is clicked. Load asks the
 * server, and OnLoaded takes the new model from GameEventEntity, then either draws the map or goes
 * to the difficulty choice. After a fight, OnLayerResumeFrom first pushes the result; when that
 * closes on a win, it loads again and hands over the floor that was fought, so that its clear
 * effect plays before the map moves on.
 */
using Korvane.Common;
using Korvane.Town.Battle;

namespace Korvane.Town.Live.GameEvent;

/// <summary>One Long Night from dusk to breakfast: a floor after a floor, of which only the lowest that is not won can be played.</summary>
public sealed partial class TownGameEventEncoreEventMapLayer : ViewLayer<EncoreEventMapProperties>
{
    /// <summary>What waits for the first answer.</summary>
    public List<Node> hideObjectsOnInitial = [];

    public EncoreEventScroll scroll = null!;
    [Below] public List<EncoreEventMapQuest> quests = [];
    public Timeline allClear = null!;
    public EncoreEventDifficultyTag difficultyTag = null!;
    public EncoreEventBonus eventBonus = null!;
    public NextPointReward nextPointReward = null!;
    public CommonPushButton tipsButton = null!;
    public CommonPushButton descriptionButton = null!;
    public CommonPushButton rewardButton = null!;
    public CommonPushButton shopButton = null!;
    public CommonPushButton challengeButton = null!;
    public CommonPushButton closeButton = null!;
    public float resultDelayDuration = 0.3f;

    /// <summary>
    /// Holds the opening of the result or the clear effect. ShowReset looks at it so as not to open
    /// its tips in the middle of either.
    /// </summary>
    readonly RoutineSlot presentation = new();
    GameEventRaidInfo? gameEvent;
    /// <summary>
    /// Blank until the first answer, so that the buttons and NextFloorNumber have a model to read.
    /// </summary>
    EncoreEventModel night = new();

    static GameEventEntity Events => EntityRepository.Get<GameEventEntity>();
    int EventId => Properties.EncoreEventId;
    /// <summary>
    /// 0 when no floor is left to play, or before there is a map model. The scroll takes 0 as the
    /// end of the night and lights every zone.
    /// </summary>
    int NextFloorNumber => night.MapModel?.ChallengeableQuest?.Quest.FloorNumber ?? 0;

    protected override void InitializeOnce()
    {
        gameEvent = Events.Find(EventId, RaidType.encore_event, RaidMode.single);
        var link = gameEvent?.GetExternalLink();
        ShowMap(false);
        quests.ForEach(quest => quest.questButton.OnClickUp.AddListener(() => gameEvent.IfOpen(() => OnClickQuest(quest.Model!))));
        challengeButton.OnClickUp.AddListener(() => gameEvent.IfOpen(() => OnClickQuest(night.MapModel!.ChallengeableQuest!)));
        rewardButton.OnClickUp.AddListener(() => night.ShowRewardDialog());
        descriptionButton.Node.SetActive(link?.HasEventDescInformationId() == true);
        descriptionButton.OnClickUp.AddListener(() =>
            ViewDirector.Push("CommonInformationComponent", new CommonInformationProperties { BodyTextId = link!.EventDescInformationId }));
        shopButton.Node.SetActive(link?.HasShopMenuId() == true);
        shopButton.OnClickUp.AddListener(() => OpenShop(link!.ShopMenuId));
        nextPointReward.OnClick.AddListener(() => GameEventUtility.ShowEncoreEventPointRewardDialog(EventId, night.TotalPoint));
        closeButton.OnClickUp.AddListener(() => CloseView());
        InitializeReset();

        // A model of an earlier visit may be that of another day's troupe.
        Events.EncoreEvent = null;
        Load();
    }

    /// <summary>
    /// The type of the properties tells which screen was left and how. Any other type changes
    /// nothing here.
    /// </summary>
    protected override void OnLayerResumeFrom(string viewName, Properties? properties)
    {
        switch (properties)
        {
            case PopEncoreEventDifficultSelectProperties:
                Load();
                break;
            case PopBattleProperties or PopEncoreEventMemberSelectProperties:
                ComponentLocator.Get<BgmSwitcher>().SetupBgm("TownGameEventTop");
                presentation.Start(this, OpenResult());
                break;
            // Nothing has been loaded since the fight, so the challengeable floor is still the one
            // that was fought. After Load it would be the next one.
            case EncoreEventLiveResultProperties when night.MapModel?.ChallengeableQuest is { } fought:
                fought.EnemyDetail = null;
                // A defeat loads nothing: the map stays as it was drawn.
                if (night.BattleResponse!.RealtimeBattleResult.IsWin)
                    Load(won: fought);
                break;
        }
    }

    // Without an answer the map would show a night that is no longer the player's.
    void Load(EncoreEventMapQuestModel? won = null) => this.SendToEvent(
        new GameEventEncoreEventRequest { encore_event_id = EventId }, _ => OnLoaded(won), onGivenUp: () => CloseViewWhenOnTop());

    void OnLoaded(EncoreEventMapQuestModel? won)
    {
        night = Events.EncoreEvent!;
        (night.GameEvent, night.EncoreEventId) = (gameEvent, EventId);
        if (!night.IsDifficultySelected)
        {
            GoToDifficultySelect();
            return;
        }
        // Has to come before the drawing below, which takes MapModel to be there.
        night.UpdateMapModel();
        ShowMap(true);
        difficultyTag.Setup(night.SelectedDifficulty);
        eventBonus.SetupBonus(night.BonusInfo);
        nextPointReward.Setup(GameEventUtility.EncoreEventPointRewardCellModels(EventId, night.TotalPoint), night.TotalPoint);
        challengeButton.Node.SetActive(!night.MapModel!.IsAllCleared);
        // The quests still carry the models of the previous load, as ShowQuests has not run yet,
        // and won comes from that load too. Drawing the quests before this search would lose the
        // match and with it the clear effect.
        if (quests.Find(quest => won is not null && quest.Model == won) is { } cleared)
            presentation.Start(this, PlayQuestClear(cleared));
        else
        {
            ShowProgress(isMoving: false);
            // Here the sign simply stands there; after a win PlayQuestClear plays it as an effect
            // instead.
            allClear.Node.SetActive(night.MapModel.IsAllCleared);
        }
        FollowReset();
    }

    void ShowMap(bool isShown)
    {
        hideObjectsOnInitial.ForEach(part => part.SetActive(isShown));
        allClear.Node.SetActive(false);
    }

    void ShowQuests(bool isBeckoning)
    {
        // Quests are matched to floors by their order. With 10 floors and 12 quests the last two
        // get null and hide themselves.
        foreach (var (index, quest) in quests.Index())
            quest.Setup(night.MapModel!.QuestModels.ElementAtOrDefault(index), night.SelectedDifficulty, isBeckoning);
    }

    void ShowProgress(bool isMoving)
    {
        ShowQuests(isBeckoning: true);
        scroll.SetScrollPosition(NextFloorNumber, isMoving);
        scroll.LightZoneOf(NextFloorNumber, isMoving);
    }

    /// <summary>
    /// First the won floor is drawn as cleared while the next one does not beckon yet. After the
    /// effect has run its length, the next floor lights up and the scroll glides to it. Taps are
    /// blocked until the routine ends.
    /// </summary>
    IEnumerator PlayQuestClear(EncoreEventMapQuest cleared)
    {
        using var block = this.BlockTaps();
        ShowQuests(isBeckoning: false);
        TimelinePlayer.PlayEffect(cleared.clearDirector);
        yield return Wait.Seconds(cleared.clearDirector.Duration);
        ShowProgress(isMoving: true);
        if (night.MapModel!.IsAllCleared)
            TimelinePlayer.PlayEffect(allClear);
    }

    IEnumerator OpenResult()
    {
        using var block = this.BlockTaps();
        using var secrecy = this.SuppressRankUp();
        yield return Wait.Seconds(resultDelayDuration);
        ViewDirector.Push("TownGameEventEncoreEventLiveResult", new EncoreEventLiveResultProperties { EncoreEvent = night });
        // Keeps the tap block and the rank-up secrecy alive until the result has finished opening;
        // both end with the routine.
        yield return Wait.Until(() => ViewDirector.IsIdle);
    }

    /// <summary>
    /// A locked floor shows its rival, a cleared one its history, and what remains is the floor to
    /// play. If floors 1 to 3 are won, 4 leads to the cast and 5 only to the rival's information.
    /// </summary>
    void OnClickQuest(EncoreEventMapQuestModel floor)
    {
        if (floor.IsLocked)
            night.RequestAndPushRivalInformation(floor, this);
        else if (floor.IsCleared)
            ViewDirector.Push("TownGameEventHistoryDialog", new EncoreEventHistoryProperties
            {
                RaidId = EventId, RaidType = RaidType.encore_event, RaidMode = RaidMode.single, EncoreEventQuestId = floor.Quest.Id,
            });
        else if (night.HasUnits)
            OpenMemberSelect(floor);
        else
            this.SendToEvent(new GameEventEncoreEventUnitListRequest { encore_event_id = EventId }, _ => OpenMemberSelect(floor));
    }

    void OpenShop(int menuId) => ShopLink.Open(this, ShopMenuType.exchange, menuId);

    void OpenMemberSelect(EncoreEventMapQuestModel floor) => ViewDirector.Push(
        "TownGameEventEncoreEventMemberSelect",
        new EncoreEventMemberSelectProperties { EncoreEventId = EventId, EncoreEventMapQuest = floor });

    /// <summary>
    /// Clears what belongs to the old night: the shared model, the stored cast and the countdown.
    /// The night field is kept, which is why TotalPoint can still be passed on. The way back is
    /// PopEncoreEventDifficultSelectProperties, which loads again.
    /// </summary>
    void GoToDifficultySelect()
    {
        Events.EncoreEvent = null;
        EncoreEventDeck.Forget();
        countdown?.Dispose();
        ShowMap(false);
        ViewDirector.Push(
            "TownGameEventEncoreEventDifficultySelect",
            new EncoreEventDifficultSelectProperties { EncoreEventId = EventId, TotalPoint = night.TotalPoint });
    }
}
