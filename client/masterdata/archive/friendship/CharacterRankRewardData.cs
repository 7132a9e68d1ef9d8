/*
 * Reads one reward row: its condition, then the type, id and quantity of the item. Swapping two
 * Int properties would still compile but exchange their values.
 */
namespace MasterData;

/// <summary>One reward of a rank unlock.</summary>
public sealed partial class CharacterRankRewardData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///character/*character.xlsx#親密度獲得報酬";

    public int Id { get; } = row.Int();
    public int ConditionId { get; } = row.Int();
    public ItemType ItemType { get; } = row.Enum<ItemType>();
    public int ItemId { get; } = row.Int();
    public int Quantity { get; } = row.Int();

    string IMasterData.TableName => TableName;
}
