/*
 * Pairs an id with one passing point of the tutorial log, reading the id column before the enum
 * column.
 */
namespace MasterData;

public sealed partial class TutorialLogPassingPointData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///tutorial/tutorial_log.xlsx#チュートリアル通過判定ポイント";

    public int Id { get; } = row.Int();
    public TutorialLogPassingPointType PassingPointType { get; } = row.Enum<TutorialLogPassingPointType>();

    string IMasterData.TableName => TableName;
}
