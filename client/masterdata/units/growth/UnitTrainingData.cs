/*
 * Describes one training: its name, a priority item and a use item with their quantities, a VIP
 * condition and a target rate.
 */
namespace MasterData;

public sealed partial class UnitTrainingData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///unit/*training.xlsx#トレーニング";

    public int Id { get; } = row.Int();
    /// <summary>
    /// The backing field keeps the words as read, not a text key, and each read passes them through
    /// Tables.Translate.
    /// </summary>
    public string Name { get => Tables.Translate(field); } = row.Words();
    public ItemType PriorityItemType { get; } = row.Enum<ItemType>();
    public int PriorityItemId { get; } = row.Int();
    public int PriorityItemQuantity { get; } = row.Int();
    public ItemType UseItemType { get; } = row.Enum<ItemType>();
    public int UseItemId { get; } = row.Int();
    public int UseItemQuantity { get; } = row.Int();

    /// <summary>Below 1 = no VIP condition.</summary>
    public int VipCondition { get; } = row.Int();

    public float TargetRate { get; } = row.Float();

    string IMasterData.TableName => TableName;
}
