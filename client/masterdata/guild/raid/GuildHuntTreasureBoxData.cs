namespace MasterData;

/// <summary>The item that represents a treasure box of one rarity.</summary>
public sealed partial class GuildHuntTreasureBoxData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///guild_raid/*guild_hunt.xlsx#宝箱種別";

    public int Id { get; } = row.Int();
    public GuildHuntRarity Rarity { get; } = row.Enum<GuildHuntRarity>();
    public int ItemId { get; } = row.Int();

    string IMasterData.TableName => TableName;
}
