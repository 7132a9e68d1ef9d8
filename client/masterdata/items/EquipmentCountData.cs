namespace MasterData;

/// <summary>One step of extending the equipment storage.</summary>
public sealed class EquipmentCountData(ColumnReader row) : CapacityPriceRow(row), IMasterData
{
    public const string TableName = "xls:///equipment/*equipment.xlsx#装備倉庫拡張";

    string IMasterData.TableName => TableName;
}
