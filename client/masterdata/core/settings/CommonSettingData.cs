/*
 * Holds one integer constant under its setting type. Code reads it through
 * CommonSettingTypeExtensions, which searches by SettingType rather than by Id.
 */
namespace MasterData;

/// <summary>One general game constant.</summary>
public sealed partial class CommonSettingData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///common/*common.xlsx#共通定数";

    public int Id { get; } = row.Int();
    public CommonSettingType SettingType { get; } = row.Enum<CommonSettingType>();
    public int Value { get; } = row.Int();

    string IMasterData.TableName => TableName;
}
