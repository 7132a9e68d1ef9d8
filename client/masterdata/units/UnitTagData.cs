/*
 * Holds one tag with its name resolved on read; SubUnitData.Tags finds it by Id.
 */
namespace MasterData;

public sealed partial class UnitTagData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///unit/*sub_unit.xlsx#タグ";

    public int Id { get; } = row.Int();
    public string Name { get => Tables.ObjectText(field); } = row.TextKey();

    string IMasterData.TableName => TableName;
}
