/*
 * Assigns a Day number and a half to a weekday. DayOfWeek here is a DayOfWeekType, so convert it
 * before comparing with the platform's enumeration.
 */
namespace MasterData;

public sealed partial class MultiPvpBattleDayOfWeekSettingData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///multi_pvp/*multi_pvp_setting.xlsx#バトル曜日設定";

    public int Id { get; } = row.Int();
    public bool IsFirstHalf { get; } = row.Bool();
    public DayOfWeekType DayOfWeek { get; } = row.Enum<DayOfWeekType>();
    public int Day { get; } = row.Int();

    string IMasterData.TableName => TableName;
}
