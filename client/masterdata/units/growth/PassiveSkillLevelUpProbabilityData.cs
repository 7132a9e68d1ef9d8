/*
 * Gives the probability that a passive skill levels up in breeding, for one pair of base and
 * consumed skill levels.
 */
namespace MasterData;

public sealed partial class PassiveSkillLevelUpProbabilityData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///unit/*breed.xlsx#パッシブスキルレベルアップ確率";

    public int Id { get; } = row.Int();
    public int BaseLevel { get; } = row.Int();
    public int ConsumedLevel { get; } = row.Int();
    public float Probability { get; } = row.Float();

    string IMasterData.TableName => TableName;
}
