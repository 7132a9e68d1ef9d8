/*
 * Key and value row of the common settings sheet; MultiPvpSettingType.ToValue() finds it by
 * SettingType and returns Value.
 */
namespace MasterData;

public sealed partial class MultiPvpSettingData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///multi_pvp/*multi_pvp_setting.xlsx#共通設定";

    public int Id { get; } = row.Int();
    public MultiPvpSettingType SettingType { get; } = row.Enum<MultiPvpSettingType>();
    public int Value { get; } = row.Int();

    string IMasterData.TableName => TableName;
}
