/*
 * Gives one grade its weight within an equipment group. The weight is relative: the expected-value
 * calculation scales it by WeightCoefficient and divides by the total.
 */
namespace MasterData;

public sealed partial class ProduceDropEquipmentGroupDetailData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///produce/*produce.xlsx#ドロップ装備グループ詳細";

    public int Id { get; } = row.Int();
    public int DropEquipmentGroupId { get; } = row.Int();
    public EquipmentGradeType Grade { get; } = row.Enum<EquipmentGradeType>();
    public int Weight { get; } = row.Int();

    string IMasterData.TableName => TableName;
}
