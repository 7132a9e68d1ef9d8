/*
 * Runs the screen of an area tour: pick an area, see its quests, start a battle, and watch what
 * the battle has opened. InitializeOnce wires the taps and picks the first area; the selector's
 * ViewUpdated then fills the quest list. On a return Refresh reads the event again, and a raised
 * isSequenceDue lets AreaSequence run once the appear animation is over. That sequence plays the
 * due scenes first and shows the area openings after them. Until then a newly opened area and its
 * quests are drawn locked though they are open.
 */
namespace Korvane.Town.Live.GameEvent;

/// <summary>On Tour: the areas, the quests of the chosen one, and after each battle whatever scenes and openings it has brought.</summary>
public sealed class TownGameEventAreaEventQuestSelectLayer : ViewLayer<AreaEventQuestListProperties>
{
    const float AreaOpenBeforeAreaDisplayTime = 0.3f;

    public Text nameText = null!;
    public UITextureLoader backdrop = null!;
    public AreaEventAreaSelector areaSelector = null!;
    public QuestLadder questSelector = null!;
    public AreaEventsAdvManager advManager = null!;
    public GameEventQuestChallengeCount challengeCount = null!;
    public NextPointReward nextReward = null!;
    public EventCastSummary cast = null!;
    public CommonPushButton closeButton = null!;

    readonly RoutineSlot areaSequence = new();
    GameEventRaidInfo gameEvent = null!;
    AreaEventAreaSelectorModel areas = null!;
    /// <summary>
    /// Up from the start so that the first appearance runs the sequence; raised again by a return
    /// from the result view or by a newly opened area, and lowered in AreaSequence when no scene is
    /// left to play.
    /// </summary>
    bool isSequenceDue = true;

    int[] ClearedQuestIds => gameEvent.area_event.cleared_quest_ids;

    protected override void InitializeOnce()
    {
        gameEvent = Properties.GameEvent!;
        // The areas open anew with each tour. Its scenes, once seen, are not forced on the player again.
        gameEvent.GameEvent!.ForgetEarlierRun(PlayerPrefsKeys.AreaOpen);
        areas = new(gameEvent.GameEvent.AsAreaEvent()!, ClearedQuestIds);
        nameText.Value = gameEvent.GameEvent!.NameOneliner();
        closeButton.OnClickUp.AddListener(() => CloseView());
        cast.editButton.OnClickUp.AddListener(() => GameEventUtility.OpenDeckEditor(RaidType.area_event, gameEvent.raid_id));
        nextReward.OnClick.AddListener(() =>
            GameEventUtility.ShowAreaEventPointRewardDialog(gameEvent.raid_id, gameEvent.area_event.total_point));
        this.WhileOnTop<AreaEventAreaCellClickMessage>(Broker.Default, message =>
        {
            areaSelector.SelectCell(message.Model);
            SayWhyLocked();
        });
        this.WhileOnTop<AreaEventAreaStoryClickMessage>(Broker.Default, message => advManager.Replay(message.Model.Area.Id));
        this.WhileOnTop<GameEventQuestListCellClickLockMessage>(Broker.Default, _ => SayWhyLocked());
        this.WhileOnTop<GameEventQuestListCellClickMessage>(Broker.Default, message => gameEvent.IfOpen(() => Start(message.QuestID)));
        areaSelector.ViewUpdated.AddListener(SetupQuestList);
        areaSelector.Setup([.. Enumerable.Reverse(areas.AreaModels)]);
        Refresh();
        // The area kept in Properties wins, then the model's previous focus, then the last area,
        // which the reversed list above puts first.
        areaSelector.SelectCell(Array.Find(areas.AreaModels, area => area.Area.Id == Properties.AreaId)
            ?? areas.PrevFocusModel ?? areas.AreaModels.LastOrDefault());
    }

