/*
 * Describes one level band of a battle skill: the level it runs to, its SP, its characteristics
 * and its base effect text.
 */
namespace MasterData;

/// <summary>One level band of a battle skill.</summary>
public sealed partial class BattleSkillLevelData(ColumnReader row) : MasterRow(row), ILongMasterData
{
    public const string TableName = "xls:///battle_skill/*battle_skill.xlsx#バトルスキルレベル";

    public long Id { get; } = row.Long();
    public long BattleSkillId { get; } = row.Long();
    /// <summary>
    /// The row stores no start for the band; BattleSkillLearningDetailData matches this value
    /// exactly.
    /// </summary>
    public int ToLevel { get; } = row.Int();
    public int MaxSp { get; } = row.Int();

    /// <summary>Comma-separated SkillCharacteristicData ids, or empty.</summary>
    public string SkillCharacteristics { get; } = row.String();

    public int MaxNeedAddedLevelCount { get; } = row.Int();
    public string BaseSkillEffectText { get => Tables.ObjectText(field); } = row.TextKey();

    string ILongMasterData.TableName => TableName;
}
