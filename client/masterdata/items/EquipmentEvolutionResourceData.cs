/*
 * Holds one evolution material, filled while the row is constructed. The reader calls name no
 * column, so the order of the properties must stay that of the columns.
 */
namespace MasterData;

/// <summary>One material of an evolution.</summary>
public sealed partial class EquipmentEvolutionResourceData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///equipment/*equipment.xlsx#進化素材";

    public int Id { get; } = row.Int();
    public int EquipmentEvolutionId { get; } = row.Int();
    public ItemType ItemType { get; } = row.Enum<ItemType>();
    public int ItemId { get; } = row.Int();
    public int ItemQuantity { get; } = row.Int();

    string IMasterData.TableName => TableName;
}
