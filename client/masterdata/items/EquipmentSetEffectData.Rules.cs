/*
 * Decodes Param1 to Param3, whose meaning depends on LogicType. For parameter they are the raised
 * parameter, the AddType and the value; for state_resistance Param1 is the group id and Param2 the
 * value. A property that does not apply to the row gives 0 or null instead of parsing.
 */
namespace MasterData;

public sealed partial class EquipmentSetEffectData
{
    /// <summary>
    /// Func cannot declare an out parameter, so passing a TryParse method needs this delegate.
    /// </summary>
    delegate bool Parser<T>(string text, out T value);

    public UnitParameterType TargetParameter => RaisesParameter ? Parse<UnitParameterType>(Param1, nameof(Param1), Enum.TryParse) : 0;

    public AddType AddType => RaisesParameter ? Parse<AddType>(Param2, nameof(Param2), Enum.TryParse) : 0;

    public float Value =>
        RaisesParameter ? Parse<float>(Param3, nameof(Param3), TryParseUtils.TryParseToFloat)
        : ResistsStates ? Parse<float>(Param2, nameof(Param2), TryParseUtils.TryParseToFloat)
        : 0;

    public int ResistanceStateGroupId => ResistsStates ? Parse<int>(Param1, nameof(Param1), int.TryParse) : 0;

    /// <summary>
    /// Only a found group is cached; null is evaluated again.
    /// </summary>
    public BattleUnitResistanceStateGroupData? ResistanceStateGroup =>
        field ??= ResistsStates ? Tables.BattleUnitResistanceStateGroup.FirstOrDefaultWithErrorLog(ResistanceStateGroupId) : null;

    bool RaisesParameter => LogicType == EquipmentEffectLogicType.parameter;

    bool ResistsStates => LogicType == EquipmentEffectLogicType.state_resistance;

    /// <summary>
    /// Text that does not parse is reported with its column, and the caller gets what the report
    /// returns.
    /// </summary>
    T Parse<T>(string text, string column, Parser<T> parser) where T : struct => parser(text, out var value)
        ? value
        : DataFault.Report<T>($"EquipmentSetEffectのLogicType:{LogicType}で{column}:{text}のTryParseに失敗しました。");
}
