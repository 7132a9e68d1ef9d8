/*
 * Holds the name, VIP level and price of a VIP shop article; what the buyer gets stands in the
 * detail row that Detail finds.
 */
namespace MasterData;

public sealed partial class ShopVipArticleData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///shop/*vip_shop.xlsx#商品";

    public int Id { get; } = row.Int();
    public string Name { get => Tables.ObjectText(field); } = row.TextKey();
    public int RequireVipLevel { get; } = row.Int();
    /// <summary>
    /// The payment fields are the cost, while the Reward properties are the goods.
    /// </summary>
    public ItemType PaymentItemType { get; } = row.Enum<ItemType>();
    public int PaymentItemId { get; } = row.Int();
    public int PaymentItemQuantity { get; } = row.Int();

    string IMasterData.TableName => TableName;
}
