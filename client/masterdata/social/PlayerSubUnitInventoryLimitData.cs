/*
 * Binds the unit inventory slots table to the columns that CapacityPriceRow reads.
 */
namespace MasterData;

public sealed class PlayerSubUnitInventoryLimitData(ColumnReader row) : CapacityPriceRow(row), IMasterData
{
    public const string TableName = "xls:///player/*player.xlsx#ユニット所持枠";

    string IMasterData.TableName => TableName;
}