    protected override void OnLayerResumeFrom(string viewName, Properties? properties)
    {
        // The scene manager comes first: it records the scene just closed and may push the next,
        // and IsRunning must be right when the appear animation ends.
        advManager.OnResumeFrom(viewName);
        if (properties.OpenResultIfFought())
            return;
        isSequenceDue |= viewName == GameEventLiveResultProperties.ViewName;
        Refresh();
        SetupQuestList();
        if (!gameEvent.IsDirty)
            return;
        gameEvent.UnsetDirty();
        Broker.Default.Publish(new SuppressHotdealMessage(false));
    }

    // A routine ends when a scene covers the screen, so the sequence begins anew after each until it has run through.
    protected override void OnFinishAppearAnimation()
    {
        if (isSequenceDue && !advManager.IsRunning && View is { IsTopView: true })
            areaSequence.Start(this, AreaSequence());
    }

    void Refresh()
    {
        var points = gameEvent.area_event.total_point;
        areas.Refresh(ClearedQuestIds);
        var opened = areas.NewlyOpened;
        // Newly opened areas keep their lock on screen until AreaSequence has saved them as viewed
        // and refreshed.
        Array.ForEach(areas.AreaModels, area => area.IsLockedForDisplay = opened.Contains(area));
        isSequenceDue |= opened is not [];
        areaSelector.RefreshView();
        challengeCount.Setup(gameEvent);
        cast.Setup(GameEventUtility.EventDeck);
        nextReward.Setup(GameEventUtility.AreaEventPointRewardCellModels(gameEvent.raid_id, points), points);
    }

    void SetupQuestList()
    {
        var area = areaSelector.SelectionModel;
        Properties.AreaId = area?.Area.Id ?? 0;
        var quests = new TowerStageListModel(area?.Area.Quests ?? [], RaidType.area_event, gameEvent.raid_id, ClearedQuestIds);
        Array.ForEach(quests.Models, quest => quest.IsLockedForDisplay = area!.IsLocked || area.IsLockedForDisplay);
        questSelector.Setup(quests.Models, quests.FirstViewModel);
        backdrop.Show(area?.BannerPath ?? "");
    }

    IEnumerator AreaSequence()
    {
        using var block = this.BlockTaps();
        advManager.TryPlayAdvs(gameEvent.raid_id, [.. areas.Playable.Select(area => area.Area.Id)], ClearedQuestIds);
        // The due flag stays up here, so the next appearance asks again; a scene seen to its end
        // has been saved by then, and the openings get their turn once none is left.
        if (advManager.IsRunning)
            yield break;
        isSequenceDue = false;
        if (areas.NewlyOpened is not [var latest, ..] opened)
            yield break;
        yield return Wait.Seconds(AreaOpenBeforeAreaDisplayTime);
        areaSelector.SelectCell(latest);
        yield return Wait.Seconds(areaSelector.scrollSeconds);
        // Saved before Refresh, which asks NewlyOpened again to decide which areas are still drawn
        // locked.
        areas.SaveToViewedCurrentOpenedAreas();
        Refresh();
        SetupQuestList();
        yield return Broker.Default.PublishAwaited(new AreaEventPlayAreaOpenMessage([.. opened.Select(area => area.Area.Id)]));
    }

    void SayWhyLocked()
    {
        // Asks IsLocked and not IsLockedForDisplay: an area that only waits for its opening gives
        // no toast.
        if (areaSelector.SelectionModel is { IsLocked: true } area)
            this.ShowToast(area.GetUnlockConditionToast());
    }

    void Start(int questId)
    {
        // With tries left the party choice opens; with none left but more to be had, the dialog
        // for adding some; else only a toast.
        if (gameEvent.HasRemainsChallengeCount)
            ViewDirector.Push("TownGameEventCorpsChoice", new GameEventCorpsChoiceProperties { RaidQuestId = questId }.For(gameEvent));
        else if (gameEvent.CanAddChallengeCount)
            challengeCount.PushAddCountDialog(toastIfRemainingAddCount: true);
        else
            GameEventChallengeCountUtility.ShowChallengeCountShortenToast();
    }
}
