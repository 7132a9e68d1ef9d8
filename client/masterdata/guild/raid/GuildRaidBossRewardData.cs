/*
 * Loads one quota reward of a guild raid boss in column order. GuildRaidBossId names the boss;
 * type, item id and quantity describe what is given.
 */
namespace MasterData;

/// <summary>A quota reward of a boss.</summary>
public sealed partial class GuildRaidBossRewardData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///guild_raid/*guild_raid.xlsx#ノルマ達成報酬";

    public int Id { get; } = row.Int();
    public int GuildRaidBossId { get; } = row.Int();
    public ItemType RewardType { get; } = row.Enum<ItemType>();
    public int RewardItemId { get; } = row.Int();
    public int RewardQuantity { get; } = row.Int();

    string IMasterData.TableName => TableName;
}
