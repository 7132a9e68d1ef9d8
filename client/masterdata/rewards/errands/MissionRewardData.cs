/*
 * Master row for one reward item; rows with the same GroupId form the reward that a mission's
 * RewardGroupId names.
 */
namespace MasterData;

public sealed partial class MissionRewardData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///mission/*mission.xlsx#ミッション報酬";

    public int Id { get; } = row.Int();
    public int GroupId { get; } = row.Int();
    public ItemType ItemType { get; } = row.Enum<ItemType>();
    public int ItemId { get; } = row.Int();
    public int Quantity { get; } = row.Int();

    string IMasterData.TableName => TableName;
}
