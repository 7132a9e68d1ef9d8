/*
 * Names a sub unit that earns a bonus; StartAt is the moment from which IsValidWith counts the
 * weeks.
 */
namespace MasterData;

public sealed partial class PvpExBonusSubUnitData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///pvp_ex/*pvp_ex_unit_bonus.xlsx#ボーナス対象ユニット";

    public int Id { get; } = row.Int();
    public int SubUnitId { get; } = row.Int();
    public DateTimeOffset StartAt { get; } = row.Date();

    string IMasterData.TableName => TableName;
}
