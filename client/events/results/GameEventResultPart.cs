namespace Korvane.Town.Live.GameEvent;

/// <summary>
/// What one kind adds to the result, below the finds. The screen shows the part that names the kind, starts it when its own entrance
/// has played, and does not close before it is done.
/// </summary>
public abstract class GameEventResultPart : Component
{
    public abstract RaidType RaidType { get; }
    public abstract bool IsDone { get; }

    /// <summary>Shows the state from before the battle.</summary>
    public abstract void Setup(GameEventRaidInfo? gameEvent, IGameEventBattleResponse response);

    public abstract void StartAnimation();

    /// <summary>Ends the step that is running.</summary>
    public abstract void SkipAnimation();
}

static class ResultRoutines
{
    /// <summary>Goes on under a sheet that the player opens meanwhile: a result that never ended could never be closed.</summary>
    public static void RunToTheEnd(this Component owner, IEnumerator steps) => RoutineRunner.Run(steps).AddTo(owner);

    public static WaitCondition WaitUntilOnTop(this Component owner) =>
        Wait.Until(() => owner.Node.ActiveInHierarchy && ComponentLocator.Get<ViewDirector>().IsIdle);
}
