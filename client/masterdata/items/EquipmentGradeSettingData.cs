/*
 * Carries the customization, sale and remake numbers of one grade. Most columns are plain
 * integers, so moving a property would still compile but read the wrong column.
 */
namespace MasterData;

/// <summary>Settings for one grade.</summary>
public sealed partial class EquipmentGradeSettingData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///equipment/*equipment.xlsx#等級設定";

    public int Id { get; } = row.Int();
    /// <summary>
    /// Separate from Id, so a lookup by id is not a lookup by grade.
    /// </summary>
    public EquipmentGradeType GradeType { get; } = row.Enum<EquipmentGradeType>();
    public int CustomizationCount { get; } = row.Int();
    public int GradeCustomizeValue { get; } = row.Int();
    public int BaseCustomizationMoney { get; } = row.Int();
    public int BaseCustomizationCoin { get; } = row.Int();
    public int BaseCustomizationLockCoin { get; } = row.Int();
    public int BaseSalePrice { get; } = row.Int();
    public int RemakePrice { get; } = row.Int();

    string IMasterData.TableName => TableName;
}
