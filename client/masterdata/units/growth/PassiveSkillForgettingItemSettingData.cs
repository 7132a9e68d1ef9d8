/*
 * Sets an item and its quantity for making a unit forget passive skills; ItemType and ItemId
 * together identify the item.
 */
namespace MasterData;

public sealed partial class PassiveSkillForgettingItemSettingData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///unit/unit.xlsx#パッシブスキル忘却アイテム設定";

    public int Id { get; } = row.Int();
    public ItemType ItemType { get; } = row.Enum<ItemType>();
    public int ItemId { get; } = row.Int();
    public int ItemQuantity { get; } = row.Int();

    string IMasterData.TableName => TableName;
}
