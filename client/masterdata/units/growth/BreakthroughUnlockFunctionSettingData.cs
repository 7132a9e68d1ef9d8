/*
 * Binds a breakthrough step to a function from BreakthroughFunctionType, with Value as the one
 * number that goes with it; a step can have several rows.
 */
namespace MasterData;

public sealed partial class BreakthroughUnlockFunctionSettingData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///unit/lesson.xlsx#試練段階処理設定";

    public int Id { get; } = row.Int();
    public int Breakthrough { get; } = row.Int();
    public BreakthroughFunctionType BreakthroughFunctionType { get; } = row.Enum<BreakthroughFunctionType>();
    public int Value { get; } = row.Int();

    string IMasterData.TableName => TableName;
}
