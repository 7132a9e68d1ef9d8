/*
 * Lists one weighted candidate of an active skill learning group: a skill and the level at which
 * it is learned. BattleSkillId is long, like the key of BattleSkillData.
 */
namespace MasterData;

public sealed partial class BattleSkillLearningDetailData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///unit/*sub_unit.xlsx#アクティブスキル習得詳細";

    public int Id { get; } = row.Int();
    public int BattleSkillLearningGroupId { get; } = row.Int();
    public long BattleSkillId { get; } = row.Long();
    public int Level { get; } = row.Int();
    public int Weight { get; } = row.Int();

    string IMasterData.TableName => TableName;
}
