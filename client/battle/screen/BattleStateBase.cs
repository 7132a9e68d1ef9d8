/*
 * Ties a state's routine to whether the screen is showing. Enter starts MainRoutine and listens
 * for BattleActive, which stops the routine or, through OnActivate, starts it from the top; Exit
 * stops it for good. An override of MainRoutine must therefore bear being run again.
 */
namespace Korvane.Town.Battle;

/// <summary>A state of the view "Battle". Its routine rests while the screen is covered, and then begins anew.</summary>
public abstract class BattleStateBase : StateBase<StateContext>
{
    readonly RoutineSlot mainRoutine = new();

    protected BattleLayer Layer => Context.BattleLayer;

    protected override void Enter()
    {
        Listen<BattleActive>(message =>
        {
            if (message.IsActive)
                OnActivate();
            else
                mainRoutine.Stop();
        });
        StartMainRoutine();
    }

    protected override void Exit()
    {
        base.Exit();
        mainRoutine.Stop();
    }

    protected virtual IEnumerator MainRoutine()
    {
        yield break;
    }

    protected IEnumerator WaitForClock(int milliseconds)
    {
        // At exactly the given time it still waits one more frame.
        while (Context.CurrentBattleMilliseconds <= milliseconds)
            yield return null;
    }

    protected virtual void OnActivate()
    {
        StartMainRoutine();
        SetBgm(0);
    }

    void StartMainRoutine()
    {
        // Keeps a second routine from running beside the first when BattleActive(true) comes
        // without a stop before it.
        if (!mainRoutine.IsRunning)
            mainRoutine.Start(Layer, MainRoutine());
    }
}
