/*
 * Reads one world group. Its Name is looked up from the stored text key on each access.
 */
namespace MasterData;

public sealed partial class WorldGroupData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///world/*world.xlsx#ワールドグループ";

    public int Id { get; } = row.Int();
    public string Name { get => Tables.ObjectText(field); } = row.TextKey();

    string IMasterData.TableName => TableName;
}
