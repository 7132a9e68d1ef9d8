/*
 * Carries the battle along its clock, CurrentBattleMilliseconds, and sends Result once the end has
 * passed. Entering, resuming and overlong frames meet in StartPlayback, which catches up on missed
 * actions before it shows anything and starts MainRoutine if it is not running. Each action then
 * reaches OnBattleAction, which plays it or, unseen, stocks its log line.
 */
using Korvane.Town.Battle;
using static Korvane.Town.Battle.Constants;

namespace Korvane.Town.Produce;

/// <summary>Plays the fight. Unseen, it only keeps count.</summary>
public sealed class ActionState : ProduceStateBase
{
    /// <summary>After a longer gap between two frames, as when the machine has slept, what was missed is not acted out.</summary>
    const float LongestFrameMilliseconds = 2000;

    readonly RoutineSlot main = new();

    protected override void Enter()
    {
        base.Enter();
        Listen<SkipActionState>(_ => OnSkip());
        // Sets the dance clock once, from the first action: with the battle at 12500 and a start
        // at 10000 it becomes 2500. Later entries find the flag set and keep the running value.
        if (!Context.IsDanceTimeCalculation && Context.ExecutionBattleActions is [var first, ..])
            Context.CurrentDanceMilliseconds = Context.CurrentBattleMilliseconds - first.StartMilliseconds;
        Context.IsDanceTimeCalculation = true;
        StartPlayback();
    }

    protected override void Update()
    {
        var before = Context.CurrentBattleMilliseconds;
        base.Update();
        // Measures how far the clock moved during base.Update: 2500 leads to a catch-up, exactly
        // 2000 does not. While paused the routine is stopped, and this must not start it again.
        if (main.IsRunning && Context.CurrentBattleMilliseconds - before > LongestFrameMilliseconds)
            StartPlayback();
    }

    protected override void Exit()
    {
        base.Exit();
        main.Stop();
    }

    protected override void OnActivate()
    {
        base.OnActivate();
        View.ShowAvatarThumbnail(true);
        ShowFight(isAnimation: false);
    }

    protected override void OnPause() => main.Stop();

    protected override void OnResume()
    {
        base.OnResume();
        StartPlayback();
    }

    void StartPlayback()
    {
        SkipBattleAction();
        if (Context.IsActive)
        {
            ShowBattle();
            ShowFight(isAnimation: true);
        }
        if (!main.IsRunning)
            main.Start(Context.Director, MainRoutine());
    }

    void ShowFight(bool isAnimation)
    {
        View.SetAvatarInteractable(true, isIgnoreButton: false);
        View.SetTurnNumber(Context.CurrentTurnNumber, isAnimation);
        LoadSkeleton();
        SetBgm();
    }

    IEnumerator MainRoutine()
    {
        yield return BattleActionRoutine(OnBattleAction);
        // The last action may be over before the battle is, so the routine waits until the clock
        // is past the end.
        while (Context.CurrentBattleMilliseconds <= Context.BattleResult.BattleEndMilliseconds)
            yield return null;
        Send(StateEventId.Result);
    }

    void OnBattleAction(BattleActionBase action)
    {
        ExecutionBattleAction(action);
        if (Context.IsActive)
            PlayBattleAction(action);
        else if (action.LogCellParameter is { } line)
            Context.StockMessageLogs.Add(line);
    }

    // The server's clock is not hurried by it, so the end request may be early; the next start then pays.
    void OnSkip()
    {
        // Stopped first, or the routine could see the clock at its end and send Result a second
        // time.
        main.Stop();
        // The clock moves before the catch-up, so that the skip covers the actions up to the end.
        Context.CurrentBattleMilliseconds = Context.BattleResult.BattleEndMilliseconds;
        SkipBattleAction();
        if (Context.IsActive)
        {
            StopBgm(seconds: 0);
            SkipToEnd();
        }
        Send(StateEventId.Result);
    }
}
