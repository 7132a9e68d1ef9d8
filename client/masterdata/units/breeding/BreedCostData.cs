/*
 * Gives the item quantity that breeding costs for a band of breed counts, from StartBreedCount to
 * EndBreedCount.
 */
namespace MasterData;

public sealed partial class BreedCostData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///unit/*breed.xlsx#ブリードコスト";

    public int Id { get; } = row.Int();
    public int StartBreedCount { get; } = row.Int();
    public int EndBreedCount { get; } = row.Int();
    public int ItemQuantity { get; } = row.Int();

    string IMasterData.TableName => TableName;
}
