/*
 * Turns the player's choices of stage, boss battle and skip into queued steps. Begin fills the
 * queue and runs the first step; one that opens a dialog ends there, and OnResume reads the answer
 * and runs the next. The chosen stage stays in selectStageId between steps. A stage change ends in
 * Reserve, which sets the next stage and tells the director, while a boss battle goes to the
 * server and may reserve the newly opened stage through MoveOn.
 */
using Korvane.Common;
using Korvane.Town.Battle;

namespace Korvane.Town.Produce;

// What the player chooses. Each command is a queue of steps; a step that asks lets the next one run only after the right answer.
public sealed partial class TownResidentProduceLayer
{
    const string ResetStatisticsDialog = "ResetStatisticsConfirmationDialog";
    const string EquipmentMaxDialog = "EquipmentMaxConfirmationDialog";
    const string StageDialog = "StageConfirmationDialog";
    const string AddWithItemViewName = "CommonAddCountUsingItemDialog";
    const string AddWithBankViewName = "CommonAddCountUsingBankDialog";

    public ChallengeButton challengeButton = null!;

    /// <summary>Leads to the bulk battle.</summary>
    public CommonPushButton skipButton = null!;

    public SkipResult skipResult = null!;
    public BattleChallengeCounter? challengeCounter;

    /// <summary>The first win here is followed by the question for a review.</summary>
    public int reviewTriggerProduceStageId;

    readonly Queue<Action> selectProduceActionQueue = [];
    /// <summary>
    /// Must be set before Begin is called, because ConfirmOtherStage compares it while the steps
    /// are being gathered, and the later steps send it to the server.
    /// </summary>
    int selectStageId;
    /// <summary>
    /// Set when a skip was chosen with no challenges left. It lets OnResume carry on to the skip
    /// dialog after challenges were added; a plain challenge has to be chosen again.
    /// </summary>
    bool isNextSkipDialogFromAddChallenge;

    /// <summary>
    /// Boss data that is not there yet counts as 0 here, so challenges are offered for sale, while
    /// SetChallengeUI passes the null on and hides the number.
    /// </summary>
    static int RemainingChallengeCount => Produce.Boss?.RemainingChallengeCount ?? 0;
    static bool IsInventoryFull => EntityRepository.Get<PlayerEquipmentEntity>().IsInventoryCapacityFull;

    /// <summary>The first one that is not won yet, or else the last that is.</summary>
    static ProduceStageData? FurthestStage =>
        MasterDataManager.Current.ProduceStage.FirstOrDefault(Produce.ClearedMaxStageId + 1) is { IsOpened: true } next
            ? next
            : MasterDataManager.Current.ProduceStage.FirstOrDefault(Produce.ClearedMaxStageId);

    static void OpenAddBossChallengeDialog()
    {
        // A ticket in the player's possession is offered first; the bank dialog follows if the
        // ticket is not defined or none is held.
        var ticket = MasterDataManager.Current.ConsumableItem
            .FirstWith(item => item.EffectType, ConsumableItemEffectType.produce_boss_challenge_ticket);
        if (ticket is not null && ItemType.consumable_item.ToPossession(ticket.Id) > 0)
        {
            ViewDirector.Push(AddWithItemViewName,
                new CommonAddCountUsingItemDialogProperties { DialogType = CommonAddCountUsingItemDialogLayer.DialogType.ProduceBoss });
        }
        else
        {
            ViewDirector.Push(AddWithBankViewName,
                new CommonAddCountUsingBankDialogProperties { DialogType = CommonAddCountUsingBankDialogLayer.DialogType.ProduceBoss });
        }
    }

    static void OpenEquipmentMaxConfirmationDialog()
    {
        var message = LocalizationText.Get($"TownResidentProduceLayer-{EquipmentMaxDialog}-Message");
        var question = Questions.Confirm(EquipmentMaxDialog, message);
        // The usual primary label moves to the secondary button, and the primary one now leads to
        // the inventory. OnResume depends on this: secondary runs the next step, yes goes to the
        // inventory.
        question.SecondaryButton = question.PrimaryButton;
        question.PrimaryButton = LocalizationText.Get($"TownResidentProduceLayer-{EquipmentMaxDialog}-InventoryButton");
        question.Icon = "chest";
        question.Push();
    }

    /// <summary>
    /// The count chosen here comes back to OnResume as PopCommonBattleSkipDialogProperties, and
    /// anything above 0 goes to BossSkip.
    /// </summary>
    static void OpenBossSkipDialog() => ViewDirector.Push("CommonBattleSkipDialog", new CommonBattleSkipDialogProperties
    {
        TitleText = LocalizationText.Get("TownProduceLiveSkipDialogLayer-01"),
        CountLabelLocalization = "TownProduceLiveSkipDialogLayer-03",
        CommentLocalization = "TownProduceLiveSkipDialogLayer-06",
        ConfirmCommentLocalization = "TownProduceLiveSkipDialogLayer-07",
        BattleSkipType = BattleSkipType.Boss,
        LimitSkipCount = CommonSettingType.max_challenge_and_lesson_skip_count.ToValue(),
    });

