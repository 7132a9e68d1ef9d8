/*
 * Holds one item reward and its quantity. Missions with the same RewardGroupId share it, and a
 * lower Order puts it earlier in their list.
 */
namespace MasterData;

public sealed partial class SubUnitMissionItemRewardData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///unit/*sub_unit_mission.xlsx#アイテム報酬";

    public int Id { get; } = row.Int();
    public int RewardGroupId { get; } = row.Int();
    public ItemType ItemType { get; } = row.Enum<ItemType>();
    public int ItemId { get; } = row.Int();
    public int ItemQuantity { get; } = row.Int();
    public int Order { get; } = row.Int();

    string IMasterData.TableName => TableName;
}
