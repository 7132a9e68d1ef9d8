/*
 * Gives the probability that an active skill levels up for a band of levels, from LevelRangeStart
 * to LevelRangeEnd.
 */
namespace MasterData;

public sealed partial class BattleSkillLevelUpProbabilityData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///unit/*breed.xlsx#アクティブスキルレベルアップ確率";

    public int Id { get; } = row.Int();
    public int LevelRangeStart { get; } = row.Int();
    public int LevelRangeEnd { get; } = row.Int();
    public float Probability { get; } = row.Float();

    string IMasterData.TableName => TableName;
}
