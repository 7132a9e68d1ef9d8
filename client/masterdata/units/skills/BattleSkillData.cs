/*
 * Holds a battle skill's name, category, thumbnail and voice condition; BattleSkillLevelData rows
 * refer to it by its long Id.
 */
namespace MasterData;

/// <summary>One active battle skill.</summary>
public sealed partial class BattleSkillData(ColumnReader row) : MasterRow(row), ILongMasterData
{
    /// <summary>
    /// Being a public constant, it can be named in another row's fault message without an instance.
    /// </summary>
    public const string TableName = "xls:///battle_skill/*battle_skill.xlsx#バトルスキル";

    public long Id { get; } = row.Long();
    public string Name { get => Tables.ObjectText(field); } = row.TextKey();
    public BattleSkillCategoryType CategoryType { get; } = row.Enum<BattleSkillCategoryType>();
    public int ThumbnailId { get; } = row.Int();
    public int VoiceConditionValue { get; } = row.Int();

    string ILongMasterData.TableName => TableName;
}
