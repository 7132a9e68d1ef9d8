/*
 * Packs the row's item type, id and quantity into a new list entry on each call.
 */
namespace MasterData;

public sealed partial class MonthlyLoginBonusReceivedCountRewardData
{
    public CommonItemListContent ToItemListContent() => new(ItemType, ItemId, ItemQuantity);
}
