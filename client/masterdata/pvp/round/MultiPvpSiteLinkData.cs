/*
 * Master row joining two sites; the pair has no direction, since IsMatch and SiteLinks accept
 * either order.
 */
namespace MasterData;

public sealed partial class MultiPvpSiteLinkData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///multi_pvp/*multi_pvp_map.xlsx#拠点の繋がり";

    public int Id { get; } = row.Int();
    public int Site1Id { get; } = row.Int();
    public int Site2Id { get; } = row.Int();

    string IMasterData.TableName => TableName;
}
