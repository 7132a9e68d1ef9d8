/*
 * Plays a recorded fight in three states, which share their data through TutorialStateContext. The
 * start state loads the skeletons and starts the clock, the action state plays each recorded
 * action when the clock reaches it, and the result state shows the outcome. Each runs one main
 * routine, started on entry and stopped on exit. Events of the model are slipped in between
 * through TutorialEventsRoutine, which halts the clock.
 */
using Korvane.Town.Battle;
using static Korvane.Town.Battle.Constants;

namespace Korvane.Tutorial.Produce;

public sealed class TutorialStateContext(TutorialBattleLayerBase layer, TutorialModel model, bool isSkip)
    : StateContextBase(layer, layer.Broker, layer.battleSetting)
{
    public TutorialBattleLayerBase BattleLayer => layer;
    public TutorialModel TutorialModel => model;

    /// <summary>The fight has been seen before, and only its end is shown.</summary>
    public bool IsSkip => isSkip;
}

/// <summary>A state of a recorded fight. Its routine goes on under the views that it opens, and ends with the state.</summary>
public abstract class TutorialStateBase : StateBase<TutorialStateContext>
{
    /// <summary>
    /// Begins as an ended routine, so that stopping it needs no null check.
    /// </summary>
    Routine mainRoutine = Routine.Ended;

    protected TutorialBattleLayerBase Layer => Context.BattleLayer;

    protected abstract IEnumerator MainRoutine();

    protected override void Enter() => mainRoutine = RoutineRunner.Run(MainRoutine(), Layer);

    protected override void Exit()
    {
        base.Exit();
        StopMainRoutine();
    }

    protected void StopMainRoutine() => mainRoutine.Stop();

    protected WaitCondition WaitForClock(int milliseconds) => Wait.Until(() => Context.CurrentBattleMilliseconds >= milliseconds);

    /// <summary>The fight's clock stands still meanwhile, and its music comes back if a story has brought its own.</summary>
    protected IEnumerator TutorialEventsRoutine(TutorialEventList list)
    {
        Layer.CloseAvatarDialog();
        // The name is noted before the events run, as it is the only way to tell afterwards
        // whether a story has changed the music.
        var music = SoundManager.Current.GetBGMFileName(0);
        Context.IsBattleTimeCalculation = false;
        yield return Layer.TutorialEventSequence.Play(list);

        Context.IsBattleTimeCalculation = true;
        // An Exit event may have replaced or popped the view by now; then IsOnTop is false and the
        // next view's music is left alone.
        if (Layer.IsOnTop && SoundManager.Current.GetBGMFileName(0) != music)
            SetBgm(Context.CurrentBattleMilliseconds / 1000);
    }
}

public sealed class TutorialStartState : TutorialStateBase
{
    protected override IEnumerator MainRoutine()
    {
        SetAvatarUI();
        SetAppealGaugeUI(isPercentageOnly: false);
        Layer.SetAvatarInteractable(isInteractable: false, isIgnoreButton: false);
        Layer.SetCountDown(0, isAnimation: false);
        SoundManager.Current.StopBGM(time: BgmFadeSeconds);
        LoadSkeleton();
        yield return WaitLoadSkeleton();
        // The clock starts at 0 only after the skeletons are loaded and the curtain is up, so
        // loading takes nothing from the fight.
        yield return Wait.Until(() => TutorialStepLayer.IsCurtainUp);

        Layer.RaiseFilter();
        StartBattleTimeCalculation(0);
        SetStartLog();
        SetMessageLogsFromStock();
        if (!Context.IsSkip)
        {
            Layer.SetStart(Context.UseCharacterIds);
            yield return WaitForClock(Context.BattleResult.BattleResource.BattleStartMilliseconds);
        }

        // The machine takes no event while it is still entering.
        yield return null;
        Send(StateEventId.Action);
    }
}

public sealed class TutorialActionState : TutorialStateBase
{
    protected override void Enter()
    {
        Listen<SkipActionState>(_ => OnSkip());
        SetBgm(0);
        Layer.SetAvatarInteractable(isInteractable: true, isIgnoreButton: false);
        Layer.OnEnterAction();
        // This happens before the base class starts the routine, so the loop there meets the fight
        // as SkipToEnd has left it. Result is not sent from here, but by the routine once it is
        // through.
        if (Context.IsSkip)
            SkipToEnd();
        base.Enter();
    }

    protected override IEnumerator MainRoutine()
    {
        var pending = new Queue<TutorialModel.TurnActionEvent>(Context.TutorialModel.turnActionEvents);
        // The first action is taken afresh on each pass, and the loop ends when the list is empty.
        // The count goes 0 for the turn's own action, then 1, 2 and so on until the next turn
        // action sets it back to 0.
        for (var actionsCount = 0; Context.BattleActions is [var action, ..]; actionsCount++)
        {
            if (action is BattleTurnAction)
                actionsCount = 0;
            // Only the head of the queue is tested, so an event that is not yet due holds back
            // those behind it. The test comes before the action is carried out, and whatever is
            // still queued after the last action is dropped.
            if (pending.TryPeek(out var next) && IsDue(next, actionsCount))
                yield return TutorialEventsRoutine(pending.Dequeue().eventList);

            yield return WaitForClock(action.StartMilliseconds);
            Context.BattleActions.RemoveAt(0);
            Context.ExecutionBattleActions.Add(action);
            ExecutionBattleAction(action);
            PlayBattleAction(action);
        }

        yield return TutorialEventsRoutine(Context.TutorialModel.endActionEventList);
        yield return WaitForClock(Context.BattleResult.BattleEndMilliseconds);
        Send(StateEventId.Result);
    }

    /// <summary>
    /// The limits are lower bounds, so an event may come late. One set for turn 2 and count 3 does
    /// not fire in a turn 2 that only reaches count 1, but does in turn 3 once the count there is
    /// 3.
    /// </summary>
    bool IsDue(TutorialModel.TurnActionEvent next, int actionsCount) => Context.CurrentTurnNumber >= next.turn
        && actionsCount >= next.actionCount
        && (!next.isDeadEnemy || Context.Avatars.Any(avatar => avatar is { IsPlayer: false, IsAlive: false }));

    void OnSkip()
    {
        // The routine is stopped first, or it would go on playing actions and send Result as well.
        // It may be cut off in the middle of an event, so the guide is hidden and the clock set
        // going here, as its own last lines will not run.
        StopMainRoutine();
        Broker.Default.Publish(new HideTutorialGuideMessage());
        Context.IsBattleTimeCalculation = true;
        SkipToEnd();
        Send(StateEventId.Result);
    }
}

public sealed class TutorialResultState : TutorialStateBase
{
    protected override IEnumerator MainRoutine()
    {
        // A recording without a reward is shown with an empty one, so SetResult need not deal with
        // null.
        Layer.SetResult(Context.BattleResult, Context.Reward ?? new());
        Layer.SetAvatarInteractable(isInteractable: false, isIgnoreButton: false);
        SetAppealGaugeUIByResult();
        SetResultLog();
        SetMessageLogsFromStock();
        yield return TutorialEventsRoutine(Context.TutorialModel.endResultEventList);
    }
}
