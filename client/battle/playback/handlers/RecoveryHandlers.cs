/*
 * Puts recovered HP or SP on the target avatar and has the battle layer show the amount. In each
 * class Execute copies the value reached after the effect from the action's log entry, and the HP
 * ones may add a battle log line. Play hands the layer the amount and the critical flag. Nothing
 * is calculated here, so the entry alone decides the figures.
 */
namespace Korvane.Town.Battle;

sealed class ExecutionHpRecovery : IExecutionBattleEffectActionBase
{
    /// <summary>
    /// HP is set in every case, but a line is written only when there is skill data or a source
    /// that is no longer alive. With neither, as when both are null, the recovery is silent in the
    /// log.
    /// </summary>
    public void Execute(BattleEffectAction action, StateContextBase context)
    {
        var effect = action.EffectLog;
        action.TargetAvatar.SetCurrentHp(effect.after_hp);
        // What comes back by itself at each turn would flood the log.
        if (action.SkillData is not null || action.SourceAvatar is { IsAlive: false })
            action.WriteRecovery(
                effect.is_critical ? "BattleLog-HpRecoveryCritical" : "BattleLog-HpRecovery", context, effect.recovery_point);
    }

    public void Play(BattleEffectAction action, StateContextBase context) =>
        context.BattleLayerBase.SetHpRecoveryAction(action.TargetAvatar, action.EffectLog.recovery_point, action.EffectLog.is_critical);
}

sealed class ExecutionAbsorbHp : IExecutionBattleEffectActionBase
{
    public void Execute(BattleEffectAction action, StateContextBase context)
    {
        // This is the total to hold, not an amount to add, so the result does not depend on the HP
        // held before.
        action.TargetAvatar.SetCurrentHp(action.EffectLog.after_hp);
        action.WriteRecovery("BattleLog-Absorb", context, action.EffectLog.recovery_point);
    }

    public void Play(BattleEffectAction action, StateContextBase context) =>
        context.BattleLayerBase.SetHpRecoveryAction(action.TargetAvatar, action.EffectLog.recovery_point, action.EffectLog.is_critical);
}

sealed class ExecutionRevival : IExecutionBattleEffectActionBase
{
    public void Execute(BattleEffectAction action, StateContextBase context)
    {
        action.TargetAvatar.SetCurrentHp(action.EffectLog.after_hp);
        // Reports the HP the target now holds, not recovery_point: with after_hp at 300, both the
        // log and the number in Play say 300.
        action.WriteRecovery("BattleLog-Revival", context, action.EffectLog.after_hp);
    }

    public void Play(BattleEffectAction action, StateContextBase context) =>
        context.BattleLayerBase.SetHpRecoveryAction(action.TargetAvatar, action.EffectLog.after_hp, action.EffectLog.is_critical);
}

sealed class ExecutionSpRecovery : IExecutionBattleEffectActionBase
{
    public void Execute(BattleEffectAction action, StateContextBase context) => action.TargetAvatar.SetCurrentSp(action.EffectLog.after_sp);

    public void Play(BattleEffectAction action, StateContextBase context) =>
        context.BattleLayerBase.SetSpRecoveryAction(action.TargetAvatar, action.EffectLog.recovery_point, action.EffectLog.is_critical);
}
