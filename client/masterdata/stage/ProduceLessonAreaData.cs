/*
 * Builds one lesson area from its columns in declaration order. Number and Order are separate
 * values, and only a start time is kept, so the row itself sets no end.
 */
namespace MasterData;

public sealed partial class ProduceLessonAreaData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///produce/*produce.xlsx#エリア";

    public int Id { get; } = row.Int();
    public int Number { get; } = row.Int();
    public int Order { get; } = row.Int();
    public int MinRequiredRank { get; } = row.Int();
    public DateTimeOffset StartAt { get; } = row.Date();

    string IMasterData.TableName => TableName;
}
