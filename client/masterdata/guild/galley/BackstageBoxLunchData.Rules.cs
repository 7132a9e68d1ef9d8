/*
 * Links a box lunch to its consumable item, caching only a found row.
 */
namespace MasterData;

public sealed partial class BackstageBoxLunchData
{
    public ConsumableItemData? ConsumableItem => field ??= Tables.ConsumableItem.FirstOrDefault(ConsumableItemId);
}
