/*
 * Pairs a number of passive skills acquired by breeding with a number of skills to add and the
 * Weight of that outcome.
 */
namespace MasterData;

public sealed partial class BreedIncreasePassiveSkillData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///unit/*breed.xlsx#パッシブスキル増加数";

    public int Id { get; } = row.Int();
    public int AcquiredNumberByBreed { get; } = row.Int();
    public int IncreasePassiveSkillNumber { get; } = row.Int();
    public int Weight { get; } = row.Int();

    string IMasterData.TableName => TableName;
}
