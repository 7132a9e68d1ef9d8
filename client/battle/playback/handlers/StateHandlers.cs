/*
 * Keeps an avatar's states in step with the battle log and reports what happens to them. Adding
 * and detaching build on the plain update: they set the status through the shared SetStatus, then
 * write a line, and their Play adds an effect before refreshing the status display. Resisted,
 * failed and invoked states leave the avatar's status untouched and only report.
 */
namespace Korvane.Town.Battle;

/// <summary>A state has a turn less, or has run out.</summary>
class ExecutionUpdateState : IExecutionBattleEffectActionBase
{
    /// <summary>
    /// The target is dereferenced without a check and the state is handed to SetStatus, so both are
    /// declared. The adding and detaching classes inherit this.
    /// </summary>
    public EffectNeeds Needs => EffectNeeds.Target | EffectNeeds.State;

    public virtual void Execute(BattleEffectAction action, StateContextBase context) =>
        SetStatus(action, action.EffectLog.remaining_action_count);

    public virtual void Play(BattleEffectAction action, StateContextBase context) =>
        context.BattleLayerBase.SetAvatarStatusAction(action.TargetAvatar);

    /// <summary>
    /// The status is identified by state_uuid, so two states of the same kind on one avatar are
    /// told apart. The count replaces the earlier one and is not subtracted from it.
    /// </summary>
    protected static void SetStatus(BattleEffectAction action, int remainingActionCount) => action.TargetAvatar.SetStatus(
        action.EffectLog.state_uuid, remainingActionCount, isInfinite: false, action.UnitStateEntity, action.UnitState);
}

sealed class ExecutionAddState : ExecutionUpdateState
{
    public override void Execute(BattleEffectAction action, StateContextBase context)
    {
        // The base sets the status with the remaining count from the entry; this class adds only
        // the log line.
        base.Execute(action, context);
        action.WriteState("BattleLog-AddStatus", context);
    }

    public override void Play(BattleEffectAction action, StateContextBase context)
    {
        // The effect of the new state is started first, and the base call then refreshes the
        // avatar's status display.
        context.BattleLayerBase.SetUnitStateAction(action.UnitState, action.TargetAvatar);
        base.Play(action, context);
    }
}

sealed class ExecutionDetachState : ExecutionUpdateState
{
    public override void Execute(BattleEffectAction action, StateContextBase context)
    {
        // Passes zero and ignores the entry's remaining count: a state removed with 2 turns left
        // must not be stored as still having 2.
        SetStatus(action, remainingActionCount: 0);
        action.WriteState("BattleLog-DetachStatus", context);
    }

    public override void Play(BattleEffectAction action, StateContextBase context)
    {
        context.BattleLayerBase.SetClearAction(action.TargetAvatar);
        base.Play(action, context);
    }
}

sealed class ExecutionResistState : IExecutionBattleEffectActionBase
{
    public EffectNeeds Needs => EffectNeeds.Target | EffectNeeds.State;

    public void Execute(BattleEffectAction action, StateContextBase context) => action.WriteState("BattleLog-ResistAddStatus", context);
}

sealed class ExecutionFailAddState : IExecutionBattleEffectActionBase
{
    public EffectNeeds Needs => EffectNeeds.Source | EffectNeeds.Target;

    /// <summary>
    /// Needs a source and a target but no state, since the line is written as a blow between the
    /// two.
    /// </summary>
    public void Execute(BattleEffectAction action, StateContextBase context) => action.WriteBlow("BattleLog-FailAddState", context);
}

/// <summary>A state makes itself felt. That shows only where it costs its bearer the turn.</summary>
sealed class ExecutionInvokeState : IExecutionBattleEffectActionBase
{
    public EffectNeeds Needs => EffectNeeds.Target | EffectNeeds.State;

    public void Execute(BattleEffectAction action, StateContextBase context)
    {
        // Execute and Play test the same action type, so the log line and the visual appear
        // together or not at all.
        if (action.ActionType == BattleActionType.not_actable)
            action.WriteState("BattleLog-NotActable", context);
    }

    public void Play(BattleEffectAction action, StateContextBase context)
    {
        if (action.ActionType == BattleActionType.not_actable)
            context.BattleLayerBase.SetNotActableAction(action.TargetAvatar);
    }
}
