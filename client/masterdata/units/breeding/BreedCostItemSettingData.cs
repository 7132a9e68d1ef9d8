namespace MasterData;

public sealed partial class BreedCostItemSettingData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///unit/*breed.xlsx#ブリードコストアイテム設定";

    public int Id { get; } = row.Int();
    public ItemType CostItemType { get; } = row.Enum<ItemType>();
    public int CostItemId { get; } = row.Int();

    /// <summary>The sub-unit whose breeding this item can pay; 0 = an item for every sub-unit.</summary>
    public int SubUnitId { get; } = row.Int();

    public int UseOrder { get; } = row.Int();

    string IMasterData.TableName => TableName;
}
