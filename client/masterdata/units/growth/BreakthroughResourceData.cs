/*
 * Lists one item stack for a breakthrough step: ResourceGroupId and Breakthrough select the step,
 * and the item type, id and quantity say what it takes.
 */
namespace MasterData;

public sealed partial class BreakthroughResourceData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///unit/lesson.xlsx#覚醒リソース";

    public int Id { get; } = row.Int();
    public int ResourceGroupId { get; } = row.Int();
    public int Breakthrough { get; } = row.Int();
    public ItemType ResourceItemType { get; } = row.Enum<ItemType>();
    public int ResourceItemId { get; } = row.Int();
    public int ResourceItemQuantity { get; } = row.Int();

    string IMasterData.TableName => TableName;
}
