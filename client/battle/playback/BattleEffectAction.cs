/*
 * Carries one effect of the log from the timeline to its handler. It is built with ids only; Setup
 * turns these into avatars, state and skill just before the effect is executed, and records which
 * of them were found. Handlers then read the results, store one line with Write and may call Speak
 * when the entry is played.
 */
namespace Korvane.Town.Battle;

/// <summary>What an effect must name for its handler to make sense of it.</summary>
[Flags]
public enum EffectNeeds { Source = 1, Target = 2, State = 4, Change = 8 }

/// <summary>One effect of the log. What it names is looked up by <see cref="Setup"/>, and is there if <see cref="Has"/> says so.</summary>
public sealed class BattleEffectAction(
    int startMilliseconds, BattleActionType actionType, string unitUuid, BattleEffectLog effectLog, long skillId,
    VoicePlayType voicePlayType) : BattleActionBase(startMilliseconds)
{
    /// <summary>
    /// Zero until Setup has run, so until then Has denies each single need and VoiceSourceId is 0.
    /// </summary>
    EffectNeeds found;

    public BattleActionType ActionType => actionType;
    public BattleActionEffectType EffectType => (BattleActionEffectType)effectLog.effect_type;

    /// <summary>Who acts.</summary>
    public string UnitUuid => unitUuid;

    public BattleEffectLog EffectLog => effectLog;
    public long SkillId => skillId;
    public bool IsSkill => skillId > 0;
    public VoicePlayType VoicePlayType => voicePlayType;

    /// <summary>
    /// Null when the lookup failed, despite the type, so check Has before reading it. The same
    /// holds for the avatars and the state below.
    /// </summary>
    public Avatar SourceAvatar { get; private set; } = null!;
    public Avatar TargetAvatar { get; private set; } = null!;
    public Avatar DeadAvatar { get; private set; } = null!;
    public Avatar MoveAvatar { get; private set; } = null!;
    public BattleUnitStateData UnitState { get; private set; } = null!;
    public BattleUnitStateEntityData? UnitStateEntity { get; private set; }
    public BattleSkillData? SkillData { get; private set; }

    /// <summary>Who speaks; 0 for nobody.</summary>
    public int VoiceSourceId => Has(EffectNeeds.Source) && voicePlayType != VoicePlayType.None ? SourceAvatar.SubUnitId : 0;

    /// <summary>
    /// Needs every flag asked for. With Source and Target found (3), asking for Target gives 3
    /// &amp; 2 = 2, true; asking for Source and State gives 3 &amp; 5 = 1, false.
    /// </summary>
    public bool Has(EffectNeeds needs) => (found & needs) == needs;

    public void Setup(IReadOnlyList<Avatar> avatars)
    {
        var tables = MasterDataManager.Current;
        SkillData = IsSkill ? tables.BattleSkill.FirstOrDefault(skillId) : null;
        UnitStateEntity = tables.BattleUnitStateEntity.FirstOrDefault(effectLog.state_entity_id);
        // The state's entity decides which state is meant; the log's own state_id counts only if
        // no entity was found.
        UnitState = tables.BattleUnitState.FirstOrDefault(UnitStateEntity?.StateId ?? effectLog.state_id)!;
        (SourceAvatar, TargetAvatar) = (Named(unitUuid), Named(effectLog.unit_uuid));
        (DeadAvatar, MoveAvatar) = (Named(effectLog.dead_unit_uuid), Named(effectLog.move_unit_uuid));
        // Change is set only if both the leaving and the entering unit are known.
        found = (SourceAvatar is null ? 0 : EffectNeeds.Source)
            | (TargetAvatar is null ? 0 : EffectNeeds.Target)
            | (UnitState is null ? 0 : EffectNeeds.State)
            | (DeadAvatar is null || MoveAvatar is null ? 0 : EffectNeeds.Change);

        Avatar Named(string uuid) => avatars.FirstWith(static avatar => avatar.Uuid, uuid)!;
    }

    /// <summary>
    /// A second call replaces the line, as an entry holds just one.
    /// </summary>
    internal void Write(string key, params ReadOnlySpan<object?> arguments) =>
        SetLogCellParameter(LogCell.Parameter.Of(key, arguments));

    internal void Speak(int? condition = null)
    {
        if (VoiceSourceId != 0)
            voicePlayType.Play(VoiceSourceId, condition);
    }
}
