namespace MasterData;

/// <summary>Frame and background of an equipment thumbnail by grade.</summary>
public sealed partial class EquipmentThumbnailDisplayData(ColumnReader row) : MasterRow(row)
{
    public const string TableName = "xls:///equipment/*equipment_client.xlsx#衣装のサムネイル表示";

    public EquipmentGradeType GradeType { get; } = row.Enum<EquipmentGradeType>();
    public int BackgroundId { get; } = row.Int();
    public int FrameId { get; } = row.Int();
}
