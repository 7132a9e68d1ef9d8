/*
 * Holds what an article of the exclusive equipment shop gives: one item type, id and quantity.
 */
namespace MasterData;

public sealed partial class ShopEquipmentFragmentExchangeRateDetailData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///shop/*exclusive_equipment_shop.xlsx#商品内容";

    public int Id { get; } = row.Int();
    /// <summary>
    /// Points to the Id of the article. Detail takes a single row, so an article is expected to
    /// have one.
    /// </summary>
    public int ArticleId { get; } = row.Int();
    public ItemType RewardItemType { get; } = row.Enum<ItemType>();
    public int RewardItemId { get; } = row.Int();
    public int RewardItemQuantity { get; } = row.Int();

    string IMasterData.TableName => TableName;
}
