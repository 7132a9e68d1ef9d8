/*
 * Interprets the three parameter strings of a passive skill effect. Readings that do not apply, or
 * that fail to parse, give 0 or null instead of throwing.
 */
namespace MasterData;

public sealed partial class PassiveSkillEffectData
{
    public PassiveLogicType PassiveLogicType => (PassiveLogicType)LogicType;

    public bool IsStateResistance => PassiveLogicType == PassiveLogicType.state_resistance;

    /// <summary>
    /// Enum.TryParse also accepts digits, so a number in Param1 passes even if no member has it.
    /// </summary>
    EffectType NamedEffect => Enum.TryParse<EffectType>(Param1, out var effect) ? effect : 0;

    public UnitParameterType? GetUnitParameterType() => Enum.TryParse<UnitParameterType>(Param1, out var type) ? type : null;

    public bool IsDeadUnitSkill() => GetEffectTypeId() == (int)EffectType.dead_unit_skill;

    /// <summary>
    /// Looks only at the effect named in Param1, whereas IsDeadUnitSkill also needs the logic type
    /// add_state_effect, through GetEffectTypeId.
    /// </summary>
    public int GetBattleSkillIdByDeadUnitSkill() => NamedEffect == EffectType.dead_unit_skill ? NumberIn(Param2) : 0;

    public int GetStateEntityId() => PassiveLogicType == PassiveLogicType.add_state ? NumberIn(Param1) : 0;

    public int GetStateEntityIdByAddStateInRevival() => NamedEffect == EffectType.add_state_in_revival ? NumberIn(Param3) : 0;

    public int GetEffectTypeId() => PassiveLogicType == PassiveLogicType.add_state_effect ? (int)NamedEffect : 0;

    /// <summary>The amount of a parameter effect as it is displayed.</summary>
    public int GetParameterValue() =>
        PassiveLogicType == PassiveLogicType.parameter && Enum.TryParse<AddType>(Param2, out var type)
        && Param3.TryParseToFloat(out var amount)
            ? type.ToDisplayedValue(amount)
            : 0;

    /// <summary>
    /// Text that is not a whole number gives 0, the same as an effect of another kind.
    /// </summary>
    static int NumberIn(string parameter) => int.TryParse(parameter, out var number) ? number : 0;
}
