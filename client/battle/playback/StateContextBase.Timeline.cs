using static MasterData.BattleActionEffectType;

namespace Korvane.Town.Battle;

// The log as a list of entries. It is never sorted: an entry waits for all that stand before it, also for those that are due later.
public abstract partial class StateContextBase
{
    public const int SkillEndWaitMilliseconds = 1000;
    public const int OffsetStartMilliseconds = 250;

    /// <summary>What is still to come, the next one first.</summary>
    public List<BattleActionBase> BattleActions { get; } = [];

    public List<BattleActionBase> ExecutionBattleActions { get; } = [];

    /// <summary>Healing and states are shown a moment after the blow that they come with.</summary>
    public static int GetOffsetStartMilliseconds(BattleActionEffectType effectType) =>
        effectType is recover_hp or add_state or absorb_hp or detach_state ? OffsetStartMilliseconds : 0;

    /// <param name="now">The time of the latest effect, without its offset.</param>
    public void PushBattleActionForEffectLog(BattleActionType actionType, string unitUuid, BattleEffectLog[] effectLogs, ref int now)
    {
        long skillId = 0;
        Avatar? singer = null, fallenSinger = null;
        foreach (var (index, effect) in effectLogs.Index())
        {
            var type = (BattleActionEffectType)effect.effect_type;
            if (type == use_dead_unit_skill)
            {
                EndSkill(fallenSinger, now);
                (unitUuid, fallenSinger) = (effect.unit_uuid, FindAvatar(effect.unit_uuid));
                fallenSinger?.SetDeadUnitSkill();
            }
            else if (type == use_skill)
                (skillId, singer) = (effect.skill_id, FindAvatar(effect.unit_uuid));

            now = BattleResult.BattleResource.BattleStartMilliseconds + effect.effect_start_milliseconds;
            var voice = index == 0 ? VoiceOf(effect, skillId) : VoicePlayType.None;
            BattleActions.Add(new BattleEffectAction(now + GetOffsetStartMilliseconds(type), actionType, unitUuid, effect, skillId, voice));
        }
        EndSkill(fallenSinger, now);
        EndSkill(singer, now);
    }

    static VoicePlayType VoiceOf(BattleEffectLog effect, long skillId) => skillId > 0 ? VoicePlayType.ProduceSkill
        : effect.is_critical ? VoicePlayType.ProduceCriticalAttack
        : VoicePlayType.ProduceNormalAttack;

    Avatar? FindAvatar(string uuid) => avatars.FirstWith(static avatar => avatar.Uuid, uuid);

    void EndSkill(Avatar? singer, int now)
    {
        if (singer is not null)
            BattleActions.Add(new BattleEndSkillAction(now + SkillEndWaitMilliseconds, singer));
    }

    void CreateBattleData()
    {
        BattleActions.Clear();
        ExecutionBattleActions.Clear();
        var (now, previousTurn) = (BattleResult.BattleResource.BattleStartMilliseconds, 0);
        foreach (var turn in Fight.turn_logs)
        {
            if (turn.turn_number != previousTurn)
                BattleActions.Add(new BattleTurnAction(now, previousTurn = turn.turn_number));
            foreach (var action in turn.action_logs)
                PushBattleActionForEffectLog((BattleActionType)action.action_type, action.unit_uuid, action.effect_logs, ref now);
        }
    }
}
