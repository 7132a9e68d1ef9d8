/*
 * Stores an effect's skill, target, logic type and three raw parameter strings, whose meaning
 * depends on the logic type.
 */
namespace MasterData;

/// <summary>One effect of a passive skill.</summary>
public sealed partial class PassiveSkillEffectData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///skill/*skill.xlsx#パッシブスキル効果";

    public int Id { get; } = row.Int();
    public int PassiveSkillId { get; } = row.Int();
    public SkillTarget Target { get; } = row.Enum<SkillTarget>();
    public int TargetId { get; } = row.Int();
    /// <summary>
    /// Read as the enum but kept as a number; the PassiveLogicType property casts it back.
    /// </summary>
    public int LogicType { get; } = (int)row.Enum<PassiveLogicType>();
    public string Param1 { get; } = row.String();
    public string Param2 { get; } = row.String();
    public string Param3 { get; } = row.String();

    string IMasterData.TableName => TableName;
}
