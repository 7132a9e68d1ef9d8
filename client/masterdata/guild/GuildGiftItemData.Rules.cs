/*
 * Builds the display name from the item type and id together.
 */
namespace MasterData;

public sealed partial class GuildGiftItemData
{
    public string Name => ItemType.ToName(ItemId);
}
