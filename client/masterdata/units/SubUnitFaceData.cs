/*
 * Holds the happy and sad coordinates for one unit, named by SubUnitId. The four floats are read
 * as X before Y, happy before sad.
 */
namespace MasterData;

public sealed partial class SubUnitFaceData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///unit/*sub_unit.xlsx#サブユニット表情差分";

    public int Id { get; } = row.Int();
    public int SubUnitId { get; } = row.Int();
    public float HappyX { get; } = row.Float();
    public float HappyY { get; } = row.Float();
    public float SadX { get; } = row.Float();
    public float SadY { get; } = row.Float();

    string IMasterData.TableName => TableName;
}
