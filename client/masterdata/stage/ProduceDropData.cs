/*
 * Holds a bare drop Id; ProduceStageBase matches setting groups on such an id without reading this
 * row.
 */
namespace MasterData;

public sealed partial class ProduceDropData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///produce/*produce.xlsx#ドロップ";

    public int Id { get; } = row.Int();

    string IMasterData.TableName => TableName;
}
