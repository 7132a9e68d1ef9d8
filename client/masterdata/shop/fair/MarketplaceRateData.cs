namespace MasterData;

/// <summary>The rate of one listing currency of the unit marketplace.</summary>
public sealed partial class MarketplaceRateData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///marketplace/*marketplace.xlsx#レート";

    public int Id { get; } = row.Int();
    public ItemType SellPriceItemType { get; } = row.Enum<ItemType>();
    public ItemType SaleProfitItemType { get; } = row.Enum<ItemType>();
    public float FeeRate { get; } = row.Float();
    public int SellPriceLowerLimit { get; } = row.Int();

    /// <summary>Highest allowed price (inclusive); 0 = no upper limit.</summary>
    public int SellPriceUpperLimit { get; } = row.Int();

    string IMasterData.TableName => TableName;
}