    void InitializeSelection()
    {
        Broker.Default.Subscribe<ResumeResidentProduceView>(message => OnResume(message.ViewName, message.Properties)).AddTo(this);
        this.WhileShowing<SelectStageCell>(OnSelectStageCell);
        this.WhileShowing<SelectAddBossChallenge>(_ => Begin(OpenAddBossChallengeDialog));
        WhenPlaying(challengeButton.Button, OnClickChallenge);
        WhenPlaying(skipButton, () => Begin(WarnOfFullInventory, () => ViewDirector.Push("TownBulkProduceDialog")));
    }

    /// <summary>
    /// These conditions are read when Begin's arguments are evaluated, not when the step's turn
    /// comes. Challenges or inventory space that change in between do not alter the queue.
    /// </summary>
    Action? OfferChallenges => RemainingChallengeCount < 1 ? OpenAddBossChallengeDialog : null;
    Action? WarnOfFullInventory => IsInventoryFull ? OpenEquipmentMaxConfirmationDialog : null;

    /// <summary>
    /// Null when the chosen stage is the current one, as there is nothing to confirm. Otherwise the
    /// question is built now and pushed when its step runs.
    /// </summary>
    Action? ConfirmOtherStage(string dialogName) => currentStageId == selectStageId
        ? null
        : Questions.Confirm(dialogName, LocalizationText.Format(
            $"TownResidentProduceLayer-{dialogName}-Message",
            StageOf(currentStageId)?.Name.ToNoBreakingSpace(), StageOf(selectStageId)?.Name.ToNoBreakingSpace())).Push;

    void SetChallengeUI() => challengeButton.Setup(Produce.Boss?.RemainingChallengeCount);

    void OnSelectStageCell(SelectStageCell choice)
    {
        selectStageId = choice.StageId;
        if (choice.ProduceType == Constants.ProduceType.Stage)
            Begin(ConfirmOtherStage(ResetStatisticsDialog), ReserveProduceStage);
        else if (choice.ProduceType == Constants.ProduceType.Boss)
        {
            Begin(OfferChallenges, WarnOfFullInventory, choice.IsSkip ? OpenBossSkipDialog : BossChallenge);
            // Has to follow Begin, which resets the flag. With a skip chosen and 0 challenges
            // left, Begin has opened the add dialog and the skip dialog is still queued; the flag
            // lets it follow.
            isNextSkipDialogFromAddChallenge = choice.IsSkip && RemainingChallengeCount < 1;
        }
        else
            Engine.Log.Error($"対応していないProduceTypeType({choice.ProduceType})です");
    }

    void OnClickChallenge()
    {
        // With stage 12 as the highest cleared, this picks 13 if it is opened and otherwise 12. If
        // neither exists, the current stage is used.
        selectStageId = FurthestStage?.Id ?? currentStageId;
        Begin(OfferChallenges, WarnOfFullInventory, ConfirmOtherStage(StageDialog), BossChallenge);
    }

    /// <summary>Replaces whatever was under way. Steps that are not needed are null.</summary>
    void Begin(params ReadOnlySpan<Action?> steps)
    {
        isNextSkipDialogFromAddChallenge = false;
        selectProduceActionQueue.Clear();
        foreach (var step in steps)
        {
            if (step is not null)
                selectProduceActionQueue.Enqueue(step);
        }
        // Only the first step runs here. The rest wait for OnResume, so a step that asks nothing
        // belongs at the end.
        InvokeSelectProduceAction();
    }

    void InvokeSelectProduceAction()
    {
        if (selectProduceActionQueue.TryDequeue(out var step))
            step();
    }

    /// <summary>
    /// Runs after a view above the stage has closed. An answer that matches no branch leaves the
    /// remaining steps queued but unused until the next Begin clears them.
    /// </summary>
    void OnResume(string? viewName, Properties? answer)
    {
        PlayReservedMovie();
        SetBulkUI();
        TellOfFirstClear();
        if (answer is PopCommonDialogProperties { ViewName: EquipmentMaxDialog, ClickButtonType: ViewButtonType.Secondary }
            || answer.IsYesTo(ResetStatisticsDialog) || answer.IsYesTo(StageDialog))
            InvokeSelectProduceAction();
        else if (answer.IsYesTo(EquipmentMaxDialog))
            RoutineRunner.Run(GoToInventory(), this);
        else if (answer is PopCommonBattleSkipDialogProperties { SkipCount: > 0 } skip)
            BossSkip(selectStageId, skip.SkipCount);
        else if (isNextSkipDialogFromAddChallenge && viewName is AddWithItemViewName or AddWithBankViewName)
        {
            isNextSkipDialogFromAddChallenge = false;
            // Closing the add dialog without gaining a challenge ends the command here.
            if (RemainingChallengeCount > 0)
                InvokeSelectProduceAction();
        }
    }

    // The menu takes no order during a transition.
    static IEnumerator GoToInventory()
    {
        yield return Wait.Until(() => ViewDirector.IsIdle);
        Broker.Default.Publish(new GlobalMenuTransition("TownInventory"));
    }

