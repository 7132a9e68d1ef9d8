/*
 * Links an expiring consumable to what is given for it, one sheet row per object.
 */
namespace MasterData;

/// <summary>What an item is exchanged for once it has expired.</summary>
public sealed partial class RedeemItemData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///item/*item.xlsx#回収引換アイテム";

    /// <summary>
    /// Initializers run from top to bottom, each taking the next value, so the property order must
    /// follow the columns.
    /// </summary>
    public int Id { get; } = row.Int();
    public int ConsumableItemId { get; } = row.Int();
    public ItemType ItemType { get; } = row.Enum<ItemType>();
    public int ItemId { get; } = row.Int();
    public int Quantity { get; } = row.Int();

    string IMasterData.TableName => TableName;
}
