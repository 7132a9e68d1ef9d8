namespace MasterData;

/// <summary>An expectation step of the earn mode and its earn level.</summary>
public sealed partial class EarnExpectationStepData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///earn/*earn_produce.xlsx#Earn期待度段階";

    public int Id { get; } = row.Int();
    public int Step { get; } = row.Int();
    public int Level { get; } = row.Int();

    string IMasterData.TableName => TableName;
}
