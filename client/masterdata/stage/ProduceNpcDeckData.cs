/*
 * Holds a deck's Id and name; the stored words go through Tables.Translate on each read of Name.
 */
namespace MasterData;

public sealed partial class ProduceNpcDeckData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///produce/*produce.xlsx#NPCデッキ";

    public int Id { get; } = row.Int();
    public string Name { get => Tables.Translate(field); } = row.Words();

    string IMasterData.TableName => TableName;
}
