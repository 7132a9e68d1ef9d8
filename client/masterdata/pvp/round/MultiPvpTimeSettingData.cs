/*
 * Key and value row for the clock times of multi PvP, found by SettingType.
 */
namespace MasterData;

public sealed partial class MultiPvpTimeSettingData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///multi_pvp/*multi_pvp_setting.xlsx#時間共通設定";

    public int Id { get; } = row.Int();
    public MultiPvpTimeSettingType SettingType { get; } = row.Enum<MultiPvpTimeSettingType>();
    /// <summary>
    /// Kept as text; ToTimeOfDay parses it on use and reports unreadable values.
    /// </summary>
    public string Time { get; } = row.String();

    string IMasterData.TableName => TableName;
}
