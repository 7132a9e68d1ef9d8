/*
 * Sets the consumable item, and how many of it, that is dedicated to one sub-unit for one
 * training.
 */
namespace MasterData;

public sealed partial class SubUnitTrainingItemData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///unit/*training.xlsx#専用マナシード";

    public int Id { get; } = row.Int();
    public int TrainingId { get; } = row.Int();
    public int SubUnitId { get; } = row.Int();
    public int ConsumableItemId { get; } = row.Int();
    public int ConsumableItemQuantity { get; } = row.Int();

    string IMasterData.TableName => TableName;
}
