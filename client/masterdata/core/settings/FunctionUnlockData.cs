/*
 * Ties a lock key to the stage number that must be cleared. StageLocks holds some of these keys as
 * constants, so a key changed in the sheet must change there too.
 */
namespace MasterData;

/// <summary>The condition that unlocks one locked function.</summary>
public sealed partial class FunctionUnlockData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///function_unlock.xlsx#機能解放";

    public int Id { get; } = row.Int();
    public string LockKey { get; } = row.String();
    public string LocalizationKey { get; } = row.String();
    public int ClearStageNumber { get; } = row.Int();
    public bool IsDelayed { get; } = row.Bool();

    string IMasterData.TableName => TableName;
}
