/*
 * Handles damage, misses, reflected blows and the replacement of a unit. EffectHandlers calls
 * these only when the effect meets their Needs, so the avatars they read are not null. Execute
 * changes the avatars and writes the line; Play comes later and tells the battle layer what to
 * show for the same entry.
 */
namespace Korvane.Town.Battle;

/// <summary>A blow, or the sting of a state.</summary>
sealed class ExecutionDamage : IExecutionBattleEffectActionBase
{
    /// <summary>
    /// State is left out because it is optional: its presence tells the sting of a state from a
    /// blow.
    /// </summary>
    public EffectNeeds Needs => EffectNeeds.Source | EffectNeeds.Target;

    public void Execute(BattleEffectAction action, StateContextBase context)
    {
        var effect = action.EffectLog;
        action.TargetAvatar.SetCurrentHp(effect.after_hp);
        // The state is tested first, so a critical sting also gets the slip line; Play still
        // passes is_critical to the view.
        if (action.Has(EffectNeeds.State))
            action.Write(
                "BattleLog-SlipDamage", context.ColorOf(action.TargetAvatar), action.SourceAvatar.Name, action.UnitState.Name,
                context.BattleSetting.DamageLogColorString, effect.damage);
        else if (effect.is_critical)
            action.WriteBlow(effect.is_resistance ? "BattleLog-CriticalResist" : "BattleLog-Critical", context);
        else
            action.WriteBlow("BattleLog-Attack", context);
    }

    public void Play(BattleEffectAction action, StateContextBase context)
    {
        var (view, effect) = (context.BattleLayerBase, action.EffectLog);
        if (action.Has(EffectNeeds.State))
        {
            view.SetSlipDamageAction(action.TargetAvatar, effect.damage, effect.is_critical);
            // Leaves before Speak, so a sting has no voice.
            return;
        }
        view.SetAttackAction(action.SourceAvatar, action.TargetAvatar, effect.damage, effect.is_critical, isMiss: false, action.IsSkill);
        action.Speak();
    }
}

sealed class ExecutionNoDamage : IExecutionBattleEffectActionBase
{
    public EffectNeeds Needs => EffectNeeds.Source | EffectNeeds.Target;

    public void Execute(BattleEffectAction action, StateContextBase context)
    {
        // SkillData is null for a plain attack (skill id 0), but also when the id has no row in
        // the table. Both take the line that names the two sides; the skill line names only the
        // target.
        if (action.SkillData is null)
            action.WriteBlow("BattleLog-AttackMiss", context);
        else
            action.WriteDamage("BattleLog-AttackSkillMiss", context);
    }

    public void Play(BattleEffectAction action, StateContextBase context) => context.BattleLayerBase.SetAttackAction(
        action.SourceAvatar, action.TargetAvatar, action.EffectLog.damage, action.EffectLog.is_critical, isMiss: true, action.IsSkill);
}

/// <summary>The target sends a blow back, and whoever struck it takes the damage.</summary>
sealed class ExecutionReflectDamage : IExecutionBattleEffectActionBase
{
    public EffectNeeds Needs => EffectNeeds.Source | EffectNeeds.Target;

    public void Execute(BattleEffectAction action, StateContextBase context)
    {
        // Here after_hp belongs to the source, who struck first, while the line below names the
        // target, who reflected the blow.
        action.SourceAvatar.SetCurrentHp(action.EffectLog.after_hp);
        action.WriteDamage(action.EffectLog.is_resistance ? "BattleLog-ReflectResist" : "BattleLog-Reflect", context);
    }

    public void Play(BattleEffectAction action, StateContextBase context) =>
        context.BattleLayerBase.SetSlipDamageAction(action.SourceAvatar, action.EffectLog.damage, action.EffectLog.is_critical);
}

/// <summary>Somebody from the Wings takes the place of one who has bowed out.</summary>
sealed class ExecutionChangeAvatar : IExecutionBattleEffectActionBase
{
    /// <summary>
    /// This one flag vouches for both DeadAvatar and MoveAvatar; source and target may be unknown.
    /// </summary>
    public EffectNeeds Needs => EffectNeeds.Change;

    public void Execute(BattleEffectAction action, StateContextBase context)
    {
        var (gone, next) = (action.DeadAvatar, action.MoveAvatar);
        // Takes the unit out of Front and Wings alike, so GetAvatars returns it for neither.
        gone.SetFieldType(Constants.FieldType.Change);
        next.SetFieldType(Constants.FieldType.Forward);
        // The Front is sorted by Order, so the newcomer must inherit it to stand in the same
        // place: a first reserve with order 0 replacing order 2 becomes 2.
        next.SetOrder(gone.Order);
        next.SetMotionPositionIndex(gone.MotionPositionIndex);
        // Gives -1 when the leaving unit is not among the dancers, and the list then stays as it
        // is. Otherwise only the Uuid at that place changes.
        if (Array.FindIndex(context.DanceUuIds, dancer => dancer.Uuid == gone.Uuid) is >= 0 and var place)
            context.DanceUuIds[place].Uuid = next.Uuid;
        action.Write("BattleLog-Support", context.ColorOf(next), next.Name);
    }

    public void Play(BattleEffectAction action, StateContextBase context) =>
        context.BattleLayerBase.ChangeSupport(action.DeadAvatar, action.MoveAvatar);
}
