/*
 * Raises one unit parameter during a span of bonus weeks. The week numbers suit IsValidWith, which
 * includes both ends: 1 to 2 matches the first 14 days.
 */
namespace MasterData;

public sealed partial class PvpExUnitBonusParameterData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///pvp_ex/*pvp_ex_unit_bonus.xlsx#パラメータボーナス";

    public int Id { get; } = row.Int();
    public int StartWeekNum { get; } = row.Int();
    public int EndWeekNum { get; } = row.Int();
    public UnitParameterType TargetParameter { get; } = row.Enum<UnitParameterType>();
    public float Bonus { get; } = row.Float();

    string IMasterData.TableName => TableName;
}
