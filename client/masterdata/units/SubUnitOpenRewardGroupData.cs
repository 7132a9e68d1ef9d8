/*
 * Holds one reward for opening an avatar. RewardId needs RewardType beside it, and
 * OpenRewardGroupId is the group number that avatar rows also carry.
 */
namespace MasterData;

public sealed partial class SubUnitOpenRewardGroupData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///unit/*sub_unit.xlsx#アバター解放時の報酬グループ";

    public int Id { get; } = row.Int();
    public int OpenRewardGroupId { get; } = row.Int();
    public ItemType RewardType { get; } = row.Enum<ItemType>();
    public int RewardId { get; } = row.Int();

    string IMasterData.TableName => TableName;
}
