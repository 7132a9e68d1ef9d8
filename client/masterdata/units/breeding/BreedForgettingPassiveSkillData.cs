/*
 * Pairs a number of passive skills acquired by breeding with a number of skills to forget and the
 * Weight of that outcome.
 */
namespace MasterData;

public sealed partial class BreedForgettingPassiveSkillData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///unit/*breed.xlsx#パッシブスキル忘却数";

    public int Id { get; } = row.Int();
    public int AcquiredNumberByBreed { get; } = row.Int();
    public int ForgetPassiveSkillNumber { get; } = row.Int();
    public int Weight { get; } = row.Int();

    string IMasterData.TableName => TableName;
}
