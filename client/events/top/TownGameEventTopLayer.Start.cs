/*
 * Handles presses of the start button and the ranking event's choice of a best character. A press
 * goes by the selected event's type: ranking and raid boss events open a panel inside this layer,
 * the other types push a view. Pushes go through PushIfOpen and so through CheckCanStart, which
 * refreshes the event and either lets the player on or says why not. Answers from the dialogs come
 * back through OnLayerResumeFrom in the other half of the class, which calls the recommend methods
 * here.
 */
namespace Korvane.Town.Live.GameEvent;

// The red button, and the Grand Bill's way to it.
public sealed partial class TownGameEventTopLayer
{
    void WireStarts()
    {
        topStartButton.startButton.OnClickUp.AddListener(OnClickStart);
        this.WhileShown<GameEventTopRankingClickStartMessage>(TownBroker.Current, _ => OnClickStartForRankingEvent());
    }

    void OnClickStart()
    {
        // An event must be selected by now. The two panel types skip CheckCanStart at this point;
        // the ranking panel has its own start message, which checks later.
        switch (currentModel!.RaidType)
        {
            case RaidType.ranking_event:
                ShowRankingEvent();
                break;
            case RaidType.raid_boss:
                ShowRaidBoss();
                break;
            case RaidType.encore_event:
                PushIfOpen("TownGameEventEncoreEventMap", new EncoreEventMapProperties { EncoreEventId = currentModel.raid_id });
                break;
            case RaidType.area_event:
                PushIfOpen("TownGameEventAreaEventQuestSelect", new AreaEventQuestListProperties().For(currentModel));
                break;
            default:
                PushQuestTop();
                break;
        }
    }

    void PushQuestTop() => PushIfOpen("TownGameEventQuestList", new RaidEventQuestListProperties().For(currentModel!));

    void PushIfOpen(string viewName, Properties properties)
    {
        if (CheckCanStart(currentModel!))
            ViewDirector.Push(viewName, properties);
    }

    /// <summary>Only the House Show is stopped here for want of tries: the other kinds sell more on their next screen.</summary>
    bool CheckCanStart(GameEventRaidInfo model)
    {
        model.Refresh();
        var canStart = !model.IsGuildEventAndNotJoined && model.IsStartable;
        // When the start is allowed, a stale list waits until this layer appears again, because
        // another view is about to cover it. When it is refused, needsRefresh makes the next
        // OnUpdate ask at once.
        needsRefreshOnLayerAppear |= canStart && model.IsNeedsRefresh;
        needsRefresh |= !canStart && model.IsNeedsRefresh;
        // Only the first matching reason is told. An event that is open but not startable gets the
        // challenge count toast only if its data is current; if it is stale, the new list is the
        // answer.
        if (model.IsGuildEventAndNotJoined)
            this.ShowLocalizedToast("GameEventGuildEventNotJoinedGuildToastMessage");
        else if (!model.IsOpenTime)
            ShowOutOfTermToast();
        else if (!canStart && !model.IsNeedsRefresh)
            GameEventChallengeCountUtility.ShowChallengeCountShortenToast();
        return canStart;
    }

    void ShowRankingEvent()
    {
        // OnResponseRaidIndex calls this after each list while the ranking flag is set, so a panel
        // that is already up is refreshed rather than shown again.
        if (Panel is GameEventTopRankingPanel)
        {
            RankingEvent.Refresh(initialize: false);
            return;
        }
        // The flag lets the panel survive a new list. OnClosedPanel undoes both this and the
        // hiding of topContents.
        Properties.IsActiveRankingEvent = true;
        topContents.SetActive(false);
        RankingEvent.Show(Properties.RaidId, Properties.RaidMode);
    }

    void OnClickStartForRankingEvent()
    {
        // With a fixed character the check happens inside PushQuestTop. Without one it must come
        // first, or the player would be asked to confirm a member for an event that can't be
        // started.
        if (RankingEvent.IsFixBestCharacter)
            PushQuestTop();
        else if (CheckCanStart(currentModel!))
            RankingEvent.ShowRecommendMemberConfirm();
    }

    void OnPopGameEventRecommendConfirm(ButtonType answer)
    {
        if (answer == ButtonType.Normal1)
            RankingEvent.OnClickChangeRecommendButton();
        else if (answer == ButtonType.Normal2)
            this.Send(
                new GameEventRankingEventFixBestCharacterRequest
                {
                    ranking_event_id = Properties.RaidId, fix_best_character_id = RankingEvent.SelectRecommendId,
                },
                _ => OnResponseFixBestCharacter(),
                OnErrorBestCharacter);
    }

    void OnResponseFixBestCharacter()
    {
        // A dirty ranking makes OnLayerResumeFrom refresh the ranking panel when the player
        // returns, except from a battle.
        Entity.IsDirtyMyRanking = true;
        RankingEvent.UpdateFixBestCharacter(true);
        PushQuestTop();
    }

    void UpdateRecommendMember(int characterId)
    {
        // Choosing the character that is already selected sends nothing.
        if (characterId != RankingEvent.SelectRecommendId)
            this.Send(
                new GameEventRankingEventChangeBestCharacterRequest
                {
                    ranking_event_id = Properties.RaidId, to_best_character_id = characterId,
                },
                response => RankingEvent.ChangeSelectCharacter(characterId, response.my_ranking, (RankingStatus)response.status),
                OnErrorBestCharacter);
    }

    void OnErrorBestCharacter(ErrorData error)
    {
        if (error.NameType == ErrorNameType.KorvaneGameEventNotBestCharacterFixablePeriodError)
        {
            // If the event isn't a ranking event the comparison is false and the qualifying text
            // is used. After the final term the key becomes
            // RecommendMemberConfirm-FinalFinishErrorMessage.
            var isOver = currentModel!.GameEvent.AsRankingEvent()?.OfCurrentRankingEventZone() == RaidRankingEventZoneType.AfterFinalTerm;
            RankingEvent.ShowError(
                LocalizationText.Get("RecommendMemberConfirm-ErrorTitle"),
                LocalizationText.Get($"RecommendMemberConfirm-{(isOver ? "Final" : "Qualifying")}FinishErrorMessage"));
        }
        else if (error.Logic == ErrorLogicType.UniqueHandle)
            RankingEvent.OnErrorResponse(error);
    }
}
