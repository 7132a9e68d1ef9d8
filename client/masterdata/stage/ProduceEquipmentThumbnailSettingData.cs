/*
 * Holds the name and description shown for equipment drops. Both backing fields keep a text key
 * that is resolved on each read. A stage without such a row reports no equipment reward.
 */
namespace MasterData;

public sealed partial class ProduceEquipmentThumbnailSettingData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///produce/*produce.xlsx#装備サムネイル設定";

    public int Id { get; } = row.Int();
    public string Name { get => Tables.ObjectText(field); } = row.TextKey();
    public string Description { get => Tables.ObjectText(field); } = row.TextKey();

    string IMasterData.TableName => TableName;
}
