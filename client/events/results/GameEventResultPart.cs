namespace Korvane.Town.Live.GameEvent;

/// <summary>
/// What one kind adds to the result, below the finds. The screen shows the part that names the kind, starts it when its own entrance
/// has played, and does not close before it is done. So its routines belong on the <see cref="RoutineRunner"/>, where they outlast a
/// sheet that the player opens meanwhile.
/// </summary>
public abstract class GameEventResultPart : Component
{
    public abstract RaidType RaidType { get; }
    public abstract bool IsDone { get; }

    /// <summary>The screen was unloaded after everything had been told: the figures come again, and no prize and no offer.</summary>
    public bool WasTold { get; set; }

    /// <summary>Shows the state from before the battle.</summary>
    public abstract void Setup(GameEventRaidInfo? gameEvent, IGameEventBattleResponse response);

    public abstract void StartAnimation();

    /// <summary>Ends the step that is running.</summary>
    public abstract void SkipAnimation();

    /// <summary>Before a part opens a sheet of its own.</summary>
    protected WaitCondition WaitUntilOnTop() => Wait.Until(() => Node.ActiveInHierarchy && ViewDirector.Current.IsIdle);
}
