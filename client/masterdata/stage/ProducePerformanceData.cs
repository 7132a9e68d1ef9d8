/*
 * Builds one performance row from its columns in declaration order. Rows can share a GroupId, and
 * each pairs a performance type with its ratio within that group.
 */
namespace MasterData;

public sealed partial class ProducePerformanceData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///produce/*produce.xlsx#パフォーマンス";

    public int Id { get; } = row.Int();
    public int GroupId { get; } = row.Int();
    public ProducePerformanceType PerformanceType { get; } = row.Enum<ProducePerformanceType>();
    public int Ratio { get; } = row.Int();

    string IMasterData.TableName => TableName;
}