    void ReserveProduceStage()
    {
        // Compared with the planned stage, not the current one: with 5 playing and 8 reserved,
        // choosing 9 shows a change from 8 to 9.
        if (PlannedStageId != selectStageId && StageOf(PlannedStageId) is { } before && StageOf(selectStageId) is { } after)
        {
            stageChangeToast.RequestDisplay(new(before, after, isAddBossChallenge: false));
            // This toast replaces the one for a first clear, which TellOfFirstClear would
            // otherwise still show.
            StateContext.LeftStageId = ProduceStageBase.EmptyStageId;
        }
        Reserve(selectStageId);
        // With the schedule open, the announcement waits for ClosedSchedule, on which AnnounceNext
        // plays it.
        if (schedule.Node.ActiveSelf)
            schedule.Close();
        else
            nextChallenge.Play();
    }

    /// <summary>
    /// Sets the next stage without playing the announcement. Choosing the current stage cancels a
    /// reservation: with 5 playing and 8 reserved, Reserve(5) empties nextStageId. Reserving 8
    /// again does not rearm its announcement.
    /// </summary>
    void Reserve(int stageId)
    {
        if (stageId == currentStageId)
            nextChallenge.Stop();
        else if (stageId != nextStageId)
            nextChallenge.Setup(stageId);
        nextStageId = stageId == currentStageId ? ProduceStageBase.EmptyStageId : stageId;
        // The director gets the real id even when the reservation is cancelled, not the empty one.
        director.Broker.Publish(new NextChallengeProduce(stageId));
    }

    void BossChallenge()
    {
        // Without a counter nothing stops the battle here.
        if (challengeCounter?.IsStopChallengeBoss(selectStageId) == true)
            return;
        // Rank-up is suppressed along with the request, and OpenBattle takes its own hold, so the
        // new rank does not show before the battle.
        this.Send(new ProduceBossStartRequest { stage_id = selectStageId }, response =>
        {
            RoutineRunner.Run(OpenBattle(response), this);
            if (response.IsFirstClear)
                MoveOn();
        }).Holding(this.SuppressRankUp());
    }

    // The answer may come while the last question is still closing. What the battle has brought must not be given away before it.
    IEnumerator OpenBattle(ProduceBossStartResponse response)
    {
        // Both holds are released when the routine ends, after the battle view has settled.
        using var hold = this.BlockTaps();
        using var secret = ViewDirector.Current.SuppressRankUp();
        while (!ViewDirector.IsIdle)
            yield return null;
        var stage = response.Stage;
        ViewDirector.Replace("Battle", new BattleProperties
        {
            BattleResult = response,
            Reward = response.reward,
            RightPlayerName = LocalizationText.Format("CommonLiveResultDetailLayer-StageName", stage?.Number, stage?.Name),
            BgResourceId = stage?.StageResourceId ?? 0,
            BgmCue = stage?.BossBgmCue,
            IsStoreReview = response.IsFirstClear && stage?.Id == reviewTriggerProduceStageId,
        });
        // The battle has holds of its own only once it stands.
        while (!ViewDirector.IsIdle)
            yield return null;
    }

    /// <summary>After a first clear, the shows go on to the stage that it has opened.</summary>
    void MoveOn()
    {
        // Relies on the answer having updated the cleared stage number: after a first clear of
        // number 20, it looks for 21. Past the last stage there is nothing to do.
        if (MasterDataManager.Current.ProduceStage.FirstWith(stage => stage.Number, Produce.ClearedMaxStageNumber + 1) is not { } next)
            return;
        // Set even if the next stage is not opened yet; OnShow hands it to the schedule.
        isStageListTop = true;
        if (!next.IsOpened)
            return;
        Reserve(next.Id);
        // Keeps the stage being left, so that TellOfFirstClear can compare it with the reserved
        // one once the stage is back in view.
        StateContext.LeftStageId = currentStageId;
    }

    // After a start, the first show may not have come yet. The Playbill would cover it, as would the entrance of whoever is about to join.
    void TellOfFirstClear()
    {
        // Any early return keeps LeftStageId, so a later resume or closing of the schedule tries
        // again. It is emptied just before the toast, which therefore comes once.
        var (leftId, plannedId) = (StateContext.LeftStageId, PlannedStageId);
        if (leftId == ProduceStageBase.EmptyStageId || plannedId == ProduceStageBase.EmptyStageId || schedule.Node.ActiveSelf
            || ComponentLocator.GetOrNull<OpenUnitAvatar>() is { IsStandby: true })
            return;
        StateContext.LeftStageId = ProduceStageBase.EmptyStageId;
        if (StageOf(leftId) is { } before && StageOf(plannedId) is { } after)
            stageChangeToast.RequestDisplay(new(before, after, isAddBossChallenge: true));
    }

    void BossSkip(int stageId, int count)
    {
        var request = new ProduceBossSkipRequest { stage_id = stageId, challenge_count = count };
        // The result needs the stage's drop items, so an unknown stage sends no request.
        if (StageOf(stageId) is { } stage)
            this.Send(request, response => skipResult.Play(GameMode.boss, response.reward, stage));
    }
}
