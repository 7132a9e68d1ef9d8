/*
 * Loads one random reward row, column by column in declaration order. Rows sharing a
 * RandomRewardGroupId form one group, and ItemType with ItemId identifies the item.
 */
namespace MasterData;

/// <summary>One random extra reward.</summary>
public sealed partial class RaidRandomRewardData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///game_event/*raid_common.xlsx#ランダム報酬";

    public int Id { get; } = row.Int();
    public int RandomRewardGroupId { get; } = row.Int();
    public ItemType ItemType { get; } = row.Enum<ItemType>();
    public int ItemId { get; } = row.Int();
    public int ItemQuantity { get; } = row.Int();

    string IMasterData.TableName => TableName;
}
