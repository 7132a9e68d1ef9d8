/*
 * Loads one item of a guild gift in column order. Several rows may share a GuildGiftId;
 * GuildGiftData.Items returns them together.
 */
namespace MasterData;

/// <summary>One item of a gift.</summary>
public sealed partial class GuildGiftItemData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///guild/*guild.xlsx#グループギフトアイテム";

    public int Id { get; } = row.Int();
    public int GuildGiftId { get; } = row.Int();
    public ItemType ItemType { get; } = row.Enum<ItemType>();
    public int ItemId { get; } = row.Int();
    public int ItemQuantity { get; } = row.Int();

    string IMasterData.TableName => TableName;
}
