/*
 * Loads one item that can raise a flower stand, in column order. FlowerStandId names the stand,
 * ItemQuantity the amount of the item, and the last two columns the experience and guild medals.
 */
namespace MasterData;

/// <summary>An item that raises a flower stand.</summary>
public sealed partial class FlowerStandEnhanceItemData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///flower_stand/*flower_stand.xlsx#強化素材";

    public int Id { get; } = row.Int();
    public int FlowerStandId { get; } = row.Int();
    public ItemType ItemType { get; } = row.Enum<ItemType>();
    public int ItemId { get; } = row.Int();
    public int ItemQuantity { get; } = row.Int();
    public int FlowerStandExp { get; } = row.Int();
    public int GuildMedalQuantity { get; } = row.Int();

    string IMasterData.TableName => TableName;
}
