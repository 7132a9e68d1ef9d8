/*
 * Master row for one cumulative point threshold, tagged with a starting season; its rewards refer
 * back through TotalPointId.
 */
namespace MasterData;

public sealed partial class MultiPvpTotalPointData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///multi_pvp/*multi_pvp.xlsx#累計ポイント";

    public int Id { get; } = row.Int();
    public int StartSeasonId { get; } = row.Int();
    public int TotalPoint { get; } = row.Int();

    string IMasterData.TableName => TableName;
}
