/*
 * Runs the part of the battle screen in which the recorded actions are played. Enter prepares
 * listening, music and buttons, and MainRoutine then works through the actions. Both the normal
 * end and a skip lead to the Result event.
 */
namespace Korvane.Town.Battle;

/// <summary>Plays the timeline by the clock, or skips to its end.</summary>
public sealed class ActionState : BattleStateBase
{
    protected override void Enter()
    {
        Listen<SkipActionState>(_ => OnSkip());
        SetBgm(0);
        Layer.SetAvatarInteractable(isInteractable: true, isIgnoreButton: false);
        Layer.ShowButton();
        base.Enter();
    }

    protected override IEnumerator MainRoutine()
    {
        yield return BattleActionRoutine(OnBattleAction);
        // The last action may come before the battle's recorded end, so the result waits for that
        // time.
        yield return WaitForClock(Context.BattleResult.BattleEndMilliseconds);
        Send(Constants.StateEventId.Result);
    }

    void OnBattleAction(BattleActionBase action)
    {
        // The action is applied before it is shown, so that the visuals start from the avatars'
        // updated values.
        ExecutionBattleAction(action);
        PlayBattleAction(action);
    }

    void OnSkip()
    {
        SkipToEnd();
        Send(Constants.StateEventId.Result);
    }
}
