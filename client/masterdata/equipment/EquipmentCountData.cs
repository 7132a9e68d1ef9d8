/*
 * Describes one storage extension step: the range of counts it covers and the item and quantity it
 * costs. The explicit interface members pass these columns on under the common names, so shared
 * code can price this step like any other.
 */
namespace MasterData;

/// <summary>One step of extending the equipment storage.</summary>
public sealed partial class EquipmentCountData(ColumnReader row) : MasterRow(row), IMasterData, IAddCountMasterData
{
    public const string TableName = "xls:///equipment/*equipment.xlsx#装備倉庫拡張";

    public int Id { get; } = row.Int();
    public int FromCount { get; } = row.Int();
    public int ToCount { get; } = row.Int();
    public ItemType ItemType { get; } = row.Enum<ItemType>();
    public int ItemId { get; } = row.Int();
    public int ItemQuantity { get; } = row.Int();

    string IMasterData.TableName => TableName;
    int IAddCountMasterData.From => FromCount;
    int IAddCountMasterData.To => ToCount;
    /// <summary>
    /// The price is an amount of the item that PriceItemType and PriceItemId name, not necessarily
    /// of a currency.
    /// </summary>
    int IAddCountMasterData.Price => ItemQuantity;
    ItemType IAddCountMasterData.PriceItemType => ItemType;
    int IAddCountMasterData.PriceItemId => ItemId;
}
