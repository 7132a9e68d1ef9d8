/*
 * Assigns a ResourceId to a range of ranks, so the display can differ by place; the id is text,
 * not a number.
 */
namespace MasterData;

public sealed partial class PvpExDisplaySettingData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///pvp_ex/*pvp_ex.xlsx#順位表示設定";

    public int Id { get; } = row.Int();
    public int FromRanking { get; } = row.Int();
    public int ToRanking { get; } = row.Int();
    public string ResourceId { get; } = row.String();

    string IMasterData.TableName => TableName;
}
