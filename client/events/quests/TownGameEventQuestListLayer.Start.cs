/*
 * Decides where a press on a quest leads. The event must be open, then there must be tries left,
 * then a reminder about the deck may come first, and after that the quest opens either the skip
 * dialog or the choice of a corps. The pressed quest stays in selectModel while dialogs are open,
 * so that OnLayerResumeFrom can carry on with it once they are answered.
 */
using Korvane.Common;

namespace Korvane.Town.Live.GameEvent;

public sealed partial class TownGameEventQuestListLayer
{
    bool CanSkipSelectQuest => selectModel is { IsClear: true } && CanSkip && GameEventBattlePlaySettings.IsSkip;

    void OnClickQuestCell(int questId)
    {
        // Stored before the checks, because a press that ends in a dialog about tries or the deck
        // is taken up again later from this field.
        selectModel = models.FirstOrDefault(model => model.Id == questId);
        if (gameEvent.RaiseIfNotOpenOrNotActive())
            return;
        if (!gameEvent.HasRemainsChallengeCount)
            OfferMoreTries();
        else if (DeckBonusReminder.IsDue(Properties.RaidType, Properties.RaidId, gameEventName.IsDeckBadge))
            DeckBonusReminder.Push(Properties.RaidType, Properties.RaidId);
        else
            OnClickQuest();
    }

    void OfferMoreTries()
    {
        // Fetching the list also brings the current number of tries, so a refresh that is due goes
        // before any offer to add some.
        if (gameEvent.IsNeedsRefresh)
            RequestQuestList(isScrollToViewIndex: false);
        else if (gameEvent.CanAddChallengeCount)
            challengeCount.PushAddCountDialog();
        else
            GameEventChallengeCountUtility.ShowChallengeCountShortenToast();
    }

    void OnClickQuest()
    {
        // Also reached from the answer to the deck reminder, and the pressed id may not have been
        // found in the list.
        if (selectModel is null)
            return;
        if (CanSkipSelectQuest)
        {
            PushSkipDialog();
            return;
        }
        var choice = Properties.RaidType == RaidType.tower
            ? new GameEventTowerCorpsChoiceProperties { StageId = selectModel.Id }
            : new GameEventCorpsChoiceProperties { RaidQuestId = selectModel.Id };
        ViewDirector.Push("TownGameEventCorpsChoice", choice.For(Properties));
    }

    void PushSkipDialog() => ViewDirector.Push("CommonBattleSkipDialog", new CommonBattleSkipDialogProperties
    {
        TitleText = LocalizationText.Format("GameEventSkipTitle", gameEvent.GameEvent!.NameOneliner()),
        CountLabelLocalization = "BulkSkipCount",
        CommentLocalization = "GameEventSkipComment",
        ConfirmCommentLocalization = "GameEventSkipConfirmComment",
        BattleSkipType = BattleSkipType.GameEvent,
        LimitSkipCount = CommonSettingType.max_tower_skip_count.ToValue(),
        RaidId = gameEvent.raid_id,
        RaidType = gameEvent.RaidType,
        RaidMode = gameEvent.RaidMode,
        ClickedAddCount = () => challengeCount.PushAddCountDialog(),
    });

    /// <summary>
    /// Needs selectModel both when sending and when the response arrives, where it names the quest
    /// in the result.
    /// </summary>
    void RequestSkip(int skipCount) => this.SendToEvent(
        new GameEventTowerSkipStartRequest { challenge_count = skipCount, stage_id = selectModel!.Id },
        response =>
        {
            var quest = new GameEventQuestRef(Properties.RaidType, Properties.RaidId, selectModel.Id);
            new GameEventLiveResultProperties { SkipResult = response.skip_result, SkippedQuest = quest, QuestName = quest.Name }.Open();
        });
}
