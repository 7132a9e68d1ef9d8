/*
 * Loads one participation reward in column order. The row carries no boss or schedule id, so
 * nothing in it ties the reward to either.
 */
namespace MasterData;

/// <summary>The reward for taking part.</summary>
public sealed partial class GuildRaidParticipationRewardData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///guild_raid/*guild_raid.xlsx#参加報酬";

    public int Id { get; } = row.Int();
    public ItemType RewardType { get; } = row.Enum<ItemType>();
    public int RewardItemId { get; } = row.Int();
    public int RewardQuantity { get; } = row.Int();

    string IMasterData.TableName => TableName;
}
