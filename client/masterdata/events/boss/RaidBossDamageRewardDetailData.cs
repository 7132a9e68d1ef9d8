/*
 * Holds one item and quantity for a damage threshold. DamageRewardGroupId must match the Id of a
 * RaidBossDamageRewardGroupData row, since Rewards finds the items of a threshold by that value
 * alone.
 */
namespace MasterData;

/// <summary>One item of a damage threshold.</summary>
public sealed partial class RaidBossDamageRewardDetailData(ColumnReader row) : MasterRow(row), IMasterData, IReward
{
    public const string TableName = "xls:///game_event/*raid_boss.xlsx#殲滅戦ダメージ到達報酬詳細";

    public int Id { get; } = row.Int();
    public int DamageRewardGroupId { get; } = row.Int();
    public ItemType ItemType { get; } = row.Enum<ItemType>();
    public int ItemId { get; } = row.Int();
    public int ItemQuantity { get; } = row.Int();
    public bool IsFeatureReward { get; } = row.Bool();

    string IMasterData.TableName => TableName;
}
