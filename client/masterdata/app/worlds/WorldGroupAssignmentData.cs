/*
 * Assigns a world group to a universal from StartSeasonId on; there is no end column, as a later
 * assignment replaces it.
 */
namespace MasterData;

public sealed partial class WorldGroupAssignmentData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///world/*world.xlsx#ワールドグループ割当";

    public int Id { get; } = row.Int();
    public int WorldGroupId { get; } = row.Int();
    public int UniversalId { get; } = row.Int();
    public int StartSeasonId { get; } = row.Int();

    string IMasterData.TableName => TableName;
}
