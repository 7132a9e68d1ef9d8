/*
 * Loads one box lunch row in column order: what it needs, what it gives and how it is sorted.
 */
namespace MasterData;

/// <summary>One kind of box lunch.</summary>
public sealed partial class BackstageBoxLunchData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///backstage/*backstage.xlsx#お弁当";

    public int Id { get; } = row.Int();
    /// <summary>
    /// The item that stands for the lunch itself, resolved by ConsumableItem; the three Needs
    /// columns describe a different item.
    /// </summary>
    public int ConsumableItemId { get; } = row.Int();
    public ItemType NeedsItemType { get; } = row.Enum<ItemType>();
    public int NeedsItemId { get; } = row.Int();
    public int NeedsItemQuantity { get; } = row.Int();
    public int RecoveryGaugePoint { get; } = row.Int();
    public float StatusUpRate { get; } = row.Float();
    public int OpenVipLevel { get; } = row.Int();
    public int TopPriority { get; } = row.Int();
    public int ManagementPriority { get; } = row.Int();

    string IMasterData.TableName => TableName;
}
