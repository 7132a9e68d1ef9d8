/*
 * Finds the handler for an effect's type and calls it only if the effect names what the handler
 * needs. A state first runs Setup and Execute on an entry, and Play later if it is to be shown.
 * The extension methods at the end build the common log lines from the entry's avatars and the
 * colours in the context.
 */
using static MasterData.BattleActionEffectType;

namespace Korvane.Town.Battle;

/// <summary>Handles one kind of effect. HP and SP are always copied from the log, never worked out.</summary>
public interface IExecutionBattleEffectActionBase
{
    /// <summary>
    /// A handler that reads the source, the state or the changing units must override this, or it
    /// may meet null.
    /// </summary>
    EffectNeeds Needs => EffectNeeds.Target;

    /// <summary>Changes the avatars and writes the entry's line.</summary>
    void Execute(BattleEffectAction action, StateContextBase context);

    /// <summary>
    /// Empty by default: such an effect has no show of its own, though its line is still pushed to
    /// the log.
    /// </summary>
    void Play(BattleEffectAction action, StateContextBase context) { }
}

static class EffectHandlers
{
    /// <summary>
    /// Each handler object serves all entries of its type, and the stage and a Finale may play
    /// together, so whatever belongs to one entry must stay in the action or context.
    /// </summary>
    static readonly Dictionary<BattleActionEffectType, IExecutionBattleEffectActionBase> ByType = new()
    {
        [damage] = new ExecutionDamage(),
        [avoid] = new ExecutionNoDamage(),
        [move_reserve_to_forward] = new ExecutionChangeAvatar(),
        [use_skill] = new ExecutionUseSkill(),
        [recover_hp] = new ExecutionHpRecovery(),
        [add_state] = new ExecutionAddState(),
        [disappearance_state] = new ExecutionUpdateState(),
        [recover_sp] = new ExecutionSpRecovery(),
        [resist_state] = new ExecutionResistState(),
        [damage_reflect] = new ExecutionReflectDamage(),
        [absorb_hp] = new ExecutionAbsorbHp(),
        [decrement_state_remaining_count] = new ExecutionUpdateState(),
        [detach_state] = new ExecutionDetachState(),
        [invoke_state] = new ExecutionInvokeState(),
        [revival] = new ExecutionRevival(),
        [queue_dead_unit_skill] = new ExecutionQueueDeadUnitSkill(),
        [use_dead_unit_skill] = new ExecutionUseDeadUnitSkill(),
        [fail_add_state_probability] = new ExecutionFailAddState(),
    };

    /// <summary>An effect that names an unknown unit or state is reported and passed over: the show goes on.</summary>
    public static void Execute(BattleEffectAction action, StateContextBase context)
    {
        // A type without a handler is passed over without a report and writes no line.
        if (!ByType.TryGetValue(action.EffectType, out var handler))
            return;
        if (action.Has(handler.Needs))
            handler.Execute(action, context);
        else
            Log.Error($"{action.EffectType} of {action.UnitUuid} at {action.StartMilliseconds} ms names an unknown unit or state.");
    }

    /// <summary>
    /// Repeats the tests of Execute on the flags Setup left, so an effect that was passed over
    /// there shows nothing here and is not reported again.
    /// </summary>
    public static void Play(BattleEffectAction action, StateContextBase context)
    {
        if (ByType.TryGetValue(action.EffectType, out var handler) && action.Has(handler.Needs))
            handler.Play(action, context);
    }

    public static string ColorOf(this StateContextBase context, Avatar avatar) => context.GetAvatarLogColor(avatar.IsPlayer);

    // The four shapes that most lines have.

    public static void WriteBlow(this BattleEffectAction action, string key, StateContextBase context) => action.Write(
        key, context.ColorOf(action.SourceAvatar), action.SourceAvatar.Name, context.ColorOf(action.TargetAvatar), action.TargetAvatar.Name,
        context.BattleSetting.DamageLogColorString, action.EffectLog.damage);

    /// <summary>
    /// Names the target only, so the line must make sense without the attacker.
    /// </summary>
    public static void WriteDamage(this BattleEffectAction action, string key, StateContextBase context) => action.Write(
        key, context.ColorOf(action.TargetAvatar), action.TargetAvatar.Name, context.BattleSetting.DamageLogColorString,
        action.EffectLog.damage);

    /// <summary>
    /// The caller supplies the amount, unlike the damage lines, which read it from the log entry.
    /// </summary>
    public static void WriteRecovery(this BattleEffectAction action, string key, StateContextBase context, long amount) => action.Write(
        key, context.ColorOf(action.TargetAvatar), action.TargetAvatar.Name, context.BattleSetting.RecoveryLogColorString, amount);

    /// <summary>
    /// Reads UnitState, so the calling handler must have State among its Needs or have checked it
    /// with Has.
    /// </summary>
    public static void WriteState(this BattleEffectAction action, string key, StateContextBase context) =>
        action.Write(key, context.ColorOf(action.TargetAvatar), action.TargetAvatar.Name, action.UnitState.Name);
}
