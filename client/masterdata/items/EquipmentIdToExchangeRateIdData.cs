namespace MasterData;

/// <summary>Links a piece of exclusive equipment to its shop exchange rate.</summary>
public sealed partial class EquipmentIdToExchangeRateIdData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///equipment/*equipment.xlsx#専属武器ショップ紐付け";

    public int Id { get; } = row.Int();
    public int EquipmentId { get; } = row.Int();
    public int ExchangeRateId { get; } = row.Int();

    string IMasterData.TableName => TableName;
    int IMasterData.Id => EquipmentId;
}
