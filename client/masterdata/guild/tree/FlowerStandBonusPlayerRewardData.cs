/*
 * Loads one player reward of the flower stand login bonus. A guild_login_bonus effect stores a
 * RewardGroupId as its value, and each row of that group becomes one display line.
 */
namespace MasterData;

/// <summary>One reward of a login bonus group for the player.</summary>
public sealed partial class FlowerStandBonusPlayerRewardData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///flower_stand/*flower_stand.xlsx#ログボプレイヤー報酬";

    public int Id { get; } = row.Int();
    public int RewardGroupId { get; } = row.Int();
    public ItemType ItemType { get; } = row.Enum<ItemType>();
    public int ItemId { get; } = row.Int();
    public int ItemQuantity { get; } = row.Int();

    string IMasterData.TableName => TableName;
}
