/*
 * Pairs a duplication rate with a Step for the status increase of breeding, as one row of the
 * sheet.
 */
namespace MasterData;

public sealed partial class BreedStatusUpData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///unit/*breed.xlsx#ステータス上昇";

    public int Id { get; } = row.Int();
    public float DuplicationRate { get; } = row.Float();
    public int Step { get; } = row.Int();

    string IMasterData.TableName => TableName;
}
