/*
 * Describes an additional skill: its translated texts, when it activates, its target index and the
 * battle skill it refers to.
 */
namespace MasterData;

/// <summary>One additional skill.</summary>
public sealed partial class AdditionalSkillData(ColumnReader row) : MasterRow(row), ILongMasterData
{
    public const string TableName = "xls:///battle_skill/*additional_skill.xlsx#追加スキル";

    /// <summary>
    /// The key is a long, so the row implements ILongMasterData instead of IMasterData.
    /// </summary>
    public long Id { get; } = row.Long();
    public string Name { get => Tables.Translate(field); } = row.Words();
    public string Description { get => Tables.Translate(field); } = row.Words();
    public AdditionalSkillActivateType ActivateType { get; } = row.Enum<AdditionalSkillActivateType>();
    public int TargetIndex { get; } = row.Int();
    public int BattleSkillId { get; } = row.Int();

    string ILongMasterData.TableName => TableName;
}
