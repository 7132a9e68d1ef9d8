/*
 * Gives the background and frame for a step level and grade. The row has no Id, so it cannot be
 * looked up by one.
 */
namespace MasterData;

public sealed partial class EquipmentPersonalThumbnailDisplayData(ColumnReader row) : MasterRow(row)
{
    public const string TableName = "xls:///equipment/*equipment_client.xlsx#専属衣装のサムネイル表示";

    public int StepLevel { get; } = row.Int();
    public EquipmentGradeType GradeType { get; } = row.Enum<EquipmentGradeType>();
    public int BackgroundId { get; } = row.Int();
    public int FrameId { get; } = row.Int();
}
