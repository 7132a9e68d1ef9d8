/*
 * Holds the name, period and resource of a monthly bonus, to which the daily and received-count
 * rewards point by MonthlyLoginBonusId.
 */
namespace MasterData;

/// <summary>One monthly bonus.</summary>
public sealed partial class MonthlyLoginBonusData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///login_bonus/*login_bonus.xlsx#月ログインボーナス";

    public int Id { get; } = row.Int();
    public string Name { get => Tables.ObjectText(field); } = row.TextKey();
    public DateTimeOffset StartAt { get; } = row.Date();
    /// <summary>
    /// Together with StartAt this also sets the day count that decides which reward rows are
    /// listed.
    /// </summary>
    public DateTimeOffset EndAt { get; } = row.Date();
    public int ResourceId { get; } = row.Int();

    string IMasterData.TableName => TableName;
}
