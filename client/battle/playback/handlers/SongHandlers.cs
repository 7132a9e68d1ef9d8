/*
 * Carries out the use of a skill, and the waiting and playing stages of a dead unit's skill.
 * Execute updates the avatar and the battle log, while Play starts what is seen and heard. A
 * normal skill acts on the source avatar, a dead unit's skill on the target avatar.
 */
namespace Korvane.Town.Battle;

sealed class ExecutionUseSkill : IExecutionBattleEffectActionBase
{
    /// <summary>
    /// Both methods use SourceAvatar without a null check, so the need for a source has to stay
    /// declared.
    /// </summary>
    public EffectNeeds Needs => EffectNeeds.Source;

    public void Execute(BattleEffectAction action, StateContextBase context)
    {
        var (singer, color) = (action.SourceAvatar, context.ColorOf(action.SourceAvatar));
        singer.SetUsingSkill(true);
        // Here after_sp belongs to the one who sings, not to a target as in SP recovery.
        singer.SetCurrentSp(action.EffectLog.after_sp);
        action.Write("BattleLog-UseSkill", color, singer.Name, context.BattleSetting.SkillLogColorString, NameOfSong(action));
        // An additional skill gets two lines: the usual one above, then this one with the message
        // from the log cell's parameter.
        if (action.EffectLog.is_additional_skill)
            action.Write("BattleLog-UseSubUnitMemoriaSkill", action.LogCellParameter!.Message, color, singer.Name);
    }

    public void Play(BattleEffectAction action, StateContextBase context)
    {
        context.BattleLayerBase.SetStartSkillAction(action.SourceAvatar, NameOfSong(action));
        action.Speak(action.SkillData?.VoiceConditionValue);
    }

    /// <summary>
    /// Shared by the log and the layer so that both show the same name, with a localized "unknown"
    /// when the action has no skill data.
    /// </summary>
    static string NameOfSong(BattleEffectAction action) => action.SkillData?.Name ?? LocalizationText.Get("battle.unknown");
}

sealed class ExecutionQueueDeadUnitSkill : IExecutionBattleEffectActionBase
{
    public void Execute(BattleEffectAction action, StateContextBase context) =>
        action.TargetAvatar.UpdateDeadUnitsSkill(Avatar.DeadSkillEffectType.Wait);

    public void Play(BattleEffectAction action, StateContextBase context) =>
        context.BattleLayerBase.PlayDeadUnitSkillStartEffect(action.TargetAvatar);
}

sealed class ExecutionUseDeadUnitSkill : IExecutionBattleEffectActionBase
{
    public void Execute(BattleEffectAction action, StateContextBase context)
    {
        action.TargetAvatar.UpdateDeadUnitsSkill(Avatar.DeadSkillEffectType.Play);
        action.Write("BattleLog-DeadUnitSkill", context.ColorOf(action.TargetAvatar), action.TargetAvatar.Name);
    }

    public void Play(BattleEffectAction action, StateContextBase context) =>
        context.BattleLayerBase.PlayDeadUnitSkillEffect(action.TargetAvatar);
}
