/*
 * Loads one treasure box reward in column order. Rarity is the column shared with
 * GuildHuntTreasureBoxData, which gives the item standing for the box.
 */
namespace MasterData;

/// <summary>The reward of a treasure box of one rarity.</summary>
public sealed partial class GuildHuntRewardData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///guild_raid/*guild_hunt.xlsx#増加PV報酬";

    public int Id { get; } = row.Int();
    public GuildHuntRarity Rarity { get; } = row.Enum<GuildHuntRarity>();
    public ItemType RewardType { get; } = row.Enum<ItemType>();
    public int RewardItemId { get; } = row.Int();
    public int RewardQuantity { get; } = row.Int();

    string IMasterData.TableName => TableName;
}
